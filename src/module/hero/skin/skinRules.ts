import { HeroData } from '../../../data/HeroData';
import type { HeroShareSkin, HeroSimple, HeroSkinInfo } from '../../../net/wire/records';

/** What tells a skin where it is only mentioned. */
export type SkinBrief = HeroShareSkin | HeroSkinInfo;

/** Nothing is left to gain. */
export const isFull = ({ maxCnt }: Pick<HeroSkinInfo, 'maxCnt'>) => maxCnt === 0;

/** The next star, or the skin itself, can be had. */
export const isReady = ({ curCnt, maxCnt }: HeroSkinInfo) => maxCnt !== 0 && curCnt >= maxCnt;

export const bodyOf = (skin: HeroSkinInfo) => (isFull(skin) ? skin.bodyMax : skin.body);

const frames = [
  { stars: 2, tier: 6, effect: 600100 },
  { stars: 4, tier: 7, effect: 600101 },
  { stars: 5, tier: 8, effect: 600102 },
];

/** The frame and the light of a skin with so many stars; none above five. */
export const skinFrame = (star: number) => frames.find(({ stars }) => star <= stars);

/** Those who can wear a skin. */
export const coreHeroes = () => HeroData.heros.filter(({ colorBiaoQian }) => colorBiaoQian !== 0);

export const skinOrder = (a: HeroSkinInfo, b: HeroSkinInfo) => a.order - b.order;

/** Why a skin can't be given to whom the player has chosen; nobody takes a worn skin off. */
export function whyNotPutOn(wearer: HeroSimple | null, chosen: string) {
  if (!wearer && !chosen) return '请先选择英雄';
  return wearer?.heroUuid === chosen ? '请先选择其它英雄' : '';
}

interface Choice {
  /** The skin that the hero wears, and the one that is chosen; 0 for none. */
  worn: number;
  chosen: number;
  heroUuid: string;
}

/** What the put-on button of a hero's skins asks for: nothing, a tip, or the skin and who is to wear it. */
export function changeOf({ worn, chosen, heroUuid }: Choice) {
  if (worn && worn === chosen) return { tip: '请选择其它幻化' };
  if (!chosen) return worn ? { skinID: worn, heroUuid: '' } : undefined;
  return { skinID: chosen, heroUuid };
}

export const skillGround = (isLit: boolean) => (isLit ? 'ui/com/hero/skin/bg1.png' : 'ui/com/hero/skin/bg2.png');

const flag = (place: string, label: number) => (label ? `res/image/cn/hero/skin/${place}/${label}.png` : '');
/** The flag of a skin, on its own screen and on cards. */
export const urlFlag = (label: number) => flag('flag', label);
export const urlCardFlag = (label: number) => flag('bag', label);
