import { all, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { TeamDetail } from '../../../net/wire/records';
import { showLineUp } from '../../comp/contest/showLineUp';
import { HeroHead } from '../../comp/head/HeroHead';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { RoleHead } from '../../comp/role/RoleHead';

const HIDDEN = 3;
/** Stand for the heroes of a hidden member. */
const MASKS = 6;
const MASK = 1016;

/** A member of another team. Of the third one nobody knows what he brings. */
export class JjcTeamInfoItem extends widget({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamInfoItem.scene',
  controls: { head: RoleHead, imgCaptain: Node, ...all(Label, 'txtName', 'txtPower'), team: HeroTeam },
}) {
  private member: TeamDetail | undefined;

  show(member: TeamDetail) {
    this.member = member;
    this.redraw();
  }

  protected override draw() {
    const { ui, member } = this;
    if (!member) return;
    const { roleBase, objList, isMaster, pos } = member;
    const isHidden = pos === HIDDEN;
    set(ui.head, { data: roleBase, isClick: !isHidden });
    set(ui.txtName, { raw: true, fit: true, text: roleBase.name });
    ui.txtPower.text = isHidden ? '已被天机屏蔽' : txtNum(roleBase.zhandouli);
    ui.imgCaptain.visible = isMaster !== 0;
    showLineUp(ui.team, isHidden ? [] : objList);
    ui.team.owner.children.forEach((head, index) => {
      head.visible = index < (isHidden ? MASKS : objList.length);
      if (!isHidden || !(head instanceof HeroHead)) return;
      head.setIcon(MASK);
      head.setBg(1);
    });
  }
}
