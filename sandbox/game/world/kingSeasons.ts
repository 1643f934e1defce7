import { makeBracket } from './contests';
import { foundFor } from './roster';
import { betsOf, betsOn, type Details, GAIN, lineUp, phaseOf, rivals, SECONDS, tiers } from './tournaments';
import type { World } from './World';

// The season of kings, and the tournament of the best of them

const division = (lv: number, score: number) => {
  return { lv, lvIcon: lv, lvName: ['青铜', '白银', '黄金'][lv - 1], score, maxScore: 1200, jie: 2, maxJie: 4 };
};

/** Both tabs show the same goals. */
const goalReds = (world: World) => (world.isDue('GC_KINGBATTLE_REWARD_LIST') ? 3 : 0);

/** 0 the arenas to choose from, 1 the season. */
const season: Details = {
  GC_KINGBATTLE_SELECT_QUERY: () => ({
    ...{ lefttime: 200_000, state: 1 },
    list: ['玄武', '朱雀', '青龙'].map((name, at) => ({
      groupID: at + 1,
      name,
      heroCnt: 6 + 30 * at,
      heroStar: 5 + at,
    })),
  }),
  GC_KINGBATTLE_QUERY: (world) => ({
    info: {
      ...{ state: 1, leftTime: SECONDS * 100, rank: 36, groupName: '玄武', groupID: 1 },
      redflag: world.isDue('GC_KINGBATTLE_REWARD_LIST') ? 2 : 0,
      ...{ lvIcon: 3, lvName: '黄金', lvNameNext: '铂金', score: 860, maxScore: 1200, jie: 2, maxJie: 4 },
      ...{ upgradeResults: [], tiliCnt: 3, tiliLeftBuyCnt: 5, tiliCost: 50 },
      topList: world.roles.slice(1, 12).map((roleBase) => ({ roleBase, lvName: '至尊王者' })),
    },
  }),
  GC_KINGBATTLE_MATCH: (world) => ({
    roles: [world.me, foundFor(world, 15)].map((role, side) => ({ role, lvName: '黄金', score: 860 + 15 * side })),
  }),
  GC_KINGBATTLE_FIGHT_FINISH: () => ({ oldData: division(2, 1180), newData: division(3, 1200) }),
  GC_KINGBATTLE_REWARD_QUERY: (world) => ({ redFlag: goalReds(world) }),
  GC_KINGBATTLE_REWARD_RANK: (world) => ({
    ...{ score: 860, lvName: '黄金', rank: 3, redFlag: goalReds(world) },
    list2: tiers(world).map(({ min, max, items }) => ({ minRank: min, maxRank: max, items })),
  }),
  GC_KINGBATTLE_LOGS: ({ me, roles }) => ({
    list: roles.slice(3, 9).map((defRoleBase, at) => ({
      ...{ atkRoleBase: me, defRoleBase, time: 900 * (at + 1) ** 2, isWin: at % 3 ? 1 : 2, videoUuid: `k${at}` },
      ...{ scoreChangeLeft: at % 3 ? 24 : -18, scoreChangeRight: at % 3 ? -24 : 18 },
    })),
  }),
};

/** The stages one after the other, each with two phases: 0 is before the first, 1 and 2 are those of the last 64, 13 is the end. */
const peakState = (world: World) => {
  const phase = phaseOf(world, 'peak', 1);
  return { state: Math.ceil(phase / 2), leftTime: SECONDS, round: phase % 13 ? 2 - (phase % 2) : 0 };
};
const peakSides = (world: World, roles: World['roles']) =>
  roles.map((roleBase, side) => ({ roleBase, teamList: [0, 1, 2].map(() => ({ heroList: lineUp(world, side) })) }));

const peak: Details = {
  GC_KINGWAR_GOD_DOOR_QUERY(world) {
    const { state, leftTime } = peakState(world);
    const names = {
      stateName: ['等待开启', '64强', '32强', '16强', '8强', '4强', '决赛', '已结束'][state],
      stateDesc: '每日二十点开战',
    };
    return { state: { state, ...names, stateLeftTS: leftTime }, isMingRen: 1 };
  },
  GC_KINGWAR_SAICHENG_QUERY: () => ({
    ...{
      day: 1,
      list: ['64强', '32强', '16强', '8强', '4强', '决赛'].map((desc1) => ({
        desc1,
        desc2: '20:00布阵竞猜，21:00开战',
      })),
    },
  }),
  GC_KINGWAR_GOD_MYMATCH_QUERY: (world) => ({
    ...{
      ...peakState(world),
      teamInfo: peakSides(world, phaseOf(world, 'peak', 1) ? [world.me, world.roles[6]] : []),
      in32: 1,
      end32: 0,
      isWin: 1,
    },
  }),
  GC_KINGWAR_ZHUWEI_QUERY: (world) => ({
    ...{ isFirst: 1, isLast: 1, zhuWeiMax: 100, isZhuwei: betsOf(world).cheered },
    list: world.roles
      .slice(1, 6)
      .map((role, at) => ({ role, rank: 2 + 3 * at, cnt: 60 - 9 * at, totalCnt: 400 - 50 * at })),
  }),
  GC_KINGWAR_ZHUWEI_DO_QUERY: (world) => ({
    list: [10, 50, 200].map((cnt) => ({ ...world.item(102), cnt })),
    add: [1, 6, 25],
  }),
  GC_KINGWAR_GOD_JINGCAI: (world) => ({
    ...{ ...peakState(world), teamInfo: peakSides(world, rivals(world)), pei: [185, 210] },
    ...{ isGuess: betsOf(world).sides.peak ?? 0, jingCaiBi: { ...world.item(4005), cnt: 800 } },
  }),
  GC_KINGWAR_GOD_BOARD_QUERY: ({ me, roles }) => ({
    list: roles.slice(1, 21).map((roleBase, at) => ({ rank: at + 1, roleBase })),
    myData: { rank: 36, roleBase: me },
  }),
  GC_KINGWAR_GOD_ADVISE({ roles }) {
    const now = Math.floor(Date.now() / 1000);
    return { top3: roles.slice(1, 4), startTS: now - 6 * 86_400, endTS: now, adNet: null };
  },
  GC_KINGWAR_GOD_RANK_REWARD: (world) => ({
    list: tiers(world).map(({ min, max, items }) => ({ minRank: min, maxRank: max, rewards: items })),
  }),
  GC_KINGWAR_GOD_JINGCAI_RECORD: (world) => ({
    list: betsOn(world, 'peak').map(({ backed, won, stake, roles }) => {
      const [gain, loss] = backed === won ? [Math.floor(GAIN * stake), 0] : [0, won && stake];
      return { roles, state: 2, win: won, jingCai: backed, yaCnt: stake, yaWinCnt: gain, yaLosCnt: loss };
    }),
  }),
  GC_KINGWAR_GOD_JINGCAI_CHECK: () => ({ pei: [180, 216] }),
  GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(world, { fenzuID }) {
    const roles = makeBracket(world).places.slice(0, Number(fenzuID) === 9 ? 8 : 15);
    return { ...peakState(world), roles, group: Number(fenzuID), myGroup: 2 };
  },
  GC_KINGWAR_MINGREN_LOGIC: ({ roles }) => ({
    ...{ giftList: [1], liHuaRank: 1, liHuaRankRed: 1, isShowOld: 1 },
    benfuList: roles
      .slice(1, 6)
      .map((roleBase, at) => ({ rank: at + 1, roleBase, mobaiCnt: 900 - 80 * at, isMobai: 0 })),
    descList: ['云中君膜拜了冠军', '听雨燃放了礼花'].map((desc) => ({ desc })),
  }),
};

export const kingDetails = { ...season, ...peak };
