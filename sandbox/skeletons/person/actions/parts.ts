import type { Beat, Score, Sway } from '../../motion/score';
import type { Control } from '../stand';

export type Act = Score<Control>;

export const late = { lean: 30, nod: 70, elbowN: 40, elbowF: 50, gripN: 60 };

/** Breath lifts the chest, the head and arms answer a little behind it. */
export function breath(size = 1, rounds = 1): Sway<Control>[] {
  return [
    { control: 'hipUp', size: 2.4 * size, rounds },
    { control: 'lean', size: 1.3 * size, rounds, behind: 0.1 },
    { control: 'nod', size: 1.5 * size, rounds, behind: 0.22 },
    { control: 'armN', size: 2.6 * size, rounds, behind: 0.15 },
    { control: 'elbowN', size: 2 * size, rounds, behind: 0.28 },
    { control: 'armF', size: 2.6 * size, rounds, behind: 0.2 },
  ];
}

export const blink = (at: number): Beat<Control>[] => [
  { at: at - 1, pose: { blink: 0 } },
  { at, pose: { blink: 1 } },
  { at: at + 110, pose: { blink: 1 } },
  { at: at + 111, pose: { blink: 0 } },
];

/** The trail of a blow that lands at a time: it flares up, runs on and fades. */
export function trail(at: number, size = 1, strength = 1, from = -50): Beat<Control>[] {
  return [
    { at: at - 50, pose: { slash: 0, slashTurn: from, slashSize: size * 0.82 } },
    { at, pose: { slash: strength, slashTurn: 14, slashSize: size }, ease: 'fast' },
    { at: at + 150, pose: { slash: 0, slashTurn: 40, slashSize: size * 1.1 }, ease: 'fast' },
  ];
}

/** Back to the pose that the action came from. */
export function home(at: number, from: Act['from'], ease: Beat<Control>['ease'] = 'smooth'): Beat<Control> {
  return { at, pose: from, ease };
}
