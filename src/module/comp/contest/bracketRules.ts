import type { RoleBase } from '../../../net/wire/records';

/** Whoever holds each place; nobody yet where it is empty. */
export type Players = readonly (RoleBase | null | undefined)[];

/** For each place but the last the one that its winner goes on to. */
export type Tree = readonly number[];

/** Eight players; neighbours meet, and so do their winners. */
export const eight: Tree = [8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13, 13, 14, 14];

/** How it stands with a place: nobody holds it, his match is to come, he has won it, or he is out. */
export type Standing = 'empty' | 'ahead' | 'through' | 'out';

export function standingOf(players: Players, tree: Tree, place: number): Standing {
  const player = players[place];
  const winner = players[tree[place]];
  if (!player) return 'empty';
  if (!winner) return 'ahead';
  return winner.uuid === player.uuid ? 'through' : 'out';
}

export interface Spot {
  /** From 0 at the left to 1 at the right. */
  x: number;
  /** From 0 at the top to 1 at the bottom; the last winner stands in the middle. */
  y: number;
}

/** Where the places lie: the first ones above and below, and each winner between those who have met. */
export function spotsOf(tree: Tree): Spot[] {
  const champion = tree.length;
  const before = (place: number) => [...tree.keys()].filter((other) => tree[other] === place);
  const depthOf = (place: number): number => 1 + Math.max(-1, ...before(place).map(depthOf));
  const depth = depthOf(champion);
  const spots: Spot[] = [];
  spots[champion] = { x: 0.5, y: 0.5 };

  /** Spreads a branch over a part of the width, and gives the row of its winner. */
  const spread = (place: number, from: number, to: number, side: number, level: number) => {
    const rivals = before(place);
    spots[place] = { x: (from + to) / 2, y: 0.5 + (side * level) / (2 * depth) };
    const width = (to - from) / rivals.length;
    for (const [at, rival] of rivals.entries()) {
      spread(rival, from + at * width, from + (at + 1) * width, side, level + 1);
    }
  };
  for (const [at, finalist] of before(champion).entries()) spread(finalist, 0, 1, at ? 1 : -1, 1);
  return spots;
}

/** Players as lists on the wire hold them: a place without anybody has somebody without a name there. */
export const held = (roles: readonly RoleBase[]): Players => roles.map((role) => (role.uuid ? role : undefined));
