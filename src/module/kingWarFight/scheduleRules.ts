import type { Players, Standing } from '../comp/contest/bracketRules';

/** The last eight; 1 to 8 are the groups of the first three stages. */
export const FINAL = 9;

/** Where each round of a bracket begins, and where it ends. */
const levels = [
  [0, 8],
  [8, 12],
  [12, 14],
  [14, 15],
] as const;

const levelOf = (place: number) => levels.findIndex(([, end]) => place < end);

/** Winners come in the order in which they have won: whoever isn't among those of the next round is out. */
export function standingIn(players: Players, place: number): Standing {
  const player = players[place];
  const level = levelOf(place);
  if (!player) return 'empty';
  const next = levels[level + 1] ? players.slice(...levels[level + 1]).filter((other) => other) : [];
  if (!next.length) return 'ahead';
  return next.some((winner) => winner?.uuid === player.uuid) ? 'through' : 'out';
}

/** The stage in which the fight was whose winner holds a place. */
export const stageOf = (group: number, place: number) => levelOf(place) + (group === FINAL ? 3 : 0);

export const letterOf = (group: number) => 'ABCDEFGH'[group - 1] ?? '';

/** The next group or the one before; the last is followed by the first. */
export const groupBeside = (group: number, by: number) => ((group - 1 + by + 8) % 8) + 1;
