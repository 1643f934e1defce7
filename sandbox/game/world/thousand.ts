import type { Hero } from './heroes';
import { perWorld } from './perWorld';
import type { World } from './World';

/** So many groups are kept. */
export const KEPT = 4;
const SIZE = 10;

interface Thousand {
  groups: Hero[][];
  left: number;
  /** The group that the player has taken for good; 0 for none. */
  claimed: number;
}

export const thousandOf = perWorld(
  (world): Thousand => ({ groups: [1, 2, 3].map(() => drawGroup(world)), left: 12, claimed: 0 }),
);

/** The best comes first. */
export function drawGroup({ heroes }: World) {
  const group = Array.from({ length: SIZE }, () => heroes[Math.floor(Math.random() * heroes.length)]);
  return group.sort((one, other) => (other.color ?? 0) - (one.color ?? 0));
}

export const thousandDetails = {
  GC_THOUSAND_DRAW_QUERY(world: World) {
    const { groups, left, claimed } = thousandOf(world);
    const summonsOrResets = left ? 1 : 2;
    return {
      ...{ thousandDraw: groups.map(([hero], index) => ({ id: index + 1, hero })), count: left, getID: claimed },
      ...{ leftTime: 3600, nextRoundLeftTime: 0, curRound: 2, totalRound: 3, btnStatus: claimed ? 0 : summonsOrResets },
      ...{ helpMiscID: 1, taskDot: Number(world.isDue('GC_THOUSAND_DRAW_TASK_QUERY')) },
    };
  },
};
