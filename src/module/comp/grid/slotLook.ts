import { Global } from '../../../core/Global';
import { urlBg, urlCamp, urlGrade, urlHead, urlItem, urlLimit, urlSkill } from '../../../core/Skins';
import { txtNum } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import type { ItemData } from '../../../net/wire/records';
import type { Mark, Picture } from '../Marks';

// What a slot shows of an item. Nothing in here touches a node: a slot that gets another item draws all of it anew, and
// can't keep a mark of the one before.

/** Star levels, 0 for none: of a hero below the icon, of the item down the left edge, of a dragon soul in its middle. */
interface StarsOfSlot {
  hero: number;
  item: number;
  soul: number;
}

/** The text at the lower edge: a count, or a strengthening level on its dark strip. */
export interface Foot {
  text: string;
  isLevel: boolean;
}

export interface SlotLook {
  frame: string;
  icon: Picture;
  marks: readonly Mark[];
  stars: StarsOfSlot;
  foot: Foot;
  footLook: { y: number; color: string; stroke: number; strokeColor: string };
  /** Pieces against those that a hero takes, on a bar below the slot. */
  progress: { have: number; need: number } | undefined;
}

type Rule = (item: ItemData) => Mark | false | 0 | '' | null | undefined;

const { MAIN_ITEM, MAIN_FABAO, MAIN_ZHANJI, MAIN_LONGHUN } = BagModel;
const { SUB_NORMAl, SUB_2, SUB_HUNPO, SUB_5, SUB_6, SUB_PET, SUB_TOTEM, SUB_KUILEI, SHENBING, LINGGEN } = BagModel;

const PIECE = 'ui/com/common/cm_icon_suipian.png';

function isKind(item: ItemData, ...subTypes: number[]) {
  return item.mainType === MAIN_ITEM && subTypes.includes(item.subType);
}

/** Pieces and puppets of heroes, and ordinary things, tell of the hero that they belong to. */
const tellsOfHero = (item: ItemData) => isKind(item, SUB_NORMAl, SUB_HUNPO, SUB_KUILEI);

function badge(text: number, quality: number, x: number): Mark {
  const look = { width: 40, height: 20, color: '#ffffff', strokeColor: '#000000' };
  return { skin: urlGrade(quality), x, y: -9, text: { text, ...look } };
}

const cornerTags: Record<number, Picture> = {
  1: { skin: urlLimit(1), x: 0, y: 0, scale: 0.8 },
  2: { skin: 'ui/cn/common/image_he.png', x: 76, y: 25 },
  3: { skin: 'ui/com/common/icon_shenwei_mini.png', x: -4, y: -4 },
  4: { skin: urlLimit(4), x: 0, y: 0, scale: 0.8 },
  5: { skin: 'ui/com/common/icon_shengling.png', x: -4, y: -4 },
};

function campSign({ suipian, campStarInfo }: ItemData) {
  if (suipian && suipian.camp > 0) return urlCamp(suipian.camp);
  if (campStarInfo?.camp === 0) return 'ui/cn/common/cm_icon_zhanyinquan1xiao.png';
  return campStarInfo && campStarInfo.camp > 0 && urlCamp(campStarInfo.camp);
}

/** The marks from the bottom to the top. */
const rules: readonly Rule[] = [
  ({ grade, color }) => grade > 0 && badge(grade, color, 88),

  // Pieces, and what belongs to a hero
  (item) => {
    const skin = tellsOfHero(item) && campSign(item);
    return skin && { skin, x: -2, y: -2 };
  },
  (item) =>
    item.cnt > 0 &&
    isKind(item, SUB_HUNPO, SUB_5, SUB_TOTEM, SUB_2, SHENBING, LINGGEN) && { skin: PIECE, x: 85, y: -5 },
  (item) => {
    const color = tellsOfHero(item) && item.suipian?.color;
    return color && color > 0 && { skin: `ui/cn/common/hero_color_a${color}.png`, x: 0, y: 70, scale: 0.66 };
  },
  (item) => tellsOfHero(item) && item.suipian?.colorBiaoQian && cornerTags[2],
  (item) => item.cnt > 0 && isKind(item, SUB_PET) && { skin: PIECE, x: 80, y: 0, scale: 0.8 },

  // Treasures
  ({ mainType, subType }) =>
    mainType === MAIN_FABAO && { skin: `ui/com/common/fabao_type${subType}.png`, x: -2, y: -2 },
  ({ mainType, faBaoBiaoQian }) =>
    mainType === MAIN_FABAO && faBaoBiaoQian && { skin: urlLimit(faBaoBiaoQian), x: 85, y: 0, scale: 0.8 },

  ({ yufu, color }) => yufu && yufu.star > 0 && badge(yufu.star, color, 0),
  ({ jiaobiao }) => cornerTags[jiaobiao],
  ({ mainType, longhun }) => mainType === MAIN_LONGHUN && longhun && longhun.suit > 0 && suitPlate(longhun),
];

/** The name of a dragon soul's suit, read from top to bottom. */
function suitPlate({ suit, suitName }: NonNullable<ItemData['longhun']>): Mark {
  const look = { x: 1, y: 9, width: 20, height: 60, color: '#dfded2', wordWrap: true };
  const text = { text: suitName, strokeColor: Global.longHunSuitColor[suit] ?? '#000000', ...look };
  return { skin: `ui/com/common/l_frame_sxdi${suit}.png`, x: 88, y: -7, text };
}

const NO_ICON: Picture = { skin: '', x: 0, y: 0 };

function iconOf(item: ItemData): Picture {
  const { icon, mainType, suipian } = item;
  if (!icon) return NO_ICON;
  if (mainType === MAIN_ZHANJI) return { skin: urlSkill(icon), x: 13, y: 13, width: 84, height: 84 };
  const isHead = isKind(item, SUB_PET, SUB_5, SUB_TOTEM) || (mainType === MAIN_ITEM && suipian);
  if (isHead && !isKind(item, SUB_6, SUB_2)) return { skin: urlHead(icon), x: 2, y: 2, scale: 0.95 };
  return { skin: urlItem(icon), x: 0, y: 0 };
}

function starsOf(item: ItemData): StarsOfSlot {
  const { mainType, suipian, campStarInfo, longhun, level } = item;
  return {
    hero: tellsOfHero(item) ? Math.max(0, suipian?.star || campStarInfo?.star || 0) : 0,
    item: Math.max(0, level),
    soul: mainType === MAIN_LONGHUN ? Math.max(0, longhun?.star ?? 0) : 0,
  };
}

/** What the player has of something that he strengthens. */
export const levelFoot = (level: number): Foot => ({ text: level > 0 ? `+${level}` : '', isLevel: level > 0 });

/** One alone needs no number. */
export const countFoot = (count: number): Foot => ({ text: count > 1 ? txtNum(count) : '', isLevel: false });

const EMPTY: SlotLook = {
  frame: '',
  icon: NO_ICON,
  marks: [],
  stars: { hero: 0, item: 0, soul: 0 },
  foot: countFoot(0),
  footLook: { y: 84, color: '#e8e4da', stroke: 3, strokeColor: '#282828' },
  progress: undefined,
};

/** A picture in a slot without an item; quality 0 has no frame. */
export function bareLook(icon: Picture, quality: number): SlotLook {
  return { ...EMPTY, icon, frame: quality > 0 ? urlBg(quality) : '' };
}

/** `isTip`: the slot explains the item, wherever that lies. */
export function lookOf(item: ItemData | null, isTip = false): SlotLook {
  if (!item) return EMPTY;
  const { mainType, posType, cnt, color, suipian, longhun } = item;
  const stars = starsOf(item);
  const isCollected = !isTip && posType === BagModel.POS_BAG && isKind(item, SUB_HUNPO) && suipian;
  const foot = mainType === MAIN_LONGHUN ? levelFoot(longhun?.qianghuaLv ?? 0) : countFoot(isCollected ? 0 : cnt);
  const inkOfFoot = isKind(item, SUB_PET) ? { color: '#fff4ea', strokeColor: '#312921' } : {};
  return {
    frame: urlBg(color),
    icon: iconOf(item),
    marks: rules.map((rule) => rule(item)).filter((mark): mark is Mark => Boolean(mark)),
    stars,
    foot,
    footLook: { ...EMPTY.footLook, y: stars.hero ? 78 : 84, ...inkOfFoot },
    progress: isCollected ? { have: cnt, need: suipian.fullcnt } : undefined,
  };
}
