/*
 * Writes the scores for being struck, dying, reeling, landing and leaping away. They are plain
 * data that `poseAt` reads: each control runs from one beat naming it to the next, and after its
 * last beat it holds that value. So an action that should end in its starting stance needs a
 * closing beat, while `dead` and `leave` end on purpose in another pose. Repeating a value in a
 * beat therefore matters, as it fixes when the next change begins.
 */
import type { Style } from '../look';
import { atEase, onGuard } from '../poses';
import { type Act, home, late } from './parts';

export function hit(style: Style): Act {
  const from = onGuard[style.carry];
  // The blow takes 70 ms with `fast`, which moves most at the start, and the recovery takes the
  // rest. `blink` is named again at 190 so that it stays at 1 until there and drops by 191;
  // without that it would fade from 70 on.
  return {
    length: 420,
    from,
    late: { nod: 30, armF: 30 },
    beats: [
      {
        at: 70,
        ease: 'fast',
        pose: {
          hipForward: -30,
          hipUp: -12,
          lean: -24,
          nod: -20,
          armN: -30,
          elbowN: 40,
          armF: -20,
          elbowF: 70,
          blink: 1,
          tall: 0.97,
          liftF: 8,
        },
      },
      { at: 190, pose: { hipForward: -24, blink: 1, liftF: 0, tall: 1 } },
      { at: 191, pose: { blink: 0 } },
      home(420, from),
    ],
  };
}

/** Staggers, falls on the back and stays there. */
export function dead(style: Style): Act {
  const from = onGuard[style.carry];
  // `turn: 0` at 330 marks where the fall starts, so the body tips over between 330 and 620
  // instead of from the first frame. With `slow` it has turned only -21 at 475, a quarter of the
  // -84 in half the time. `up` then goes 22, 32, 22, a small bounce off the ground. `blink` is 1
  // at both 120 and 950, so it holds all the way between.
  return {
    length: 950,
    from,
    late: { nod: 60 },
    beats: [
      { at: 120, ease: 'fast', pose: { hipForward: -26, lean: -22, nod: -18, armN: 40, armF: 60, blink: 1 } },
      { at: 330, pose: { hipForward: -10, lean: 10, nod: 20, hipUp: -34, armN: -10, armF: -6, elbowN: 20, turn: 0 } },
      {
        at: 620,
        ease: 'slow',
        pose: {
          turn: -84,
          forward: 120,
          up: 22,
          lean: -4,
          nod: -6,
          hipUp: 0,
          hipForward: 0,
          armN: 100,
          armF: 80,
          elbowN: 10,
          elbowF: 20,
          stepN: 8,
          stepF: 0,
          liftF: 30,
          gripN: 60,
        },
      },
      { at: 720, ease: 'fast', pose: { up: 32, turn: -86, nod: 4 } },
      { at: 820, ease: 'slow', pose: { up: 22, turn: -88, armN: 62, armF: 40, liftF: 8 } },
      { at: 950, pose: { blink: 1, nod: -4 } },
    ],
  };
}

export function stun(style: Style): Act {
  const from = {
    ...atEase[style.carry],
    hipUp: -16,
    lean: 12,
    nod: 14,
    blink: 1,
    armN: 4,
    armF: 12,
    elbowN: 14,
    gripN: 0,
    stepN: -14,
    stepF: 14,
  };
  // There are no beats: every control swings about its `from` value, `lean` between 4 and 20. The
  // growing `behind` sends the wave up the body, with the nod 312 ms after the hips. Each sway
  // takes one whole round, the default, so the loop closes.
  return {
    length: 1300,
    loop: true,
    from,
    sways: [
      { control: 'hipForward', size: 9 },
      { control: 'lean', size: 8, behind: 0.1 },
      { control: 'nod', size: 14, behind: 0.24 },
      { control: 'armN', size: 10, behind: 0.3 },
      { control: 'armF', size: 10, behind: 0.34 },
    ],
  };
}

/** Comes down from above and catches the ground with a hand. */
export function land(style: Style): Act {
  const from = onGuard[style.carry];
  // Starts in the air, with `up` easing by `slow` as in a real fall: halfway to 260 it has lost a
  // quarter of its 320 and stands at 240, before any delay from `late`.
  return {
    length: 700,
    from: { ...from, up: 320, forward: -60, liftN: 20, liftF: 34, armN: 150, armF: 140, lean: 6, tall: 1.06, hipUp: 0 },
    late,
    beats: [
      { at: 260, ease: 'slow', pose: { up: 0, forward: 0, liftN: 0, liftF: 0, armN: 40, armF: 60 } },
      {
        at: 330,
        ease: 'fast',
        pose: {
          hipUp: -58,
          lean: 34,
          nod: 10,
          tall: 0.92,
          armN: -50,
          elbowN: 20,
          armF: 40,
          elbowF: 4,
          stepN: -50,
          stepF: 44,
        },
      },
      { at: 450, pose: { hipUp: -52, tall: 1 } },
      home(700, from),
    ],
  };
}

/** Crouches and is gone upwards. */
export function leave(style: Style): Act {
  const from = onGuard[style.carry];
  // After 330 `up` climbs from 60 to 620 and gathers speed, reaching 200 at 475 before any delay.
  // The last beat leaves the figure up there, with `tall` still stretched to 1.1.
  return {
    length: 620,
    from,
    late,
    beats: [
      { at: 220, pose: { hipUp: -52, lean: 30, armN: -50, armF: -40, tall: 0.94, nod: -10 } },
      {
        at: 330,
        ease: 'fast',
        pose: { up: 60, hipUp: 4, lean: 2, armN: 120, armF: 140, tall: 1.1, toeN: -50, toeF: -50 },
      },
      { at: 620, ease: 'slow', pose: { up: 620, forward: 90, liftN: 20, liftF: 30 } },
    ],
  };
}
