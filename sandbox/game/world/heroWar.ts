import type { Given } from '../../../protocol/codec';
import type { ReadyHero } from '../../../src/net/wire/records';
import { gift, READY } from './gifts';
import { perWorld } from './perWorld';
import type { World } from './World';

const MOST_WINS = 12;
const MOST_LOSSES = 3;
const [GOING, WON, LOST] = [0, 2, 3];

interface Run {
  wins: number;
  losses: number;
  isQuick: number;
  team: Given<ReadyHero>[];
  /** The fight that was begun last. */
  last?: string;
}
/** How the player stands in the contest of the dragons. */
export const streakRun = perWorld((): Run => ({ wins: 0, losses: 0, isQuick: 0, team: [] }));

/** The result of a fight as its end tells it. */
export function streakOf(world: World, isWon: boolean) {
  const { wins, losses } = streakRun(world);
  return isWon ? `${wins}|${MOST_WINS}` : String(losses);
}

const offers = (world: World) =>
  world.heroes.slice(0, 18).map((hero, index) => ({ hero, zizhi: 6 + ((7 * index) % 12), realHeroID: hero.id }));

/** "2,id,x,y|...@" */
export function setTeam(world: World, positions: string) {
  const entries = positions.replace('@', '').split('|').filter(Boolean);
  streakRun(world).team = entries.flatMap((entry) => {
    const [heroType, id, x, y] = entry.split(',').map(Number);
    const heroSimple = world.heroes.find((hero) => hero.id === id);
    return heroSimple ? [{ heroSimple, heroType, x: Math.round(x), y, width: 100, height: 160, isSelect: 1 }] : [];
  });
}

const chests = (world: World) =>
  [1, 3, 5, 8, 12].map((needCnt) => {
    return { id: needCnt, needCnt, ...gift(world, `dragons ${needCnt}`, needCnt <= streakRun(world).wins, 3) };
  });

export const heroWarDetails = {
  GC_HEROWAR_WINS_QUERY(world: World) {
    const { wins, losses, isQuick } = streakRun(world);
    const state = losses >= MOST_LOSSES ? LOST : wins >= MOST_WINS ? WON : GOING;
    return {
      role: world.me,
      winCnt: wins,
      losCnt: losses,
      state,
      reviveCost: 50,
      reviveCntLeft: 2,
      isQuick,
      quickTip: '',
    };
  },
  GC_HEROWAR_BUZHEN: (world: World) => ({ heroes: streakRun(world).team }),
  GC_HEROWAR_REDS: (world: World) => ({ flag: Number(chests(world).some(({ state }) => state === READY)) }),
  GC_HEROWAR_CHOOSE_HERO_QUERY: (world: World) => ({ list: offers(world), totalZizhi: 60 }),
  GC_HEROWAR_BOX_QUERY: (world: World) => ({ leftTime: 9 * 3600, list: chests(world) }),
};
