import type { Given } from '../../../protocol/codec';
import type {
  FanpaiGameInfo,
  MarbleGameInfo,
  MarbleUnitInfo,
  ProgressTask,
  ScoreReward,
} from '../../../src/net/wire/records';
import type { Player } from '../Player';
import { gift, READY, waits } from './gifts';
import { offer } from './payments';
import type { Asked, World } from './World';

/** The games for a daily score: what their chests need. */
const chests = {
  marble: [60, 150, 300, 500],
  ruyi: [100, 300, 600, 1200],
  fruit: [100, 300, 600, 1000],
  bird: [5, 15, 30, 50],
  cards: [10, 30, 60, 100],
};
export type GameName = keyof typeof chests;

interface Day {
  point: number;
  /** How many chests have been claimed. */
  claimed: number;
  /** The chests have been filled again, which can be bought once a day. */
  isReset: number;
}

interface Games {
  days: Record<GameName, Day>;
  marble: Given<MarbleGameInfo> | null;
  bird: { free: number; bought: number; items: number };
  cards: { left: Given<FanpaiGameInfo>[]; used: number; most: number; open: number };
  ruyi: { grids: number[]; newGrid: number; now: number; best: number; isFirst: number };
  /** That the player cuts fruit with. */
  weapon: number;
  /** What is paid for and hasn't ended, by game: the player may not have heard that it has begun. */
  runs: Set<string>;
}

const known = new WeakMap<World, Games>();

export function gamesOf(world: World): Games {
  let games = known.get(world);
  if (!games) {
    const day = (name: GameName) => [name, { point: Math.round(chests[name][0] * 1.2), claimed: 0, isReset: 0 }];
    const days = Object.fromEntries(Object.keys(chests).map((name) => day(name as GameName))) as Games['days'];
    games = {
      days,
      marble: null,
      bird: { free: 0, bought: 0, items: 0 },
      cards: dealCards(),
      ruyi: { grids: Array(20).fill(0), newGrid: 0, now: 0, best: 0, isFirst: 1 },
      weapon: 1,
      runs: new Set(),
    };
    known.set(world, games);
  }
  return games;
}

const ROWS = 4;

/** Pairs, face down, the same each time. */
export function dealCards(): Games['cards'] {
  const count = 4 * ROWS;
  const left = Array.from({ length: count }, (_, place) => {
    const kind = ((place * 7) % count) >> 1;
    const [column, row] = [place % 4, Math.floor(place / 4)];
    const at = { x: 20 + column * 164 + (row % 2 ? 12 : -4), y: 16 + row * 176 + (column % 2 ? 22 : 0) };
    return { index: place + 1, cardID: 101 + kind, isShow: 0, isMatch: 0, bg: 1 + (place % 5), ...at };
  });
  return { left, used: 0, most: 30, open: 0 };
}

const prizes = [101, 122, 501, 102];
const prizesOf = (index: number) =>
  [0, 1].map((more) => ({ id: prizes[(index + more) % prizes.length], cnt: 10 * (index + 1) }));

/** Where the middles of chests are, above the bar; those in bubbles are higher. */
const ABOVE = { marble: -42, ruyi: -42, fruit: -52, bird: -42, cards: 0 };

export function chestsOf(world: World, name: GameName): Given<ScoreReward>[] {
  const { point, claimed } = gamesOf(world).days[name];
  return chests[name].map((needJiFen, index) => ({
    ...{ name: `${index + 1}阶`, needJiFen, items: prizesOf(index), y: ABOVE[name] },
    state: index < claimed ? 2 : point >= needJiFen ? 1 : 0,
  }));
}

/** Claims all that is due. */
export function claimChests(player: Player, name: GameName) {
  const due = chestsOf(player.world, name).filter(({ state }) => state === 1);
  gamesOf(player.world).days[name].claimed += due.length;
  if (due.length) player.win(due.flatMap(({ items }) => items as never));
}

/** What is missing to the next chest. */
export function nextOf(world: World, name: GameName) {
  const next = chestsOf(world, name).find(({ state }) => !state);
  return { need: next ? Number(next.needJiFen) - gamesOf(world).days[name].point : 0, items: next?.items ?? [] };
}

/** All chests of the day once more, for money; the game's page is told anew. */
function resetOf(world: World, name: GameName, tell: (player: Player) => void) {
  const fill = (player: Player) => {
    Object.assign(gamesOf(world).days[name], { claimed: 0, isReset: 1 });
    tell(player);
  };
  const rewards = chestsOf(world, name).flatMap(({ items = [] }) => items.slice(0, 1));
  return { rewards, buyItem: offer(world, `${name} reset`, 30, fill) };
}

const LEFT = 3 * 86_400 + 5 * 3600;

export const dayOf = (world: World, name: GameName) => ({
  dailyReward: chestsOf(world, name),
  dailyPoint: gamesOf(world).days[name].point,
  leftTime: LEFT,
});
const marbleDay = (world: World) => {
  return { ...dayOf(world, 'marble'), helpMiscID: 748, isReset: gamesOf(world).days.marble.isReset };
};
const cardDay = (world: World) => {
  return { ...dayOf(world, 'cards'), helpMiscID: 748, isReset: gamesOf(world).days.cards.isReset, buyCost: 20 };
};

const texts = {
  task: ['完成一轮试炼', '击杀二十只妖怪', '单轮积分达到三百'],
  goal: ['累计积分达到五千', '累计击杀妖王十次'],
};

export const tasksOf = (world: World, game: string, kind: keyof typeof texts): Given<ProgressTask>[] =>
  texts[kind].map((content, index) => {
    const [nowValue, maxValue] = index ? [8, 20] : [1, 1];
    const holds = gift(world, `${game} ${kind} ${index + 1}`, nowValue >= maxValue, prizesOf(index));
    return { index: index + 1, content, nowValue, maxValue, ...holds };
  });

/** Bits for the chests and both kinds of tasks. */
const chestWaits = (world: World, name: GameName) => Number(chestsOf(world, name).some(({ state }) => state === READY));
const redsOf = (world: World, name: GameName) =>
  chestWaits(world, name) + 2 * waits(world, `${name} task`) + 4 * waits(world, `${name} goal`);

/** A boss, his guards, and what helps against them. */
export function marbleUnits(): Given<MarbleUnitInfo>[] {
  const [BOSS, MONSTER, DAMAGE, SPEED] = [1, 2, 3, 4];
  const look = { bodyPy: 36, bodyHeight: 104, icon: 0, effect: 0 };
  const monster = (unitType: number, x: number, y: number, body: number, maxHp: number, more = {}) => {
    return {
      ...look,
      ...{ unitType, x, y, body, maxHp },
      bodyRadius: 42,
      hitScore: 5,
      killScore: 20,
      scale: 26,
      ...more,
    };
  };
  const beast = { bodyRadius: 50, bodyHeight: 84, scale: 22 };
  const buff = (unitType: number, x: number, y: number, effect: number) => {
    return { ...{ unitType, x, y, effect, icon: unitType }, ...{ maxHp: 1, body: 0, bodyRadius: 30, scale: 70 } };
  };
  const all = [
    monster(BOSS, 278, 130, 505009, 8, { bodyRadius: 62, bodyPy: 54, bodyHeight: 126, killScore: 100, scale: 36 }),
    ...[100, 456].map((x) => monster(MONSTER, x, 190, 505010, 3)),
    ...[190, 366].map((x) => monster(MONSTER, x, 300, 7601, 2, beast)),
    ...[80, 476].map((x) => monster(MONSTER, x, 410, 7602, 2, beast)),
    buff(DAMAGE, 278, 420, 2),
    buff(SPEED, 150, 520, 150),
  ];
  return all.map((unit, index) => ({ id: index + 1, curHp: unit.maxHp, ...unit }));
}

export const gameDetails = {
  GC_FRUIT_NINJA_QUERY: (world: World) => ({
    ...{ ...dayOf(world, 'fruit'), helpMiscID: 748, nowWeaponID: gamesOf(world).weapon },
    weapons: [
      { weaponID: 1, weaponName: '青锋剑', weaponIcon: 1, pointRate: 10_000, price: 0 },
      { weaponID: 2, weaponName: '寒月刀', weaponIcon: 2, pointRate: 15_000, price: 50 },
      { weaponID: 3, weaponName: '斩仙刃', weaponIcon: 3, pointRate: 20_000, price: 100 },
    ],
  }),
  GC_FRUIT_NINJA_REDFLAG: (world: World) => ({ redFlag: chestWaits(world, 'fruit') }),
  GC_ABS_MERRY_GAME_QUERY(world: World, { panelParam }: Asked) {
    const { bird } = gamesOf(world);
    const tries = { curCnt: bird.free, maxFreeCnt: 3, curBuyCnt: bird.bought, maxBuyCnt: 5, buyCost: 50 };
    const items = { curExItemCnt: bird.items, maxExItemCnt: 10 };
    return { info: { absID: Number(panelParam) || 1, ...dayOf(world, 'bird'), ...tries, ...items } };
  },
  GC_FANPAI_QUERY: cardDay,
  GC_FANPAI_DAILY_REWARD_RESET_QUERY: (world: World) =>
    resetOf(world, 'cards', (player) => player.send('GC_FANPAI_QUERY', cardDay(world))),
  GC_FANPAI_GAME_DETAIL(world: World) {
    const { left, used, most } = gamesOf(world).cards;
    return { curCnt: used, maxCnt: most, cards: left };
  },
  GC_FANPAI_REDFLAG: (world: World) => ({ redFlag: redsOf(world, 'cards') }),
  GC_FANPAI_TASK_QUERY: (world: World) => ({ list: tasksOf(world, 'cards', 'task') }),
  GC_FANPAI_CHENGJIU_QUERY: (world: World) => ({ list: tasksOf(world, 'cards', 'goal') }),
  GC_SIXRUYI_QUERY(world: World) {
    const { ruyi, days } = gamesOf(world);
    const { point } = days.ruyi;
    const { grids, newGrid, now, isFirst } = ruyi;
    const scores = { todayJiFen: point, jinDuJiFen: point, nowJiFen: now };
    return {
      info: {
        grids,
        newGrid,
        ...scores,
        rewards: chestsOf(world, 'ruyi'),
        leftTime: LEFT,
        isRed: chestWaits(world, 'ruyi'),
        isFirst,
      },
    };
  },
  GC_MARBLE_QUERY: marbleDay,
  GC_MARBLE_DAILY_REWARD_RESET_QUERY: (world: World) =>
    resetOf(world, 'marble', (player) => player.send('GC_MARBLE_QUERY', marbleDay(world))),
  /** What has fallen is gone for good. */
  GC_MARBLE_GAME_DETAIL(world: World) {
    const { marble } = gamesOf(world);
    return { info: marble && { ...marble, list: marble.list?.filter(({ curHp }) => curHp !== 0) } };
  },
  GC_MARBLE_REDFLAG: (world: World) => ({ redFlag: redsOf(world, 'marble') }),
  GC_MARBLE_TASK_QUERY: (world: World) => ({ list: tasksOf(world, 'marble', 'task') }),
  GC_MARBLE_CHENGJIU_QUERY: (world: World) => ({ list: tasksOf(world, 'marble', 'goal') }),
} satisfies { [name: string]: (world: World, asked: Asked) => object };
