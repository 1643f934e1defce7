import { Area, widget } from '../../../core/screen';
import type { TeamDetail } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';

/** A member in the order in which the team fights. */
export class JjcTeamBattleHead extends widget({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamBattleHead.scene',
  controls: { head: RoleHead, imgCaptain: Area },
}) {
  private member: TeamDetail | undefined;

  /** Nobody, where a place has become free. */
  show(member: TeamDetail | undefined) {
    this.member = member;
    this.redraw();
  }

  protected override init() {
    this.ui.head.isClick = false;
  }

  protected override draw() {
    const { ui, member } = this;
    ui.head.data = member?.roleBase ?? null;
    ui.imgCaptain.visible = Boolean(member?.isMaster);
  }
}
