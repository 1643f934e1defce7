import type { Hero } from './heroes';
import { fightersOf } from './lineUps';
import type { Role } from './people';
import type { World } from './World';

const SIZE = 70;
const BEST = 2480;
/** So many points lie between two of them. */
const STEP = 24;
const LINE_UP = 6;
/** Points that the player begins with. */
const START = 1520;

/** Somebody who fights in arenas. */
export interface Contender {
  role: Role;
  heroes: Hero[];
  points: number;
}

const gained = new WeakMap<World, number>();

/** What a fight has brought the player, or cost him. */
export const addPoints = (world: World, points: number) => gained.set(world, (gained.get(world) ?? 0) + points);

/** Heroes that belong to a place in a roster: everybody has others. */
export function lineUpOf({ heroes }: World, place: number): Hero[] {
  return Array.from({ length: LINE_UP }, (_, index) => heroes[(place * 5 + index * 3) % heroes.length]);
}

/**
 * Everybody who fights in arenas, teams, boards and brackets, the best first: 70 players, the own one among them in the
 * place that his points give him.
 */
export function rosterOf(world: World): Contender[] {
  const [me, ...others] = world.roles.slice(0, SIZE);
  const rivals = others.map((role, index) => ({ role, heroes: lineUpOf(world, index), points: BEST - STEP * index }));
  const own = { role: me, heroes: fightersOf(world, 9), points: START + (gained.get(world) ?? 0) };
  return [...rivals, own].sort((one, other) => other.points - one.points);
}

/** Who is found for the player where the contest chooses his opponent, by kind of fight. */
export const foundFor = ({ roles }: World, combatType: number) => roles[combatType === 15 ? 6 : 7];

/** The player's own rank among them. */
export const rankOf = (world: World) => rosterOf(world).findIndex(({ role }) => role === world.me) + 1;

/** Items that the sandbox fills in. */
const emptyItems = (count: number) => Array.from({ length: count }, () => ({}));

/** Ranks from one to another. */
const bounds = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
  [51, 200],
  [201, 1000],
];

/** What the ranks of an arena get; the names of the bounds differ. */
export const tiers = (low: string, high: string) =>
  bounds.map(([from, to], index) => ({ [low]: from, [high]: to, items: emptyItems(index < 3 ? 5 : 3) }));
