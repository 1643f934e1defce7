import { urlClan } from '../../../core/Skins';
import { all, controlsIn } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, type Node } from '../../../engine/ui';
import type { AtkUnionInfo } from '../../../net/wire/records';
import { fullName } from './huntRules';

export const huntClanControls = { imgFlag: Image, ...all(Label, 'txtName', 'txtHurt') };

/** One of the two clans of a hunt that is over, and its damage, after the caption. */
export function drawHuntClan(box: Node, clan: AtkUnionInfo, caption = '') {
  const ui = controlsIn(box, huntClanControls);
  ui.imgFlag.skin = urlClan(clan.bannerID);
  set(ui.txtName, { raw: true, fit: true, text: fullName(clan) });
  ui.txtHurt.text = caption + txtNum(clan.hurt);
}
