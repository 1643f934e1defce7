import { controlsIn, getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import type { Node } from '../../../engine/ui';
import type { UnionSimple } from '../../../net/wire/records';
import { type ClanUi, clanControls, showClan } from '../clans';

const BYE = 'ui/cn/xmwar/icon_lunkong.png';

/** Shows a clan in its part of a scene, or that nobody is there. */
export function showPlace(box: Node | ClanUi, clan: UnionSimple | undefined, empty = '虚位以待') {
  const ui = 'txtClan' in box ? box : controlsIn(box, clanControls);
  if (clan) return showClan(ui, clan);
  ui.imgFlag.skin = BYE;
  set(ui.txtClan, { fit: true, text: getLang(empty) });
  ui.txtTag.text = '';
}
