import type { Player } from '../Player';
import type { Stack } from './items';
import { perWorld } from './perWorld';
import type { World } from './World';

// Whatever can be had once has a name, such as "tower 30".

export const [OPEN, READY, CLAIMED] = [0, 1, 2];

/** What the player has claimed or unlocked, by name. */
export const hadBy = perWorld((): Set<string> => new Set());

interface Gift {
  name: string;
  isReached: boolean;
  items: Stack[];
}
/** Those that he has been shown. */
const shown = perWorld((): Map<string, Gift> => new Map());

const kinds: [id: number, cnt: number][] = [
  [102, 20],
  [101, 20_000],
  [501, 1],
  [202, 5_000],
  [122, 5],
  [203, 20],
];

export const stateOf = (world: World, name: string, isReached: boolean) =>
  hadBy(world).has(name) ? CLAIMED : isReached ? READY : OPEN;

/** So many things of any kind, the same ones for a name each time. */
function someFor(name: string, count: number) {
  const first = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  return Array.from({ length: count }, (_, place) => {
    const [id, cnt] = kinds[(first + place) % kinds.length];
    return { id, cnt };
  });
}

/** How it stands with a gift, and what it holds: given things, or so many of any kind. */
export function gift(world: World, name: string, isReached: boolean, holds: number | Stack[] = 1) {
  const items = typeof holds === 'number' ? someFor(name, holds) : holds;
  shown(world).set(name, { name, isReached, items });
  return { items, state: stateOf(world, name, isReached) };
}

export const contentOf = (world: World, name: string) => shown(world).get(name)?.items ?? [];

/** The gifts of that name, and those whose names begin with it. */
const named = (world: World, name: string) =>
  [...shown(world).values()].filter((one) => `${one.name} `.startsWith(`${name} `));
const readyOf = (world: World, name: string) =>
  named(world, name).filter((one) => stateOf(world, one.name, one.isReached) === READY);

/** 1 if one of them can be claimed, for dots. Nobody knows of those that haven't been shown yet. */
export const waits = (world: World, name: string) =>
  Number(!named(world, name).length || readyOf(world, name).length > 0);

/** What he was shown under that name and can have now: he has had it then. */
export function take(world: World, name: string) {
  const due = readyOf(world, name);
  for (const one of due) hadBy(world).add(one.name);
  return due.flatMap(({ items }) => items);
}

/** The same, for the player. Says so if there is nothing. */
export function claim(player: Player, name: string) {
  const items = take(player.world, name);
  if (items.length) player.win(items);
  else player.say('暂无可领取的奖励');
  return items.length > 0;
}
