import type { Given } from '../../../protocol/codec';
import type { MineInfo, RobInfo } from '../../../src/net/wire/records';
import { GOLD } from './items';
import type { Asked, World } from './World';

/** Name, place, places for refiners, how many refine, level and power that it asks for. */
const mines: [string, number, number, number, number, number, number][] = [
  ['黄铜炉', 360, 380, 0, 128, 1, 100_000],
  ['青玉炉', 360, 620, 30, 18, 40, 900_000],
  ['赤焰炉', 160, 860, 20, 20, 60, 1_800_000],
  ['玄冰炉', 550, 830, 10, 6, 80, 3_200_000],
  ['紫金炉', 360, 1010, 5, 2, 90, 6_000_000],
  ['八卦炉', 150, 1130, 3, 0, 120, 9_000_000],
];
const MOST = 12 * 3600;

interface Refining {
  /** The furnace that the player refines in; 0 for none. */
  mine: number;
  since: number;
  robs: Given<RobInfo>;
}

const refinings = new WeakMap<World, Refining>();

export function refiningOf(world: World): Refining {
  const robs = { leftRobCnt: 2, maxRobCnt: 3, leftRobBuyCnt: 5, robBuyPrice: 50 };
  const known = refinings.get(world) ?? { mine: 0, since: 0, robs };
  refinings.set(world, known);
  return known;
}

/** The guards of a furnace are beaten. */
export function winMine(world: World, kind: number, mine: number) {
  if (kind === 1) Object.assign(refiningOf(world), { mine, since: Date.now() - 3 * 3600_000 });
}

const timeIn = ({ since }: Refining) => Math.min(MOST, Math.floor((Date.now() - since) / 1000));

const mineAt = (world: World, index: number): Given<MineInfo> => {
  const [name, x, y, maxNum, nowNum, openLv, zhandouli] = mines[index];
  const refining = refiningOf(world);
  const ownerInfo = refining.mine === index + 1 ? { nowTime: timeIn(refining), maxTime: MOST } : null;
  return { mineID: index + 1, name, x, y, maxNum, nowNum, openLv, zhandouli, ownerInfo };
};

export const mineDetails = {
  GC_MINE_QUERY: (world: World) => ({ list: mines.map((_, index) => mineAt(world, index)) }),
  GC_MINE_INFO_QUERY(world: World, { mineID }: Asked) {
    const id = Number(mineID) || 1;
    const refining = refiningOf(world);
    const isOwn = refining.mine === id;
    const { maxNum, nowNum, zhandouli } = mineAt(world, id - 1);
    const ownerInfo = isOwn ? { nowTime: timeIn(refining), beRobItemCnt: 240, robInfo: refining.robs } : null;
    const itemPer = { ...world.item(GOLD), cnt: 20 * id };
    const heroList = world.heroes.slice(id, id + 5);
    return {
      info: {
        ...{ type: isOwn ? 2 : 1, mineID: id, itemPer, maxTime: MOST, maxNum, nowNum, zhandouli, heroList, ownerInfo },
        mineIDOwner: refining.mine,
      },
    };
  },
  GC_MINE_ROLE_LIST(world: World, { mineID, type }: Asked, first = 2) {
    const id = Number(mineID) || 1;
    const { maxNum, nowNum } = mineAt(world, id - 1);
    const roleList = world.roles.slice(first, first + 6).map((roleBase, index) => {
      return { roleBase, beRobCnt: 60 + ((index * 37) % 90), nowTime: 3600 * (index + 1), maxTime: MOST };
    });
    const robInfo = refiningOf(world).robs;
    return { info: { type: Number(type) || 1, mineID: id, maxNum, nowNum, robInfo, roleList, beRobItemIcon: GOLD } };
  },
  GC_MINE_LOGS: (_world: World, { type }: Asked) => ({
    type: Number(type) || 1,
    list: [1, 0, 1].map((isWin, index) => ({
      content: `<font color="#508769">月下独酌</font>${isWin ? '没能夺走你的丹药' : '夺走了你的120枚金币'}`,
      isWin,
      time: Math.floor(Date.now() / 1000) - 5400 * (index + 1),
      videoUuid: `mine ${index}`,
    })),
  }),
};
