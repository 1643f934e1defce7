import type { Given } from '../../../protocol/codec';
import type { ServerFields } from '../../../src/net/wire/messages';
import { makeBracket } from './contests';
import type { World } from './World';

// How far each tournament is, `phase god 3`, and whom the player has backed.

interface Bets {
  /** 1 for the left side, 2 for the right one, by contest. */
  sides: Record<string, number>;
  /** Those on matches that are over. The left side wins them all. */
  past: Record<string, number[]>;
  /** How many coins went on each match, one after the other. */
  stakes: Record<string, number[]>;
  /** Whom the player has cheered for today. */
  cheered: string;
  /** The players guessed before the matches of the god arena, by place. */
  guesses: Record<number, string>;
}

const bets = new WeakMap<World, Bets>();

export function betsOf(world: World): Bets {
  const known = bets.get(world) ?? { sides: {}, past: {}, stakes: {}, cheered: '', guesses: {} };
  bets.set(world, known);
  return known;
}

export const phaseOf = ({ phases }: World, contest: string, first = 0) => phases[contest] ?? first;

/** The two who fight next. */
export const rivals = ({ roles }: World) => [roles[3], roles[5]];
/** The side of one of them, 1 or 2. */
export const sideOf = (world: World, uuid: string) => rivals(world).findIndex((role) => role.uuid === uuid) + 1;

/** What a right bet brings for each coin. */
export const GAIN = 0.85;

/** All bets on a contest, from the first one on: whom the player has backed, and who has won, 0 for nobody yet. */
export function betsOn(world: World, contest: string) {
  const { sides, past, stakes } = betsOf(world);
  const over = (past[contest] ?? []).map((backed) => ({ backed, won: 1 }));
  const all = sides[contest] ? [...over, { backed: sides[contest], won: 0 }] : over;
  return all.map((bet, index) => ({ ...bet, stake: stakes[contest]?.[index] ?? 0, roles: rivals(world) }));
}

/** What ranks get. */
export const tiers = (world: World) =>
  [
    [1, 1],
    [2, 2],
    [3, 4],
    [5, 8],
    [9, 32],
  ].map(([min, max], at) => ({ min, max, items: [...world.items.values()].slice(at, at + 4) }));

const STANDING = [
  [60, 180],
  [115, 265],
  [175, 170],
  [230, 270],
  [285, 190],
];
export const SECONDS = 1800;

export const lineUp = ({ heroes }: World, side: number) =>
  STANDING.map(([px, py], index) => ({ px: side ? 340 - px : px, py, hero: heroes[side * 6 + index] }));
const pets = [1, 2].map((pos) => ({ pos, petIcon: 7610 + pos }));
const helpers = ({ heroes }: World, side: number) => heroes.slice(12 + 2 * side, 14 + 2 * side);

export type Details = {
  [Name in keyof ServerFields]?: (world: World, asked: { [field: string]: unknown }) => Given<ServerFields[Name]>;
};

const PHASES = ['休赛期', '赛前竞猜', '比赛阶段'];

/** 0 nobody plays, 1 guesses, then each match: 2 ready, 3 bets, 4 battle. */
const god: Details = {
  GC_JJCGOD_HONOR_QUERY(world) {
    const phase = phaseOf(world, 'god');
    const top = world.roles.slice(1, 4).map((roleBase, index) => {
      return { rank: index + 1, roleBase, beMobaiCnt: 220 - 80 * index, isMobai: 0, isRed: 1 };
    });
    const own = { lastRank: 12, histRank: 3, needJjcRank: 64, myJjcRank: 18 };
    const title = PHASES[Math.min(phase, 2)];
    return { info: { state: Math.min(phase, 2), title, leftTime: SECONDS, ...own, topList: top } };
  },
  GC_JJCGOD_PREJINGCAI_QUERY(world) {
    const { guesses } = betsOf(world);
    const isOver = phaseOf(world, 'god') !== 1;
    const places = [1, 2, 3, 4];
    const mine = places.map((rank) => ({
      rank,
      roleBase: world.roles.find(({ uuid }) => uuid === guesses[rank]) ?? null,
    }));
    const real = places.map((rank) => ({ rank, roleBase: isOver ? world.roles[rank] : null }));
    const reward = { rewardItem: world.item(4005), rewardCntList: [10, 30, 60, 100] };
    return { dataBefore: { state: isOver ? 0 : 1, leftTime: SECONDS, myList: mine, resultList: real, ...reward } };
  },
  GC_JJCGOD_PREJINGCAI_ROLE_LIST(world) {
    const { guesses } = betsOf(world);
    const placeOf = (uuid: string) => [1, 2, 3, 4].find((rank) => guesses[rank] === uuid) ?? 0;
    const list = world.roles.slice(1, 17).map((roleBase, index) => {
      return { roleBase, rank: placeOf(roleBase.uuid), cnt: 90 - 5 * index };
    });
    return { list };
  },
  GC_JJCGOD_JINGCAI_QUERY(world) {
    const phase = phaseOf(world, 'god');
    const matchState = phase - 1;
    const teamInfos = rivals(world).map((roleBase, side) => {
      const heroList = lineUp(world, side).map(({ hero, ...at }) => ({ ...at, heroSimple: hero }));
      return { roleBase, heroList, pets, backup: helpers(world, side) };
    });
    const bet = { cntList: [230, 120], jingCaiIndex: betsOf(world).sides.god ?? 0, jingCaiWinRate: 1.85 };
    const round = ['', '准备阶段', '竞猜阶段', '战斗阶段'][matchState];
    const title = round ? `32强-${round}` : '休赛期';
    const state = { state: Math.min(phase, 2), matchState, title, leftTime: SECONDS, leftTime2: SECONDS };
    const video = { videoUuid: matchState === 3 ? 'match' : '', jingCaiItem: { ...world.item(4005), cnt: 1200 } };
    return { dataInGame: { ...state, teamInfos, ...bet, ...video } };
  },
  GC_JJCGOD_JINGCAI_LOGS: (world) => ({
    listRecord: betsOn(world, 'god').map(({ backed, won, stake, roles: [atkRoleBase, defRoleBase] }) => {
      return {
        title: '32强',
        atkRoleBase,
        defRoleBase,
        jingCaiIndex: backed,
        result: won,
        value: Math.floor(backed === won ? GAIN * stake : -stake),
      };
    }),
  }),
  GC_JJCGOD_REWARD_QUERY: (world) => ({
    list: tiers(world).map(({ min, max, items }) => ({ rankMin: min, rankMax: max, items })),
  }),
  GC_JJCGOD_SCHEDULE_QUERY(world, { queryType }) {
    const { entrants, results } = makeBracket(world);
    const view = Number(queryType) || 1;
    const third = { index: 7, winnerUuid: entrants[2].uuid, videoUuid: 'third' };
    const resultList = view === 9 ? [...results, third] : results;
    const state = Math.min(phaseOf(world, 'god'), 2);
    const title = PHASES[state];
    return { info: { state, title, leftTime: SECONDS, queryType: view, roleList: entrants, resultList, myGroupID: 2 } };
  },
  GC_JJCGOD_MYMATCH_QUERY: ({ roles }) => ({
    ...{ title: '天组16强-准备阶段', leftTime: SECONDS, tip: '' },
    list: ['天组64强', '天组32强', '天组16强'].map((title, index) => ({
      ...{ title, defRoleBase: roles[4 + index], videoUuid: `v${index}`, result: index < 2 ? 1 : 0, matchState: 1 },
    })),
  }),
};

/** 1 the last champions, 2 sign-up, then each match: 3 ready, 4 bets, 5 battle. */
const realms: Details = {
  GC_SANJIETOP_STATE(world, { panelParam }) {
    const phase = phaseOf(world, 'realms', 1);
    return { hallState: Math.min(phase, 3), redBits: phase === 4 ? 4 : 0, tabIndex: Number(panelParam) || 1 };
  },
  GC_SANJIETOP_KING_QUERY: ({ roles }) => ({ champions: roles.slice(1, 4), camps: [4, 5, 1] }),
  GC_SANJIETOP_BAOMING_QUERY: (world) => ({ camp: 4, signState: betsOf(world).sides.signed ?? 0, leftTime: 100_000 }),
  GC_SANJIETOP_MYMATCH_QUERY(world) {
    const isLate = phaseOf(world, 'realms', 1) > 3;
    const teamInfo = [world.me, world.roles[6]].map((roleBase, side) => ({
      ...{ roleBase, pets, xuanBaRank: 3 + side, teamList: [{ heroList: lineUp(world, side) }] },
    }));
    const board = world.roles.slice(1, 9).map((roleBase, at) => ({ rank: at + 1, roleBase, jiFen: 90 - 7 * at }));
    const fights = ['16强', '8强'].map((stateName, at) => ({
      ...{ roles: [world.me, world.roles[6 + at]], isWin: 1 - at, state: { stateName }, vestID: `f${at}` },
    }));
    const match = {
      teamInfo,
      nowRound: 3,
      maxRound: 10,
      board,
      myScore: [2, 1],
      myRank: { rank: 12, jiFen: 21, roleBase: world.me },
    };
    return { state: realmsState(world), outState: null, match: isLate ? null : match, camp: 4, fights };
  },
  GC_SANJIETOP_JINGCAI_RECORD: (world) => ({
    list: betsOn(world, 'realms').map(({ backed, won, roles }) => {
      return { roles, state: { stateName: '16强' }, win: won, jingCai: backed };
    }),
  }),
  GC_SANJIETOP_RANK_REWARD: (world) => ({
    reward: tiers(world).map(({ min, max, items }) => ({ minRank: min, maxRank: max, rewards: items })),
  }),
  GC_SANJIETOP_SCHEDULE_QUERY(world, { camp }) {
    const { places } = makeBracket(world);
    return { camp: Number(camp) || 4, state: realmsState(world), roles: places.slice(0, 12), vestIDs: 'a|b|c|d' };
  },
  GC_SANJIETOP_JINGCAI_QUERY(world) {
    const teamInfo = rivals(world).map((roleBase, side) => ({
      ...{ roleBase, pets, teamList: [{ heroList: lineUp(world, side), backup: helpers(world, side) }] },
    }));
    const isOn = phaseOf(world, 'realms', 1) > 2;
    const fight = { teamInfo, isGuess: betsOf(world).sides.realms ?? 0, yaCnt: [30, 10], vestID: 'fight' };
    return { state: realmsState(world), jingCaiData: isOn ? fight : null, leftTime: SECONDS, camp: 4 };
  },
};

const realmsState = (world: World) => {
  return {
    state: { state: 3, stateName: '16强' },
    round: Math.max(1, phaseOf(world, 'realms', 1) - 2),
    leftTime: SECONDS,
  };
};

/** 0 nobody plays, 1 guesses, then each match: 2 bets, 3 ready, 4 battle. */
const heavens: Details = {
  GC_ZHUTIANKING_MAIN_QUERY(world, { panelParam }) {
    const phase = phaseOf(world, 'heavens');
    return {
      tabIndex: Number(panelParam) || 1,
      redBits: phase === 1 ? 2 : 0,
      jingCaiState: Math.min(phase, 2),
      tab1State: phase > 1 ? 1 : 0,
    };
  },
  GC_ZHUTIANKING_MYMATCH_QUERY: (world) => ({
    ...{ state: heavensState(world), outText: '' },
    matches: ['32强', '16强', '8强'].map((paiWeiName, at) => ({
      ...{
        roles: [world.me, world.roles[5 + at]],
        isWin: at < 2 ? 1 : 0,
        paiWei: { paiWeiName, paiWei: at },
        pairsIndex: at,
      },
    })),
  }),
  GC_ZHUTIANKING_SCHEDULE(world, { queryType }) {
    const { places } = makeBracket(world);
    const type = Number(queryType) || 1;
    const zones = [1, 2, 3, 4].map((group) => ({ group, svrIndex: [group, group + 4], jiFen: 70 - 9 * group }));
    const roleBoard = world.roles.slice(1, 12).map((roleBase, at) => ({ roleBase, jiFen: 44 - 3 * at }));
    const matches = { paiWei: [1, 1, 1, 1, 2, 2, 3], pairsIndexes: [1, 2, 3, 4, 1, 2, 1] };
    const roles = type === 5 ? places.slice(0, 4) : places;
    return { state: heavensState(world), queryType: type, roles, ...matches, zoneBoard: zones, roleBoard, myZu: 1 };
  },
  GC_ZHUTIANKING_TOP: (world) => ({
    state: heavensState(world),
    info: {
      king: world.roles[1],
      groupRank: 1,
      roles: [2, 3, 4, 5].map((paiWei) => ({ roleBase: world.roles[paiWei], paiWei })),
    },
    isGet: betsOf(world).sides.thanked ?? 0,
  }),
  GC_ZHUTIANKING_JINGCAI(world) {
    const teamInfo = rivals(world).map((roleBase, side) => ({ roleBase, heroList: lineUp(world, side), pets }));
    const results = phaseOf(world, 'heavens') === 4 ? [1, 0] : [0, 0, 0];
    const fight = {
      teamInfo,
      isGuess: betsOf(world).sides.heavens ?? 0,
      yaCnt: [10, 25],
      vestID: 'fight',
      leftResult: results,
    };
    return { state: heavensState(world), jingCaiData: fight, leftTime: SECONDS };
  },
  GC_SZHUTIANKING_JINGCAI_RECORD: (world) => ({
    list: betsOn(world, 'heavens').map(({ backed, won, roles }) => {
      return { roles, paiWei: { paiWeiName: '16强' }, win: won, jingCai: backed };
    }),
  }),
  GC_ZHUTIANKING_RANK_REWARD: (world) => ({
    rewards2: tiers(world).map(({ min, max, items }) => ({ minRank: min, maxRank: max, rewards: items })),
  }),
  GC_ZHUTIANKING_SAIQIANCAI: (world) => ({
    ...{ state: heavensState(world), rewards: [10, 30, 60].map((cnt) => ({ ...world.item(4005), cnt })) },
    info: {
      ...{ myKing: null, myKingGroup: null, myLoseGroup: null },
      ...{ realKing: null, realKingGroup: null, realLoseGroup: null },
    },
  }),
  GC_ZHUTIANKING_SAIQIANCAI_VIEW: ({ roles }, { index }) => ({
    ...{ type: Number(index) || 1, myKingUuid: '', myChosenGroup: 0 },
    kingData: roles.slice(1, 17).map((role, at) => ({ role, jingCaiCnt: 90 - 5 * at })),
    groupData: [1, 2, 3, 4].map((group) => ({
      ...{ group, svrIndex: [group, group + 4], jingCaiCnt: 50 - group, roles: roles.slice(8 * group, 8 * group + 8) },
    })),
  }),
  GC_ZHUTIANKING_PAIWEI_CHECK: ({ me, roles }) => ({
    record: {
      roles: [me, roles[5]],
      isWin: 1,
      subWinLeft: [1, 2, 1],
      vestIDs: 'a|b|c',
      paiWei: { paiWeiName: '16强' },
    },
  }),
};

const heavensState = (world: World) => {
  const phase = phaseOf(world, 'heavens');
  const name = ['休赛期', '赛前'][phase] ?? '16强';
  return { state: { state: Math.min(phase, 2), stateName: name }, round: Math.max(0, phase - 1), leftTime: SECONDS };
};

export const tournamentDetails = { ...god, ...realms, ...heavens };
