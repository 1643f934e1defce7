import { all, follow, getLang, once, widget } from '../../core/screen';
import { RoleData } from '../../data/RoleData';
import { Button, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { UnionSimple } from '../../net/wire/records';
import { clanControls } from './clans';
import { showPlace } from './hall/clanPlace';

const TAG_GAP = 8;

/** A clan of the group, or that its place is free in this round. */
export class XmWarSignUpInfoItem extends widget({
  scene: 'ui/panel/jingji/xmwar/XmWarSignUpInfoItem.scene',
  controls: { ...clanControls, ...all(Label, 'txtCnt'), btnMembers: Button },
}) {
  private clan: UnionSimple | undefined;
  private count = 0;
  private showCheck = false;

  /** `count` is how many have signed up; with `showCheck` the player sees who of his own clan has. */
  setData(clan: UnionSimple | undefined, count = 0, showCheck = false) {
    this.clan = clan;
    this.count = count;
    this.showCheck = showCheck;
    this.redraw();
  }

  protected override init() {
    const { txtClan, txtTag, btnMembers } = this.ui;
    const nameWidth = () => Math.min(txtClan.width, txtClan.textWidth);
    follow(txtTag, nameWidth, (width) => txtTag.setPos(txtClan.x + width + TAG_GAP, txtTag.y));
    once(btnMembers, () => MsgSender.CG_XMWAR_HALL_CHECK_MEMBER());
  }

  protected override draw() {
    const { ui, clan } = this;
    showPlace(this.ui, clan, '本轮轮空');
    ui.txtClan.color = clan ? '#836848' : '#87837d';
    ui.txtCnt.text = clan ? getLang('报名人数：') + this.count : '';
    ui.btnMembers.visible = this.showCheck && clan?.unionUuid === RoleData.data?.unionUuid;
  }
}
