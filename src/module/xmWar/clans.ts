import { Global } from '../../core/Global';
import { urlClan } from '../../core/Skins';
import { all } from '../../core/screen';
import { set } from '../../engine/set';
import { Image, Label } from '../../engine/ui';
import type { UnionSimple } from '../../net/wire/records';

/** A clan's name and the tag of its server, which the server sends as one. */
export function splitClan(fullName: string): [name: string, tag: string] {
  const at = fullName.indexOf('[');
  return at < 0 ? [fullName, ''] : [fullName.slice(0, at), fullName.slice(at)];
}

export const clanControls = { imgFlag: Image, ...all(Label, 'txtClan', 'txtTag') };

export type ClanUi = { readonly imgFlag: Image; readonly txtClan: Label; readonly txtTag: Label };

export function showClan(ui: ClanUi, { bannerID, unionName }: UnionSimple) {
  const [name, tag] = splitClan(unionName);
  ui.imgFlag.skin = urlClan(bannerID);
  set(ui.txtClan, { raw: true, fit: true, text: name });
  set(ui.txtTag, { raw: true, text: tag });
}

export const showTitle = (label: Label, text: string) => set(label, { font: Global.font2, text });
