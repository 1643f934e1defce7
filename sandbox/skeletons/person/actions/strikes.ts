/*
 * Builds the timed scores for attacks, from a plain cut to a leap and a call to the heavens. A
 * score starts from the guard pose that fits how the weapon is carried, runs through beats of
 * poses, and ends with that same pose at a time equal to its `length`, so the figure comes back to
 * where it began. Most scores also mix in the beats of `trail`, which set slash controls that the
 * body's own beats leave alone. The functions share no state; they only return data.
 */
import type { Style } from '../look';
import { onGuard } from '../poses';
import { type Act, home, late, trail } from './parts';

/** Draws back, cuts through and swings out: the hips lead, the weapon comes last. */
export function cut(style: Style): Act {
  // One pose serves both as the start and as the target of the closing `home(720, from)`. When the
  // length changes, the time given to `home` has to change with it, or the return to guard ends
  // too early or too late.
  const from = onGuard[style.carry];
  // The shared delays are spread first, so the values after them win: lean drops from 30 to 20,
  // gripN from 60 to 50, armN gains 20, while nod, elbowN and elbowF keep theirs. `trail(315)`
  // adds beats at 265, 315 and 465, so the list is not in order of time: 265 follows 430.
  return {
    length: 720,
    from,
    late: { ...late, lean: 20, armN: 20, gripN: 50 },
    beats: [
      {
        at: 190,
        pose: {
          hipForward: -24,
          hipUp: -22,
          lean: -16,
          nod: 10,
          armN: 204,
          elbowN: 48,
          gripN: 60,
          armF: 74,
          elbowF: 10,
          stepF: 8,
        },
      },
      { at: 250, ease: 'slow', pose: { hipForward: 4 } },
      {
        at: 320,
        ease: 'fast',
        pose: {
          hipForward: 52,
          hipUp: -30,
          lean: 27,
          nod: -14,
          armN: 52,
          elbowN: 6,
          gripN: 22,
          armF: -34,
          elbowF: 40,
          stepF: 66,
          liftF: 0,
        },
      },
      { at: 430, ease: 'fast', pose: { armN: 20, gripN: 8, lean: 31 } },
      ...trail(315),
      home(720, from),
    ],
  };
}

/** The point goes straight at the enemy, twice as far as a cut reaches. */
export function thrust(style: Style): Act {
  const from = onGuard[style.carry];
  // The arm goes from folded (elbowN 108) at 200 to almost straight (elbowN 4) at 300, and the
  // trail peaks at that same 300. Its arguments make it small, fainter and less turned: sizes
  // 0.492, 0.6 and 0.66, strength 0.7, and a first turn of 0 instead of -50.
  return {
    length: 700,
    from,
    late,
    beats: [
      {
        at: 200,
        pose: { hipForward: -30, hipUp: -20, lean: -8, armN: -62, elbowN: 108, gripN: 44, armF: 84, elbowF: 4, nod: 6 },
      },
      {
        at: 300,
        ease: 'fast',
        pose: {
          hipForward: 62,
          hipUp: -36,
          lean: 22,
          nod: -12,
          armN: 74,
          elbowN: 4,
          gripN: 10,
          armF: -50,
          elbowF: 10,
          stepF: 74,
          stepN: -40,
        },
      },
      { at: 430, pose: { hipForward: 66, armN: 78 } },
      ...trail(300, 0.6, 0.7, 0),
      home(700, from),
    ],
  };
}

/** A charm is raised, gathers light and is flung forward. */
export function cast(style: Style): Act {
  const from = onGuard[style.carry];
  // The raised arm (armN 150) comes down to 84 while both elbows open to 4, which makes the fling
  // at 350. `trail(360, 0.8, 0.6)` runs from 310 to 510 and peaks 10 after that pose, so the flare
  // follows the hand.
  return {
    length: 760,
    from,
    late,
    beats: [
      {
        at: 230,
        pose: { hipUp: -2, hipForward: -12, lean: -12, nod: 8, armN: 150, elbowN: 40, gripN: 40, armF: 40, elbowF: 70 },
      },
      {
        at: 350,
        ease: 'fast',
        pose: {
          hipForward: 26,
          hipUp: -16,
          lean: 17,
          nod: -8,
          armN: 84,
          elbowN: 4,
          gripN: 70,
          armF: 96,
          elbowF: 4,
          stepF: 38,
        },
      },
      { at: 500, pose: { armN: 92, lean: 14 } },
      ...trail(360, 0.8, 0.6),
      home(760, from),
    ],
  };
}

/** Up in a somersault and down on the enemy. */
export function leapCut(style: Style): Act {
  const from = onGuard[style.carry];
  // `up` climbs to 150 and is back at 0 by 630, together with both lifts, and the trail peaks just
  // after that at 640. Spin reaches a full 360 at 560 and is named again at 760. The last beat
  // takes time and ease from `home` but puts spin 360 over the guard pose, so the end keeps the
  // finished turn and does not leave spin to that pose.
  return {
    length: 1050,
    from,
    late,
    beats: [
      { at: 160, pose: { hipUp: -44, lean: 22, armN: -40, armF: -50, tall: 0.95 } },
      {
        at: 300,
        ease: 'fast',
        pose: {
          up: 90,
          hipUp: 0,
          lean: 6,
          liftN: 34,
          liftF: 46,
          spin: 60,
          tall: 1.05,
          armN: 150,
          elbowN: 40,
          gripN: 60,
        },
      },
      { at: 470, pose: { up: 150, forward: 30, spin: 330, lean: 10, armN: 186, elbowN: 50, gripN: 70 } },
      { at: 560, ease: 'slow', pose: { up: 70, forward: 54, spin: 360 } },
      {
        at: 630,
        ease: 'fast',
        pose: {
          up: 0,
          forward: 60,
          hipUp: -46,
          lean: 34,
          nod: -18,
          armN: 40,
          elbowN: 4,
          gripN: 14,
          armF: -60,
          liftN: 0,
          liftF: 0,
          stepF: 50,
          stepN: -46,
          tall: 0.94,
        },
      },
      { at: 760, pose: { tall: 1, hipUp: -40, lean: 30, spin: 360 } },
      ...trail(640, 1.2),
      { ...home(1050, from), pose: { ...from, spin: 360 } },
    ],
  };
}

/** Turns on the spot with the weapon held out. */
export function whirl(style: Style): Act {
  const from = onGuard[style.carry];
  // Two swings share one set of slash controls, so their trails must not overlap: the first runs
  // from 300 to 500, the second from 580 to 780. The second is also the larger, 1.1 against 0.9.
  return {
    length: 980,
    from,
    late,
    beats: [
      { at: 170, pose: { hipUp: -26, lean: -14, armN: -70, elbowN: 20, gripN: 20, armF: 100, hipForward: -10 } },
      {
        at: 340,
        ease: 'fast',
        pose: { armN: 96, elbowN: 6, gripN: 6, lean: 16, hipForward: 24, armF: -70, stepF: 44 },
      },
      ...trail(350, 0.9),
      { at: 480, pose: { armN: -60, elbowN: 30, lean: -10, armF: 96, hipForward: 10 } },
      {
        at: 620,
        ease: 'fast',
        pose: { armN: 104, elbowN: 2, gripN: 4, lean: 20, hipForward: 40, armF: -76, stepF: 60 },
      },
      ...trail(630, 1.1),
      { at: 760, pose: {} },
      home(980, from),
    ],
  };
}

/** Both hands rise, hold, and bring down what the heavens send. */
export function invoke(style: Style): Act {
  const from = onGuard[style.carry];
  // No trail is mixed in here. The body floats up to 16 and then 22 while the arms are held high,
  // and `up` falls back to 0 within the 100 between 780 and 880, as armN swings from -150 to 66.
  return {
    length: 1200,
    from,
    late,
    beats: [
      { at: 240, pose: { hipUp: -28, lean: 14, armN: 10, armF: 10, nod: -10 } },
      {
        at: 480,
        ease: 'over',
        pose: {
          hipUp: 2,
          up: 16,
          lean: -12,
          nod: 14,
          armN: -146,
          elbowN: -20,
          gripN: -12,
          armF: 146,
          elbowF: 18,
          stepN: -16,
          stepF: 12,
        },
      },
      { at: 780, pose: { up: 22, armN: -150 } },
      {
        at: 880,
        ease: 'fast',
        pose: { up: 0, hipUp: -32, lean: 24, nod: -14, armN: 66, elbowN: 6, gripN: 40, armF: 74, elbowF: 6 },
      },
      { at: 1000, pose: { hipUp: -26 } },
      home(1200, from),
    ],
  };
}
