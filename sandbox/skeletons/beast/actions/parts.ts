import type { Beat, Pose, Score, Sway } from '../../motion/score';
import type { Control } from '../stand';

export type Act = Score<Control>;

export const still: Pose<Control> = {
  forward: 0,
  up: 0,
  turn: 0,
  tall: 1,
  trunkForward: 0,
  trunkUp: 0,
  rear: 0,
  neck: 0,
  nod: 0,
  jaw: -13,
  tail: 0,
  stepNF: 0,
  stepNB: 0,
  stepFF: 0,
  stepFB: 0,
  liftNF: 0,
  liftNB: 0,
  liftFF: 0,
  liftFB: 0,
  blink: 0,
  slash: 0,
  slashTurn: 0,
  slashSize: 1,
};

/** Low at the shoulders, ready to leap. */
export const crouched: Pose<Control> = {
  ...still,
  trunkUp: -18,
  rear: -6,
  neck: 8,
  nod: -6,
  jaw: 0,
  stepNF: 12,
  stepFF: 20,
  stepNB: -14,
  stepFB: -6,
  tail: 12,
};

export const late = { neck: 40, nod: 80, jaw: 30, tail: 60 };

export const home = (at: number, from: Act['from']): Beat<Control> => ({ at, pose: from });

export function breath(size: number, rounds = 1): Sway<Control>[] {
  return [
    { control: 'trunkUp', size: 2.6 * size, rounds },
    { control: 'neck', size: 2.2 * size, rounds, behind: 0.12 },
    { control: 'nod', size: 2.4 * size, rounds, behind: 0.25 },
    { control: 'tail', size: 13 * size, rounds, behind: 0.2 },
  ];
}

export const blink = (at: number): Beat<Control>[] => [
  { at: at - 1, pose: { blink: 0 } },
  { at, pose: { blink: 1 } },
  { at: at + 120, pose: { blink: 1 } },
  { at: at + 121, pose: { blink: 0 } },
];

export function trail(at: number, size = 1): Beat<Control>[] {
  return [
    { at: at - 50, pose: { slash: 0, slashTurn: -40, slashSize: size * 0.8 } },
    { at, ease: 'fast', pose: { slash: 1, slashTurn: 14, slashSize: size } },
    { at: at + 150, ease: 'fast', pose: { slash: 0, slashTurn: 36, slashSize: size * 1.1 } },
  ];
}
