import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import type { TjMazePoint, TjmazeBuffInfo } from '../../../src/net/wire/records';
import { mazePlan } from '../../maps/paths';
import { perWorld } from './perWorld';
import type { World } from './World';

type Message<Name extends keyof ServerFields> = Given<ServerFields[Name]>;

/** Kinds of places. */
export const Place = { MONSTER: 1, LEADER: 2, KING: 3, CAMP: 4, SPRING: 5, GOURD: 6, MERCHANT: 7, WISH: 8 } as const;

/** What lies at the places of the floor; the first one is the entrance. */
const kinds: [type: number, name: string][] = [
  [9, '入口'],
  [Place.MONSTER, '巡山小妖'],
  [Place.CAMP, '英雄驻地'],
  [Place.SPRING, '复活之泉'],
  [Place.GOURD, '天机葫芦'],
  [Place.MERCHANT, '云游土地'],
  [Place.LEADER, '妖族头目'],
  [Place.MONSTER, '拦路小妖'],
  [Place.WISH, '许愿灵台'],
  [Place.KING, '混世妖王'],
];

export const mazeKind = (id: number) => kinds[id - 1]?.[0];
export const nextOf = (id: number) => mazePlan[id - 1].next;

const [SEEN, NEXT, GONE, PASSED] = [2, 3, 0, 1];
const MEDICINE = 111;

interface Walk {
  here: number;
  passed: Set<number>;
  shown: number[];
  buffs: Map<number, number>;
  /** The places whose wish has come true. */
  granted: Set<number>;
  merchant: { isThere: boolean; sold: Set<number> };
}

export const walkOf = perWorld(
  (): Walk => ({
    here: 1,
    passed: new Set([1]),
    shown: [],
    buffs: new Map([[2, 1]]),
    granted: new Set(),
    merchant: { isThere: false, sold: new Set([3]) },
  }),
);

/** Whoever has gone one way sees the other vanish. */
function statesOf({ here, passed }: Walk) {
  const ahead = new Set<number>();
  const look = (id: number) => {
    for (const next of nextOf(id)) look(ahead.add(next) && next);
  };
  look(here);
  return kinds.map((_, index) => {
    const id = index + 1;
    if (passed.has(id)) return PASSED;
    return nextOf(here).includes(id) ? NEXT : ahead.has(id) ? SEEN : GONE;
  });
}

const pointAt = (id: number, pointState: number): Given<TjMazePoint> => {
  const [pointType, name] = kinds[id - 1];
  const { x, y, next } = mazePlan[id - 1];
  const links = { linkIDs: [...next], linkStates: next.map(() => 1) };
  return { id, name, ...links, pointType, pointState, x, y, bossBody: [1014, 2014, 3010][pointType - 1] ?? 0 };
};

/** The player has come to a place, or has won the fight there. */
export function passPlace(world: World, id: number) {
  const walk = walkOf(world);
  if (!nextOf(walk.here).includes(id)) return;
  walk.here = id;
  walk.passed.add(id);
}

/** What has changed since the player was told last. */
export function mazeChanges(world: World): Message<'GC_TJMAZE_UPDATE'> {
  const walk = walkOf(world);
  const before = walk.shown;
  walk.shown = statesOf(walk);
  const list = walk.shown.flatMap((state, index) => (state === before[index] ? [] : [pointAt(index + 1, state)]));
  return { nowID: walk.here, list };
}

const buffs: [string, string, number, number][] = [
  ['烈火燎原', '全体攻击提升<br/>12%', 1011, 4],
  ['固若金汤', '全体防御提升<br/>15%', 1021, 3],
  ['枯木逢春', '战后全体回复<br/>8%气血', 1031, 5],
  ['一击必杀', '全体暴击提升<br/>18%', 1041, 6],
];

export const mazeBuffs = (ids: readonly number[], count = (_id: number) => 1): Given<TjmazeBuffInfo>[] =>
  ids.map((id) => {
    const [name, desc, icon, color] = buffs[id - 1];
    return { id, name, desc, icon, color, cnt: count(id) };
  });

/** Those who have made camp. */
export const campOf = ({ heroes }: World) => heroes.slice(3, 9).map((hero, index) => ({ ...hero, id: index + 1 }));

/** Wounded by how far the way was; the last two have fallen. */
const wounded = ({ heroes }: World) =>
  heroes.slice(0, 12).map((hero, index) => ({ ...hero, hpMax: 100, hp: index > 9 ? 0 : 100 - 9 * index }));

export const mazeDetails = {
  GC_TJMAZE_QUERY(world: World) {
    const walk = walkOf(world);
    walk.shown = statesOf(walk);
    return {
      info: {
        ...{ lv: 1, nowID: walk.here, bg: 1, nowIndex: 3, maxIndex: 5, leftTime: 46_800 },
        points: walk.shown.map((state, index) => pointAt(index + 1, state)),
        isFinish: nextOf(walk.here).length ? 0 : 1,
        saodang: walk.here === 1 ? 1 : 0,
        reviveItem: { ...world.item(MEDICINE), cnt: 1 },
        coinItem: world.item(101),
      },
    };
  },
  GC_TJMAZE_BUFF_QUERY(world: World) {
    const { buffs: won } = walkOf(world);
    return { buffs: mazeBuffs([...won.keys()], (id) => won.get(id)!) };
  },
  GC_TJMAZE_HELP_QUERY: (world: World) => ({ heroList: campOf(world), type: 1 }),
  GC_TJMAZE_RECOVER_QUERY: (world: World) => ({ heroList: wounded(world), type: 1 }),
  GC_TJMAZE_HULU_QUERY: () => ({
    type: 1,
    list: ['生命祝福', '力量祝福', '迅捷祝福'].map((name, index) => ({
      huluID: index + 1,
      name: `<font color="#508769">${name}</font>`,
      desc: ['全体英雄回复三成气血', '下一场战斗攻击提升两成', '下一场战斗速度提升一成'][index],
    })),
  }),
  GC_TJMAZE_SHOP_QUERY(world: World) {
    const { isThere, sold } = walkOf(world).merchant;
    const list = [102, 122, 501, 202].map((id, index) => ({
      ...{ index: index + 1, isBuy: sold.has(index + 1) ? 1 : 0, zhekou: [8, 5, 0, 7][index] },
      itemData: { id, cnt: 10 },
      needItem: { id: 101, cnt: 5000 * (index + 1) },
    }));
    return { id: 6, list, state: isThere ? 1 : 0, type: 1, leftTime: 46_800 };
  },
};
