import type { Given } from '../../../protocol/codec';
import type { DevilBossEntry, MmoObjInfo } from '../../../src/net/wire/records';
import { arenasOf } from './arenas';
import type { Role } from './people';
import { perWorld } from './perWorld';
import type { Asked, World } from './World';

type Unit = Given<MmoObjInfo> & { objID: number };

const PLAYER = 1;
const BEAST = 3;

/** The id of the player's own figure in the room. */
export const OWN = 1;

/** A point of the ground, which ends a little way before the picture does. */
export const anyPoint = () => ({
  x: Math.round(200 + Math.random() * 2600),
  y: Math.round(300 + Math.random() * 1500),
});

/** How the great beasts are; the second has fallen. */
export const beasts: Given<DevilBossEntry>[] = [
  { bossID: 1, name: '饕餮', icon: 9001, lv: 60, hpRate: 86, reviveTime: 0 },
  { bossID: 2, name: '梼杌', icon: 9002, lv: 80, hpRate: 0, reviveTime: 1500 },
  { bossID: 3, name: '混沌', icon: 9003, lv: 120, hpRate: 100, reviveTime: 0 },
];
const lairs = [
  { x: 700, y: 620 },
  { x: 1500, y: 1300 },
  { x: 2400, y: 700 },
];

const figure = (role: Role, objID: number, place: { x: number; y: number }): Unit => ({
  ...place,
  objID,
  type: PLAYER,
  name: role.name,
  // The small folk.
  body: 101 + (objID % 9),
  uuid: role.uuid,
  dir: 1,
  speed: 200,
  args: [objID % 4],
  height: 160,
  width: 100,
});

/** Where the player's own figure stands. */
export const placeOf = perWorld(() => ({ x: 1000, y: 900 }));

export const ownFigure = (world: World) => figure(world.me, OWN, placeOf(world));

/** Everybody else: a dozen players, and the beasts. */
export function others({ roles }: World): Unit[] {
  const players = roles.slice(1, 13).map((role, index) => figure(role, OWN + 1 + index, anyPoint()));
  const giants = beasts.map(({ bossID, name }, index) => ({
    ...lairs[index],
    objID: 100 + index,
    type: BEAST,
    name,
    body: 9000 + Number(bossID),
    uuid: '',
    dir: -1,
    speed: 0,
    args: [Number(bossID), 60, 400],
    height: 330,
    width: 200,
  }));
  return [...players, ...giants];
}

/** The kind of fight with them. */
export const BEASTS = 44;

export const attemptsOf = perWorld(() => ({ left: 3 }));

/** A beast is struck: it loses some of its health. */
export function strikeBeast(world: World, id: number) {
  attemptsOf(world).left = Math.max(0, attemptsOf(world).left - 1);
  const beast = beasts.find(({ bossID }) => bossID === id);
  if (beast) beast.hpRate = Math.max(1, Number(beast.hpRate) - 8);
  return beast;
}

const blows = ({ roles }: World, count: number) =>
  roles.slice(1, count + 1).map((roleBase, index) => ({
    ...{ roleBase, rank: index + 1, value: 86_400_000 - 7_200_000 * index },
    clanName: index % 2 ? '' : '青云门',
  }));

export const beastDetails = {
  GC_DEVIL_QUERY: (world: World) => ({ info: { bossList: beasts, maxCnt: 5, nowCnt: attemptsOf(world).left } }),
  GC_DEVIL_BOSS_DETAIL(world: World, { bossID }: Asked) {
    const beast = beasts.find((one) => one.bossID === Number(bossID)) ?? beasts[0];
    const { name, lv, hpRate } = beast;
    const { left: nowCnt } = attemptsOf(world);
    const isQuick = Number(arenasOf(world).skips.has(BEASTS));
    const figure = { body: 9000 + Number(beast.bossID), bodyRate: 50 };
    const killerData = hpRate ? null : world.roles[4];
    const info = { bossID: beast.bossID, name, lv, hpRate, nowCnt, isQuick, ...figure, killerData };
    return { info: { ...info, topList: blows(world, 2), killItems: [{}, {}, {}, {}] } };
  },
  GC_DEVIL_BOSS_BOARD: (world: World, { bossID }: Asked) => ({
    bossID: Number(bossID) || 1,
    list: [1, 2, 4, 7].map((minRank, index) => ({ minRank, maxRank: [1, 3, 6, 10][index], items: [{}, {}, {}] })),
    rankList: blows(world, 6),
    myData: { roleBase: world.me, value: 3_200_000, rank: 8, clanName: '' },
  }),
  GC_DEVIL_LOG: ({ roles }: World) => ({
    logs: roles.slice(1, 4).flatMap((role, day) =>
      beasts.map(({ name }, index) => ({
        logMsg: `<font color="#508769">${role.name}</font>给予${name}最后一击`,
        time: Math.floor(Date.now() / 1000) - 86_400 * day - 5400 * (index + 1),
      })),
    ),
  }),
  GC_DEVIL_CD: () => ({ leftTime: 12 }),
};
