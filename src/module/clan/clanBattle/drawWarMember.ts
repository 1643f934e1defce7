import { all, controlsIn } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { UnionWarTargetRole } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';

/** So many of each clan have a badge. */
const STRONGEST = 5;
/** Where a point bursts. */
export const POINT_GONE = { x: 11, y: 9.5 };

export const urlPoint = (isThere: boolean) => `ui/com/clanBattle/icon_dianshu${isThere ? '' : '3'}.png`;

export const warMemberControls = {
  head: RoleHead,
  ...all(Label, 'txtName', 'txtPower', 'txtFight'),
  ...all(Image, 'star0', 'star1', 'star2', 'imgFight'),
  ...all(Node, 'spGood', 'spRecommend'),
};

const first = { text: '挑战', color: '#e5cd75', strokeColor: '#5e2e14' };
const again = { text: '再战', color: '#91a7b4', strokeColor: '#374a58' };

/** A member of a clan at war, and the points that he still holds. */
export function drawWarMember(row: Node, { roleBase, star }: UnionWarTargetRole, index: number, isBest = false) {
  const ui = controlsIn(row, warMemberControls);
  ui.head.data = roleBase;
  set(ui.txtName, { raw: true, fit: true, text: roleBase.name });
  ui.txtPower.text = txtNum(roleBase.zhandouli);
  [ui.star0, ui.star1, ui.star2].forEach((point, place) => {
    point.skin = urlPoint(star > place);
  });
  ui.spGood.visible = index < STRONGEST && !isBest;
  ui.spRecommend.visible = isBest;
  ui.imgFight.skin = star > 0 ? 'ui/com/clanBattle/m_frame_tiaozhandi.png' : '';
  set(ui.txtFight, star > 0 ? first : again);
}
