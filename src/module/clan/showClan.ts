import { urlClan } from '../../core/Skins';
import { getLang } from '../../core/screen';
import { set } from '../../engine/set';
import type { Button, Image, Label } from '../../engine/ui';
import type { UnionSimple } from '../../net/wire/records';

interface ClanUi {
  readonly imgFlag: Button | Image;
  readonly txtName: Label;
  readonly txtLv: Label;
  readonly txtLeader: Label;
}

/** A clan as all know it: its banner, its name, how far it has come, and who leads it. */
export function showClan(ui: ClanUi, { bannerID, unionName, unionLV, presidentName }: UnionSimple) {
  ui.imgFlag.skin = urlClan(bannerID);
  set(ui.txtName, { raw: true, fit: true, text: unionName });
  ui.txtLv.text = getLang('{1}级', [unionLV]);
  // A name is no word of the game's, and stays as it is.
  const text = getLang('掌门：{1}').replace('{1}', () => presidentName);
  set(ui.txtLeader, { raw: true, fit: true, text });
}
