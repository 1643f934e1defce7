import { getLang, hold, once, panel, panels, register } from '../../../core/screen';
import { esc } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ChenghaoInfo, RoleBase } from '../../../net/wire/records';
import { holderControls, showHolder } from './holder';

const YES_NO = 2;

/** A protector. The holder of the seat can send him away, and he can leave. */
export class ZddHufaDetailDialog extends panel({
  scene: 'ui/panel/jingji/zdd/ZddHufaDetailDialog.scene',
  res: ['ui/com/zdd.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { ...holderControls, btnEnd: Button },
}) {
  private id = 0;
  private protector = new RoleBase();
  private title = new ChenghaoInfo();

  GC_THRONE_HUFA_ROLE_QUERY(id: number, _slot: number, protector: RoleBase, title: ChenghaoInfo) {
    this.id = id;
    this.protector = protector;
    this.title = title;
  }

  protected override init() {
    const { btnEnd } = this.ui;
    once(btnEnd, () => {
      const { id, protector, isOwn } = this;
      const question = isOwn
        ? getLang('是否确认解除护法关系？')
        : getLang('是否将{1}踢出护法队列？', [esc(protector.name)]);
      panels.Alert.open(YES_NO, question, () => {
        if (isOwn) MsgSender.CG_THRONE_HUFA_ABANDON(id);
        else MsgSender.CG_THRONE_HUFA_KICK(id, protector.uuid);
        hold(btnEnd);
      });
    });
  }

  protected override draw() {
    const { ui, id, isOwn } = this;
    showHolder(ui, id, this.protector, this.title);
    ui.btnEnd.visible = isOwn || id === panels.ZddPanel.idMy;
    ui.btnEnd.label = isOwn ? '解除关系' : '踢出护法';
  }

  private get isOwn() {
    return this.protector.uuid === RoleData.data?.uuid;
  }
}

register({ ZddHufaDetailDialog });
