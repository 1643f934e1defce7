import type { World } from './World';

const DAY = 86_400;

const SIGN_UP = 1;
const ROUNDS = 5;
/** The notice before the last round. */
const NOTICE = 5;

/** The hall of the war for Sumeru: `phase sumeru 0` to 4 moves it through its stages, 5 shows who is in the last round. */
export const sumeruDetails = {
  GC_XMWAR_HALL_QUERY(world: World) {
    const phase = world.phases.sumeru ?? SIGN_UP;
    const isLast = phase === NOTICE;
    const state = isLast ? SIGN_UP : phase;
    const group = { union: world.clans.slice(0, 3), signCnt: [28, 25, 30], rank: [1, 2, 3] };
    return {
      state: { state, curRound: isLast ? ROUNDS : 2, maxRound: ROUNDS, leftTime: 2 * DAY },
      signInfo: { isSign: 0, isGetReward: 0, rewards: [{}, {}, {}], curCnt: 28, needCnt: 20, post: 1, showTeam: 1 },
      ...{
        showInfo: isLast ? { union: world.clans[0], rank: 2, zhanJi: 12_800 } : null,
        buzhenInfo: state === 2 ? group : null,
        fightInfo: state > 2 ? group : null,
      },
    };
  },
};
