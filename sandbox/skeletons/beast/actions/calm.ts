import type { Beat, Pose, Sway } from '../../motion/score';
import type { Control } from '../stand';
import { type Act, blink, breath, crouched, home, late, still } from './parts';

export const idle: Act = {
  length: 2900,
  loop: true,
  from: still,
  sways: breath(1),
  beats: [
    ...blink(1500),
    { at: 1500, pose: { nod: 0 } },
    { at: 1900, pose: { nod: 7 } },
    { at: 2500, pose: { nod: 0 } },
  ],
  late,
};

export const guard: Act = { length: 1200, loop: true, from: crouched, sways: breath(1.4), late };

/** Each leg's step, and how far behind the first one it comes. */
function gait(
  length: number,
  stride: number,
  lift: number,
  order: Record<'NF' | 'NB' | 'FF' | 'FB', number>,
  extra: Sway<Control>[],
  from: Partial<Pose<Control>>,
): Act {
  const legs = Object.entries(order) as [keyof typeof order, number][];
  const raise = (leg: keyof typeof order, way: number) =>
    lift * Math.max(0, Math.cos((way - order[leg]) * Math.PI * 2));
  const beats = Array.from({ length: 17 }, (_, step): Beat<Control> => {
    const way = step / 16;
    return {
      at: way * length,
      ease: 'even',
      pose: Object.fromEntries(legs.map(([leg]) => [`lift${leg}`, raise(leg, way)])),
    };
  });
  return {
    length,
    loop: true,
    from: { ...still, ...from, ...beats[0].pose },
    beats,
    sways: [...legs.map(([leg, behind]): Sway<Control> => ({ control: `step${leg}`, size: stride, behind })), ...extra],
    late,
    wind: stride * 7,
  };
}

export const walk = gait(
  900,
  36,
  22,
  { NF: 0, FB: 0.06, FF: 0.5, NB: 0.56 },
  [
    { control: 'trunkUp', size: 4, rounds: 2 },
    { control: 'neck', size: 4, rounds: 2, behind: 0.2 },
    { control: 'tail', size: 12 },
  ],
  { trunkUp: -6 },
);

export const gallop = gait(
  520,
  78,
  44,
  { NF: 0, FF: 0.12, NB: 0.5, FB: 0.6 },
  [
    { control: 'rear', size: 8, behind: 0.1 },
    { control: 'trunkUp', size: 16, behind: 0.3 },
    { control: 'neck', size: 7, behind: 0.6 },
    { control: 'up', size: 9, behind: 0.2 },
  ],
  { up: 9, tail: -30, neck: 10 },
);

/** Up on its hind legs, proud of itself. */
export const show: Act = {
  length: 1500,
  from: still,
  late,
  beats: [
    { at: 260, pose: { trunkUp: -24, neck: 14, tail: 16 } },
    {
      at: 560,
      ease: 'over',
      pose: {
        rear: 34,
        trunkUp: 26,
        trunkForward: -20,
        neck: -16,
        nod: -10,
        jaw: 30,
        stepNF: 26,
        liftNF: 96,
        stepFF: 44,
        liftFF: 124,
        tail: 36,
      },
    },
    { at: 900, pose: { liftNF: 116, liftFF: 100, jaw: 34 } },
    { at: 1120, ease: 'slow', pose: { rear: -4, trunkUp: -20, liftNF: 0, liftFF: 0, stepNF: 8, stepFF: 12, jaw: -6 } },
    home(1500, still),
  ],
};

/** Bounces with its tail going: a dog that is glad. */
export const play: Act = {
  length: 1200,
  from: still,
  late,
  sways: [{ control: 'tail', size: 22, rounds: 5 }],
  beats: [
    { at: 260, pose: { trunkUp: -20, rear: -14, neck: -10, jaw: 10, stepNF: 26, stepFF: 34 } },
    { at: 430, ease: 'fast', pose: { up: 44, trunkUp: 2, rear: 6, liftNF: 16, liftFF: 22 } },
    { at: 590, ease: 'slow', pose: { up: 0, trunkUp: -18, rear: -10, liftNF: 0, liftFF: 0 } },
    { at: 760, ease: 'fast', pose: { up: 38, trunkUp: 2, rear: 8, liftNF: 16, liftFF: 22 } },
    { at: 920, ease: 'slow', pose: { up: 0, trunkUp: -16, liftNF: 0, liftFF: 0 } },
    home(1200, still),
  ],
};

/** Nose to the ground. */
export const sniff: Act = {
  length: 1500,
  loop: true,
  from: { ...still, trunkUp: -24, rear: -9, neck: 48, nod: -18, stepNF: 14, stepFF: 26 },
  sways: [
    { control: 'nod', size: 7, rounds: 3 },
    { control: 'neck', size: 4 },
    { control: 'tail', size: 14, rounds: 2 },
  ],
  late,
};
