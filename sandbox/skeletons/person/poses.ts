import type { Pose } from '../motion/score';
import type { Carry } from './look';
import type { Control } from './stand';

const still: Pose<Control> = {
  forward: 0,
  up: 0,
  turn: 0,
  spin: 0,
  tall: 1,
  hipForward: 0,
  hipUp: 0,
  tilt: 0,
  lean: 0,
  nod: 0,
  armN: -12,
  elbowN: 10,
  gripN: 0,
  armF: 10,
  elbowF: 8,
  gripF: 0,
  stepN: 0,
  liftN: 0,
  toeN: 0,
  stepF: 0,
  liftF: 0,
  toeF: 0,
  blink: 0,
  slash: 0,
  slashTurn: 0,
  slashSize: 1,
  cloud: 0,
};

/** At ease: a blade points to the ground behind, a long shaft stands beside, a charm is held before the chest. */
export const atEase: Record<Carry, Pose<Control>> = {
  blade: { ...still, armN: -16, elbowN: 14, gripN: -44, armF: 8, elbowF: 12, stepN: -5, stepF: 7 },
  pole: { ...still, armN: -36, elbowN: 34, gripN: 182, armF: 6, elbowF: 14, stepN: -6, stepF: 8 },
  charm: { ...still, armN: -8, elbowN: 74, gripN: 76, armF: 14, elbowF: 26, stepN: -3, stepF: 4 },
};

/** Ready to fight: low, turned to the enemy, the weapon between them. */
export const onGuard: Record<Carry, Pose<Control>> = {
  blade: {
    ...still,
    hipUp: -15,
    lean: 9,
    nod: -5,
    armN: 18,
    elbowN: 64,
    gripN: 40,
    armF: 52,
    elbowF: 46,
    stepN: -34,
    stepF: 28,
  },
  pole: {
    ...still,
    hipUp: -17,
    lean: 8,
    nod: -4,
    armN: -24,
    elbowN: 62,
    gripN: 60,
    armF: 34,
    elbowF: 40,
    stepN: -38,
    stepF: 30,
  },
  charm: {
    ...still,
    hipUp: -8,
    lean: 5,
    nod: -3,
    armN: 8,
    elbowN: 76,
    gripN: 66,
    armF: 62,
    elbowF: 26,
    stepN: -22,
    stepF: 18,
  },
};
