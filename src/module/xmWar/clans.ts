import { Global } from '../../core/Global';
import { urlClan } from '../../core/Skins';
import { all } from '../../core/screen';
import { clanOf } from '../../core/text';
import { set } from '../../engine/set';
import { Image, Label } from '../../engine/ui';
import type { UnionSimple } from '../../net/wire/records';

export const clanControls = { imgFlag: Image, ...all(Label, 'txtClan', 'txtTag') };

export type ClanUi = { readonly imgFlag: Image; readonly txtClan: Label; readonly txtTag: Label };

export function showClan(ui: ClanUi, { bannerID, unionName }: UnionSimple) {
  const { name, server } = clanOf(unionName);
  ui.imgFlag.skin = urlClan(bannerID);
  set(ui.txtClan, { raw: true, fit: true, text: name });
  set(ui.txtTag, { raw: true, text: server });
}

export const showTitle = (label: Label, text: string) => set(label, { font: Global.font2, text });
