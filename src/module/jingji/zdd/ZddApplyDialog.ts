import { getLang, once, panel, panels, register, rows } from '../../../core/screen';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ThroneHufaApplyInfo } from '../../../net/wire/records';
import { PlayerRow } from '../../comp/contest/PlayerRow';

/** Who wants to protect the player's seat. */
export class ZddApplyDialog extends panel({
  scene: 'ui/panel/jingji/zdd/ZddApplyDialog.scene',
  res: ['ui/com/zdd.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(PlayerRow), boxEmpty: Node, btnRefuse: Button },
}) {
  private applicants: readonly ThroneHufaApplyInfo[] = [];

  GC_THRONE_HUFA_APPLY_LIST(applicants: readonly ThroneHufaApplyInfo[]) {
    this.applicants = applicants;
  }

  protected override init() {
    const answer = 'GC_THRONE_HUFA_APPLY_LIST';
    this.ui.list.renderHandler = (row: PlayerRow, _index, { role, unionName }: ThroneHufaApplyInfo) => {
      const actions = [
        { label: '同意', act: () => MsgSender.CG_THRONE_HUFA_AGREE(panels.ZddPanel.idMy, role.uuid), answer },
        { label: '拒绝', act: () => MsgSender.CG_THRONE_HUFA_REFUSE(panels.ZddPanel.idMy, role.uuid), answer },
      ] as const;
      row.show({ role, note: getLang('战力：') + role.zhandouli, clan: unionName, actions });
    };
    once(this.ui.btnRefuse, () => MsgSender.CG_THRONE_HUFA_REFUSE_ALL(panels.ZddPanel.idMy), answer);
  }

  protected override draw() {
    this.ui.list.array = this.applicants;
    this.ui.boxEmpty.visible = !this.applicants.length;
  }
}

register({ ZddApplyDialog });
