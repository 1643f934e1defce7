import type { Given } from '../../../protocol/codec';
import type { ItemData } from '../../../src/net/wire/records';
import { makeRootPieces } from './roots';
import { makeSeals } from './seals';
import { makeSupplies } from './supplies';
import { makeTreasures } from './treasures';
import { makeWeaponPieces } from './weapons';

export type Item = Given<ItemData> & { id: number; cnt: number; name: string };
/** So many of an item; messages complete it. */
export type Stack = Given<ItemData> & { id: number; cnt: number };

/** Currencies: the client knows their counts only. */
export const GOLD = 101;
export const JADE = 102;
const SPIRIT_JADE = 103;

/** Gives the player another name. */
export const RENAMING = 4004;

/** Fragments of no one hero. */
export const ANY_HERO = 5100;

/** What a fight brings that is won. */
export const LOOT: Stack[] = [
  { id: GOLD, cnt: 20_000 },
  { id: 202, cnt: 2000 },
  { id: 501, cnt: 1 },
];

/** What can be done with an item, as bits of `opflag`. */
const can = {
  use: 1 << 1,
  detail: 1 << 3,
  open: 1 << 5,
  source: 1 << 6,
  compose: 1 << 7,
  random: 1 << 9,
  hero: 1 << 10,
  all: 1 << 11,
};

type Row = [id: number, name: string, color: number, cnt: number, desc: string, more?: Partial<Item>];

const currencies: Row[] = [
  [GOLD, '灵石', 4, 8_640_000, '修行之本，升级、锻造皆需此物。'],
  [JADE, '仙玉', 6, 26_800, '凝结天地灵气的美玉，可换取珍稀之物。'],
  [SPIRIT_JADE, '灵玉', 5, 3_200, '温润通透，可在坊市中兑换物品。'],
];

const ordinary: Row[] = [
  [111, '祈愿签', 5, 36, '唤灵时积攒的心愿，满签可择一而得。'],
  [122, '星石', 5, 128, '英雄升星时所需的星辰碎屑。'],
  [123, '寻仙令', 4, 45, '持此令可寻访一位仙友。'],
  [124, '访道令', 5, 22, '持此令可拜访名山大川的修道之人。'],
  [125, '情义', 3, 640, '与道友往来所积的情分。'],
  [127, '洗髓丹', 5, 18, '洗去旧日根骨，重塑灵台。'],
  [202, '英雄经验', 4, 1_260_000, '英雄提升等级所需的历练。'],
  [203, '境界石', 5, 860, '突破境界时护住心脉的奇石。'],
  [281, '灵宠口粮', 3, 320, '灵宠最爱的吃食，可助其成长。'],
  [282, '灵宠仙果', 4, 64, '百年方熟，灵宠食之可突破瓶颈。'],
  [321, '龙魂精粹', 5, 96, '炼化龙魂所得，可强化其力。'],
  [322, '淬魂石', 5, 2_400, '重塑龙魂词缀所需的灵石。'],
  [323, '九霄淬魂露', 6, 160, '以此淬魂，更易得上品词缀。'],
  [501, '唤灵符', 5, 58, '在三界碑前焚此符，可唤来一位英雄。'],
  [502, '霓裳羽', 6, 60, '织入外观，可将其激活或升星。'],
  [503, '天尊符', 6, 12, '可请天尊赐下宝物。'],
  [504, '如意墨', 5, 46, '以此墨点睛，画中守护便会踏卷而来。'],
  [505, '点化灵露', 5, 42, '洒在灵根秘境中，灵根自会显形。'],
  [506, '天工精金', 5, 58, '天工炉中锻造神兵所用。'],
  [507, '唤灵令', 5, 64, '翻开一张灵契，便有灵侍应召。'],
  [508, '龙角号', 5, 33, '吹响此号，四海龙魂应声而至。'],
  [537, '悬赏刷新令', 3, 9, '更换一批悬赏任务。'],
  [802, '竞技币', 4, 4_300, '在竞技场中赢得，可兑换奖励。'],
  [803, '王者印', 6, 210, '王者之战的凭证。'],
  [808, '逐鹿令', 5, 75, '逐鹿之战中行军所需。'],
  [821, '悬赏令', 4, 30, '领取悬赏任务的凭证。'],
  [902, '门派贡献', 4, 5_150, '为门派出力所得，可在门派坊市使用。'],
  [4001, '乾坤匣', 6, 5, '匣中三件宝物，只可取走一件。', { opflag: can.use | can.open }],
  [4002, '锦囊', 4, 14, '打开后随机获得一件物品。', { opflag: can.use | can.open | can.random }],
  [4003, '新春贺礼', 5, 3, '打开后获得其中全部物品。', { opflag: can.use | can.open | can.all, jiaobiao: 1 }],
  [RENAMING, '改名帖', 4, 2, '使用后可更换名号。', { opflag: can.use }],
  [4005, '悟道丹', 4, 66, '服下后英雄经验增加。', { opflag: can.use }],
  [
    4006,
    '残破古卷',
    4,
    25,
    '集齐六页可拼成一册古卷。',
    { subType: 2, opflag: can.compose, suipian: piece(0, 0, 0, 6) },
  ],
];

/** What comes out of an item. Of the first kind one thing is chosen, the second gives all, the third any one. */
export const boxes: Record<number, { type: 1 | 2 | 3; content: [id: number, count: number][] }> = {
  4001: {
    type: 1,
    content: [
      [501, 10],
      [503, 2],
      [3014, 30],
    ],
  },
  4002: {
    type: 3,
    content: [
      [202, 20_000],
      [203, 40],
      [122, 10],
      [281, 30],
    ],
  },
  4003: {
    type: 2,
    content: [
      [JADE, 188],
      [501, 5],
      [111, 1],
    ],
  },
  4005: { type: 2, content: [[202, 10_000]] },
  4006: { type: 2, content: [[203, 60]] },
};

/** One item of every other kind that a slot draws in its own way. */
const special: Row[] = [
  [3014, '哪吒魂魄', 6, 80, '集齐后可唤醒哪吒。', soul(3014, 5, 1, 6, 60)],
  [1014, '杨戬魂魄', 6, 34, '集齐后可唤醒杨戬。', soul(1014, 5, 4, 6, 60)],
  [2004, '黑熊精魂魄', 5, 51, '集齐后可唤醒黑熊精。', soul(2004, 5, 5, 5, 50)],
  [ANY_HERO, '群英魂魄', 4, 130, '集齐后可随机唤醒一位英雄。', soul(1001, 4, 0, 0, 40)],
  [
    8007,
    '九尾灵狐残魂',
    5,
    22,
    '集齐后可唤醒灵宠九尾灵狐。',
    { subType: 7, icon: 8007, suipian: piece(0, 0, 5, 40, 8007) },
  ],
  [8006, '玄龟灵石残片', 5, 16, '集齐后可激活灵石玄龟。', { subType: 8, icon: 8006, suipian: piece(0, 0, 5, 30) }],
  [5101, '四星英雄替身', 4, 3, '升星时可替代任意四星英雄。', { subType: 9, campStarInfo: { camp: 0, star: 4 } }],
  [5102, '法宝替身', 5, 2, '法宝升级时可替代同品法宝。', { subType: 10 }],
  [5103, '昆仑镜碎片', 6, 11, '神兵昆仑镜的碎片。', { subType: 11 }],
  [5104, '天命格・破军', 6, 1, '镶入天命盘，可得破军之力。', { subType: 12 }],
  [5105, '建木灵根碎片', 6, 27, '灵根建木的碎片。', { subType: 13 }],
  [2001, '炼魂幡', 5, 1, '法宝，佩戴者普攻有机会摄取敌方怒气。', { mainType: 3, subType: 2 }],
  [2101, '赤焰宝石', 4, 7, '镶嵌后提升攻击。', { mainType: 4, level: 4 }],
  [2301, '溯光琉璃盏', 6, 1, '奇物，日常任务奖励有机会翻倍。', { mainType: 9 }],
  [2401, '踏浪斗海', 6, 1, '哪吒的外观。', { mainType: 10 }],
  [2601, '流云护腕', 4, 2, '轻若无物，出手更快。', gear(10, 3)],
  [2602, '玄铁重铠', 5, 1, '可挡千斤之力。', gear(3, 4)],
  [2603, '青竹束带', 2, 36, '寻常竹丝编成。', gear(8, 1)],
  [2604, '芒草鞋', 1, 80, '走过很多路。', gear(6, 1)],
  [2605, '赤霞披风', 6, 2, '晚霞织就，经年不褪。', gear(4, 1)],
  [2606, '紫绶残衣', 7, 1, '仙衣残片，已无灵光。', gear(3, 1)],
  [2611, '赤焰战冠', 6, 1, '冠上火焰终年不熄。', gear(1, 5)],
  [2612, '踏雪云靴', 3, 3, '踏雪无痕。', gear(6, 1)],
  [2613, '凌霄披风', 5, 2, '披之可御风而行。', gear(4, 4)],
  [2614, '星河坠', 5, 1, '坠中可见漫天星河。', gear(12, 3)],
];

function piece(star: number, camp: number, color: number, fullcnt: number, petID = 0) {
  return { star, camp, color, colorBiaoQian: 0, fullcnt, type: 0, petID };
}

function soul(hero: number, star: number, camp: number, color: number, fullcnt: number): Partial<Item> {
  return { subType: 4, icon: hero, opflag: can.detail | can.hero, suipian: piece(star, camp, color, fullcnt) };
}

function gear(slot: number, level: number): Partial<Item> {
  const attr = [101, 102 + (slot % 3)].map((key) => ({ key, value: 90 * level }));
  const equip = { level, zhandouli: 3_000 * level, attr, extraAttr: [{ key: 107 + (slot % 4), value: 60 * level }] };
  return { mainType: 2, subType: slot, icon: 2699 + slot, desc1: '装备', level, equip };
}

const item = ([id, name, color, cnt, desc, more]: Row): Item => ({
  id,
  cnt,
  mainType: 1,
  subType: 1,
  order: id,
  icon: id,
  name,
  color,
  effect: '',
  desc1: '道具',
  desc2: desc,
  desc3: '',
  posType: 0,
  index: id,
  priceIcon: GOLD,
  // Nothing is made of single pieces.
  price: color < 5 && !more?.suipian ? 100 * color : 0,
  panelID: 0,
  grade: 0,
  jiaobiao: 0,
  level: 0,
  faBaoBiaoQian: 0,
  ...more,
  opflag: can.source | (more?.opflag ?? 0),
});

/** The fragments of a guardian pet, whose id they have. */
export const petPieces = (id: number, name: string, color: number, cnt: number): Item =>
  item([
    id,
    `${name}残魂`,
    color,
    cnt,
    `集齐后可唤醒守护${name}。`,
    { subType: 7, opflag: can.detail, suipian: piece(0, 0, color, 40, id) },
  ]);

/** A dragon soul, without what it gives. */
export const soulItem = (id: number, name: string, color: number): Item =>
  item([id, name, color, 1, '龙族陨落后残存的魂魄，佩戴者可得其力。', { mainType: 14 }]);

/** The fragments of a spirit, in the same way. */
export const spiritPieces = (id: number, name: string, color: number, cnt: number): Item =>
  item([
    id,
    `${name}灵魄`,
    color,
    cnt,
    `集齐后可唤醒灵侍${name}。`,
    { subType: 8, opflag: can.detail, suipian: piece(0, 0, color, 40) },
  ]);

export const makeCurrencies = () => currencies.map(item);
export const makeItems = () => [
  ...[...ordinary, ...special].map(item),
  petPieces(7614, '玄武', 6, 180),
  petPieces(7620, '驺吾', 5, 64),
  petPieces(7621, '朏朏', 4, 26),
  petPieces(7622, '当康', 7, 45),
  spiritPieces(7702, '应龙', 7, 75),
  spiritPieces(7705, '烛龙', 6, 90),
  spiritPieces(7710, '重华', 5, 55),
  spiritPieces(7712, '青丘', 6, 26),
  ...makeSeals(item),
  ...makeTreasures(item),
  ...makeRootPieces(item),
  ...makeWeaponPieces(item),
  ...makeSupplies(item),
];

/** What the player wears, by slot; there is no necklace yet. */
export function makeEquipment(): Item[] {
  const names = '头冠 羽带 衣甲 披风 护腿 鞋子 佩饰 腰带 戒指 护臂 肩甲'.split(' ');
  return names.map((name, index) => ({
    ...item([2700 + index, `玄天${name}`, 4 + (index % 3), 1, '由天工台锻造而成。', gear(index + 1, 3)]),
    index: index + 1,
    posType: 2,
  }));
}
