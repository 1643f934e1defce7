import { panels } from '../../core/screen';
import type { Messages } from '../../net/wire/messages';
import type { AdviseData, HeroSkinInfo, ItemData } from '../../net/wire/records';

/** What can wait for the main screen, each kind with its values. */
interface Kinds {
  closure: [show: () => void];
  zhusheng: [show: () => void];
  juling: [advert: AdviseData, isFull: number, idleSeconds: number];
  shouchong: [adID: number];
  kingwarFight: Messages['GC_KINGWAR_GOD_LOGIN'];
  GcldEnroll: Messages['GC_GCLD_TIP'];
  sanjie: Messages['GC_SANJIETOP_ADVISE'];
  zhutian: Messages['GC_ZHUTIANKING_ADVISE'];
  skinTip: [adID: number, panelID: number, param: number, seconds: number, skin: HeroSkinInfo, ground: number];
  fierceWar: [time: string, seconds: number, rewards: readonly ItemData[], adID: number];
  vipServer: number[];
}

export type Post = { [Kind in keyof Kinds]: [kind: Kind, ...values: Kinds[Kind]] }[keyof Kinds];

const actions: { [Kind in keyof Kinds]: (...values: Kinds[Kind]) => void } = {
  closure: (show) => show(),
  zhusheng: (show) => show(),
  juling: (...values) => panels.JulingFind.open(...values),
  shouchong(adID) {
    panels.ShouChongPanel.adID = adID;
    panels.ShouChongPanel.askAgain();
  },
  kingwarFight: (...values) => panels.KingWarFightADDialog.GC_KINGWAR_GOD_LOGIN(...values),
  GcldEnroll: (...values) => panels.GcldEnrollPanel.GC_GCLD_TIP(...values),
  sanjie: (...values) => panels.SanjieTopChampionDialog.GC_SANJIETOP_ADVISE(...values),
  zhutian: (...values) => panels.ZhuTianChampionDialog.GC_ZHUTIANKING_ADVISE(...values),
  skinTip: (...values) => panels.HDSkinPopupTip.GC_ABS_ZHUANPAN_AD(...values),
  fierceWar: (...values) => panels.FierceWarEnterPanel.GC_FIERCEWAR_ENTER(...values),
  vipServer: (...values) => panels.VipServicePanel.open(...values),
};

export function showPost([kind, ...values]: Post) {
  (actions[kind] as (...values: unknown[]) => void)(...values);
}
