import type { Given } from '../../../protocol/codec';
import type { ShenbingGroupInfo, ShenbingInfo, ShenbingSkillInfo } from '../../../src/net/wire/records';
import type { Item } from './items';
import type { World } from './World';

type Make = (row: [id: number, name: string, color: number, cnt: number, desc: string, more?: Partial<Item>]) => Item;

export interface Weapon {
  id: number;
  name: string;
  color: number;
  group: number;
  /** -1 until it is the player's. */
  star: number;
}

/** Groups by quality, with who carries their skill: 1 everybody, 2 one hero, 3 two. */
const groups: [
  name: string,
  color: number,
  carriers: number,
  weapons: [name: string, star: number, pieces: number][],
][] = [
  [
    '开天辟地',
    7,
    1,
    [
      ['盘古斧', 2, 55],
      ['东皇钟', 1, 30],
      ['混沌珠', 1, 90],
    ],
  ],
  [
    '人皇三宝',
    7,
    3,
    [
      ['轩辕剑', 3, 24],
      ['崆峒印', -1, 60],
      ['神农鼎', 0, 12],
    ],
  ],
  [
    '昆仑双绝',
    6,
    2,
    [
      ['昆仑镜', 1, 120],
      ['昆仑天剑', 1, 64],
    ],
  ],
  [
    '琴瑟和鸣',
    6,
    3,
    [
      ['伏羲琴', 4, 75],
      ['绿绮琴', 2, 48],
      ['焦尾琴', -1, 8],
    ],
  ],
  [
    '龙吟虎啸',
    5,
    2,
    [
      ['龙渊剑', 3, 130],
      ['虎魄刀', 5, 40],
    ],
  ],
  [
    '风火双轮',
    5,
    3,
    [
      ['风火轮', 2, 66],
      ['火尖枪', 1, 35],
    ],
  ],
  [
    '寒江独钓',
    5,
    1,
    [
      ['寒霜钩', 0, 14],
      ['钓龙竿', -1, 3],
      ['青冥笠', -1, 27],
    ],
  ],
];

const FIRST_ID = 8101;
const TOP = 5;
const effects = [
  '出手时有三成机会追加一次攻击，造成其攻击六成的伤害。',
  '受到的神通伤害降低一成五，回合结束时恢复一成气血。',
  '战斗开始时全体怒气增加五十点，首次释放神通不耗怒气。',
];

const kinds = groups.flatMap(([, color, , weapons], group) =>
  weapons.map(([name, star, pieces]) => ({ name, star, pieces, color, group })),
);

export const makeWeaponPieces = (make: Make) =>
  kinds.map(({ name, color, pieces }, index) =>
    make([FIRST_ID + index, `${name}碎片`, color, pieces, `集齐后可激活神兵${name}。`, { subType: 11 }]),
  );

const armouries = new WeakMap<World, Weapon[]>();

export function weaponsOf(world: World) {
  if (!armouries.has(world)) {
    armouries.set(
      world,
      kinds.map(({ name, star, color, group }, index) => ({ id: FIRST_ID + index, name, star, color, group })),
    );
  }
  return armouries.get(world)!;
}

export const findWeapon = (world: World, id: unknown) =>
  weaponsOf(world).find((weapon) => weapon.id === id) ?? weaponsOf(world)[0];

const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });
const owned = (world: World, id: number) => world.item(id)?.cnt ?? 0;

/** What the next star takes: its own fragments, and from the second star on others of its colour. */
export const piecesFor = ({ star }: Weapon) => (star < TOP ? 10 * (star + 2) : 0);
export const othersFor = ({ star }: Weapon) => (star > 0 && star < TOP ? 30 * star : 0);

export const starAttrs = (star: number) =>
  [103, 101, 104, 102].slice(0, 1 + (star % 2)).map((key, index) => ({ key, value: (120 + 35 * index) * (star + 1) }));
const steps = Array.from({ length: TOP + 1 }, (_, star) => ({ star, attrs: starAttrs(star) }));

export function weaponInfo(world: World, weapon: Weapon): Given<ShenbingInfo> {
  const { id, name, color, star } = weapon;
  const need = piecesFor(weapon);
  const canPay = need > 0 && owned(world, id) >= need;
  return {
    ...{ shenBingID: id, name, icon: id, color, order: id, effect: color === 7 ? '600100' : '' },
    ...{ biaoQian: Number(id % 5 === 1), star: Math.max(0, star), isActive: Number(star >= 0) },
    ...{ state: canPay ? (star < 0 ? 1 : 2) : 0, curSuipian: owned(world, id), maxSuipian: need },
    item: some(world, id, 1),
  };
}

const membersOf = (world: World, group: number) => weaponsOf(world).filter((weapon) => weapon.group === group);
export const groupOf = (id: unknown) => Math.max(0, (Number(id) || 1) - 1);

/** A group's skill rises with the least of its weapons. */
export const skillLevel = (world: World, group: number) =>
  1 + Math.min(...membersOf(world, group).map(({ star }) => star));

export const levelOf = (group: number, lv: number) => {
  const more = { name: groups[group][0], type: 0, need: 0, needLv: 0 };
  return { id: 8200 + 10 * group + lv, icon: 3001 + group, lv, desc: effects[(group + lv) % 3], ...more };
};

export const groupInfos = (world: World, group: number) =>
  membersOf(world, group).map((weapon) => weaponInfo(world, weapon));

function skillInfo(world: World, group: number): Given<ShenbingSkillInfo> {
  const [name, color, type] = groups[group];
  const lv = skillLevel(world, group);
  const skillLvInfo = lv > 0 ? levelOf(group, lv) : null;
  return { skillGroupID: group + 1, name, icon: 3001 + group, color, lv, type, skillLvInfo };
}

const ofColor = (color: unknown) => groups.flatMap(([, own], index) => (own === Number(color ?? 7) ? [index] : []));

function listOf(world: World, group: number): Given<ShenbingGroupInfo> {
  const [name, color] = groups[group];
  const own = membersOf(world, group);
  const counts = { curCnt: own.filter(({ star }) => star >= 0).length, maxCnt: own.length };
  return { skillGroupID: group + 1, name, color, order: group, ...counts, shenBingList: groupInfos(world, group) };
}

type Asked = { readonly [field: string]: unknown };

/** What the screens of the weapons show now, by the answer that tells it. */
export const weaponDetails = {
  GC_SHENBING_LIST: (world: World, { colorType }: Asked) => ({
    colorType: Number(colorType ?? 7),
    groupList: ofColor(colorType).map((group) => listOf(world, group)),
  }),
  GC_SHENBING_STAR_UP_QUERY(world: World, { shenBingID }: Asked) {
    const weapon = findWeapon(world, shenBingID);
    const need = { suipianCnt1: piecesFor(weapon), suipianCnt2: othersFor(weapon), suipianColor2: weapon.color };
    return { shenBingItem: weaponInfo(world, weapon), starAttrList: steps, ...need };
  },
  GC_SHENBING_DETAIL_QUERY(world: World, { id }: Asked) {
    const { id: shenBingID, group } = findWeapon(world, id);
    const skill = { skillGroupID: group + 1, skillGroupIcon: 3001 + group, skillGroupLv: skillLevel(world, group) };
    return { shenBingID, shenBingList: groupInfos(world, group), starAttrList: steps, ...skill };
  },
  GC_SHENBING_SKILL_LIST_QUERY: (world: World, { colorType }: Asked) => ({
    colorType: Number(colorType ?? 7),
    skillList: ofColor(colorType).map((group) => skillInfo(world, group)),
  }),
  GC_SHENBING_SKILL_DETAIL_QUERY(world: World, { skillGroupID }: Asked) {
    const group = groupOf(skillGroupID);
    const skillLvInfo = Array.from({ length: TOP + 1 }, (_, index) => levelOf(group, index + 1));
    return { skillInfo: skillInfo(world, group), shenBingList: groupInfos(world, group), skillLvInfo };
  },
};
