import type { World } from './World';
import { warClans, xumiOf } from './xumi';

const DAY = 86_400;

const [SIGN_UP, DEPLOYMENT, , SETTLEMENT] = [1, 2, 3, 4];
const ROUNDS = 5;
/** The notice before the last round. */
const NOTICE = 5;

export const signUpRewards = (world: World) => [101, 102, 501].map((id) => ({ ...world.item(id)!, cnt: 50 }));

/** The hall of the war for Sumeru: `phase sumeru 0` to 4 moves it through its stages, 5 shows who is in the last round. */
export const sumeruDetails = {
  GC_XMWAR_HALL_QUERY(world: World) {
    const phase = world.phases.sumeru ?? SIGN_UP;
    const isLast = phase === NOTICE;
    const state = isLast ? SIGN_UP : phase;
    const group = { union: warClans(world), signCnt: [28, 25, 30], rank: [1, 2, 3] };
    const { hasSigned: isSign, hasReward: isGetReward } = xumiOf(world);
    return {
      state: { state, curRound: isLast ? ROUNDS : 2, maxRound: ROUNDS, leftTime: 2 * DAY },
      signInfo: { isSign, isGetReward, rewards: signUpRewards(world), curCnt: 28, needCnt: 20, post: 1, showTeam: 1 },
      ...{
        showInfo: isLast ? { union: warClans(world)[0], rank: 2, zhanJi: 12_800 } : null,
        buzhenInfo: state === 2 ? group : null,
        fightInfo: state > 2 ? group : null,
      },
    };
  },
  GC_XMWAR_HALL_REWARD_QUERY: (world: World, { index, check }: { index?: unknown; check?: unknown }) => ({
    ...{ check: Number(check ?? 0), curRound: 2, maxRound: ROUNDS, index: Number(index ?? 1) },
    rewards: [1, 2, 3, 4, 11].map((minRank, row) => ({
      ...{ minRank, maxRank: [1, 2, 3, 10, 30][row] },
      rewards: [101, 102, 501, 202].map((id) => ({ ...world.item(id), cnt: 100 * (8 - row - Number(index ?? 1)) })),
    })),
  }),
  GC_XMWAR_JINGCAI_QUERY(world: World) {
    const state = world.phases.sumeru ?? DEPLOYMENT;
    const rightIndex = state === SETTLEMENT ? 1 : 0;
    const cnt = [120, 86, 64];
    const { guesses } = xumiOf(world);
    return {
      state: { state, curRound: 2, maxRound: ROUNDS, leftTime: 2 * DAY },
      signInfo: { union: warClans(world), signCnt: [28, 25, 30], rank: [] },
      jingCais: ['本轮积分最高的门派是？', '最先占领金矿的门派是？', '占领城池最多的门派是？'].map((desc, index) => ({
        ...{ jingCaiType: index + 1, desc, selectIndex: guesses[index], rightIndex, rewards: [{}] },
        cnt: cnt.map((likes, clan) => likes + Number(guesses[index] === clan + 1)),
      })),
    };
  },
  GC_XMWAR_HALL_CHECK_MEMBER: (world: World) => ({
    list: world.roles.slice(0, 12).map((roleBase, index) => ({
      ...{ roleBase, post: index ? (index < 3 ? 2 : 3) : 1, curCnt: index % 4, maxCnt: 3 },
    })),
  }),
};
