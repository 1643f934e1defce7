import type { ReadyHero } from '../../../net/wire/records';
import { byStrength } from '../lineUp/lineUpRules';
import type { Team } from '../lineUp/Team';

/** The player's own figure. */
const LEADER = 1;

const isInjured = ({ heroSimple }: ReadyHero) => heroSimple.hp <= 0;
const isLeader = ({ heroSimple }: ReadyHero) => heroSimple.id === LEADER;

/** The player himself, heroes that the fight lends, and the strongest first; who is injured comes last. */
export const byWorth = (one: ReadyHero, other: ReadyHero) =>
  Number(isInjured(one)) - Number(isInjured(other)) ||
  Number(isLeader(other)) - Number(isLeader(one)) ||
  other.heroType - one.heroType ||
  byStrength(one, other);

/** All teams as the server is told of them. */
export function positionsOf(teams: readonly Team[]) {
  const entry = ({ heroType, heroSimple, x, y }: ReadyHero) =>
    `${heroType},${heroSimple.heroUuid},${Math.round(x)},${Math.round(y)}|`;
  return teams.map(({ heroes }) => `${heroes.map(entry).join('')}@`).join('');
}

const guided = { steps: [505, 506], id: 1002, x: 250, y: 1250 };
const sent = { steps: [704, 705], index: 2, x: 280, y: 1160 };

/** Where a step of the tutorial wants a hero to stand. */
export function guidePlace({ heroSimple }: ReadyHero, step = 0) {
  const { steps, id, x, y } = guided;
  return steps.includes(step) && heroSimple.id === id ? { x, y } : undefined;
}

/** The hero whom a step of the tutorial places by itself, and where. */
export function placedByGuide(shown: readonly ReadyHero[], step = 0) {
  const { steps, index, x, y } = sent;
  return steps.includes(step) && shown[index] ? { hero: shown[index], x, y } : undefined;
}
