import type { World } from './World';

const DAY = 86_400;

/** The hall of the war for Sumeru: `phase sumeru 0` to 4 moves it through its stages. */
export const sumeruDetails = {
  GC_XMWAR_HALL_QUERY(world: World) {
    const state = world.phases.sumeru ?? 1;
    const group = { union: world.clans.slice(0, 3), signCnt: [28, 25, 30], rank: [1, 2, 3] };
    return {
      state: { state, curRound: 2, maxRound: 5, leftTime: 2 * DAY },
      signInfo: { isSign: 0, isGetReward: 0, rewards: [{}, {}, {}], curCnt: 28, needCnt: 20, post: 1, showTeam: 1 },
      ...{ showInfo: null, buzhenInfo: state === 2 ? group : null, fightInfo: state > 2 ? group : null },
    };
  },
};
