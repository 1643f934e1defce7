/*
 * Writes the scores for standing, walking, greeting, cheering and working. Each builder takes a
 * starting pose by `style.carry`, lays its own values over it, and adds beats for single moves or
 * sways for steady ones; `poseAt` later adds the sways to whatever the beats give. A control moves
 * only between beats that name it, starting from its `from` value at time 0. Looping scores have
 * to end in the pose they began with, because `bake` puts the first shot in place of the last.
 */
import type { Beat, Sway } from '../../motion/score';
import type { Style } from '../look';
import { atEase, onGuard } from '../poses';
import type { Control } from '../stand';
import { type Act, blink, breath, home, late, trail } from './parts';

export function idle(style: Style): Act {
  return { length: 2800, loop: true, from: atEase[style.carry], sways: breath(), beats: blink(1700), late, wind: 20 };
}

export function guard(style: Style): Act {
  // Wind reaches only what follows by itself, such as hair and cloth, so 60 against the 20 of
  // `idle` stirs those more without touching the pose.
  return { length: 1100, loop: true, from: onGuard[style.carry], sways: breath(1.5), late, wind: 60 };
}

/** A step is a wave for each foot: forward through the air, back on the ground. */
export function gait(style: Style, run: boolean): Act {
  // One loop holds a step of each foot, so a walking step takes 320 ms and a running one 230.
  const length = run ? 460 : 640;
  // Sways swing both ways from 0, so a walking foot covers 84 from back to front, twice this
  // number.
  const stride = run ? 62 : 42;
  const lift = run ? 34 : 18;
  const base = atEase[style.carry];
  // A long shaft leans back over the shoulder side, a blade trails behind.
  const carries = {
    charm: {},
    pole: { armN: -30, elbowN: run ? 66 : 40, gripN: run ? 62 : 188 },
    blade: { armN: run ? -24 : -14, elbowN: run ? 56 : 24, gripN: run ? -10 : -36 },
  };
  // Later spreads win: the carry overrides the resting arm, then the gait overrides both. `charm`
  // adds nothing and keeps the arm of `base`.
  const from = {
    ...base,
    ...carries[style.carry],
    stepN: 0,
    stepF: 0,
    lean: run ? 15 : 6,
    nod: run ? -9 : -3,
    hipUp: run ? -10 : -5,
    armF: 4,
    elbowF: run ? 62 : 24,
  };
  // The toes trail their foot by 0.12 of a round, about 77 ms in a walk.
  const foot = (side: 'N' | 'F', behind: number): Sway<Control>[] => [
    { control: `step${side}`, size: stride, behind },
    { control: `toe${side}`, size: run ? 30 : 18, behind: behind + 0.12 },
  ];
  // Lifts are beats rather than sways because a foot must stay at 0 while it is on the ground.
  // `stepN` passes its middle going forward at 0, just when `liftN` is highest; it is furthest
  // forward at 0.25, where the lift is back at 0, and slides back until 0.75. The far foot does
  // the same half a round later. Both ends of the loop carry the same lift, so it closes.
  const steps: Beat<Control>[] = [0, 0.25, 0.5, 0.75, 1].map((way) => ({
    at: way * length,
    pose: { liftN: way === 0 || way === 1 ? lift : 0, liftF: way === 0.5 ? lift : 0 },
  }));
  // Each arm swings against the leg of its own side: `armN` is half a round behind `stepN`, while
  // `armF` runs with it. Hips, lean and nod take two rounds, one for each step. The hip wave stays
  // smaller than its offset, -5 with 4.5 in a walk, so `hipUp` never gets above 0.
  return {
    length,
    loop: true,
    from: { ...from, liftN: lift },
    beats: steps,
    sways: [
      ...foot('N', 0),
      ...foot('F', 0.5),
      { control: 'hipUp', size: run ? 9 : 4.5, rounds: 2, behind: 0.1 },
      { control: 'tilt', size: run ? 4 : 2.4 },
      { control: 'lean', size: 2, rounds: 2, behind: 0.2 },
      { control: 'armN', size: { charm: 8, pole: 7, blade: run ? 26 : 15 }[style.carry], behind: 0.5 },
      { control: 'armF', size: run ? 48 : 26 },
      { control: 'nod', size: 2.4, rounds: 2, behind: 0.35 },
    ],
    late: { nod: 40, elbowN: 30 },
    wind: run ? 720 : 400,
  };
}

/** A bow of the head and a flourish: how one presents oneself. */
export function greet(style: Style): Act {
  const from = atEase[style.carry];
  // The `over` beat carries `armN` from 20 past its -122 to about -136 and back, which gives the
  // flourish its snap. The entry after the spread sets that arm's delay to 30 ms, whatever `late`
  // holds.
  return {
    length: 1500,
    from,
    late: { ...late, armN: 30 },
    beats: [
      { at: 260, pose: { hipUp: -12, lean: 12, nod: 8, armN: 20, elbowN: 96, armF: 30, elbowF: 90 } },
      {
        at: 560,
        ease: 'over',
        pose: {
          hipUp: 3,
          up: 10,
          lean: -7,
          nod: -8,
          armN: -122,
          elbowN: -34,
          gripN: -30,
          armF: -28,
          elbowF: 30,
          stepF: 22,
        },
      },
      { at: 660, ease: 'fast', pose: { up: 0 } },
      { at: 1120, pose: { armN: -116, gripN: -22, lean: -5, nod: -5 } },
      ...trail(600, 0.8, 0.5),
      home(1500, from),
    ],
  };
}

/** Laughs with the whole body. */
export function cheer(style: Style): Act {
  const from = atEase[style.carry];
  const hop = (at: number): Beat<Control>[] => [
    { at, pose: { hipUp: -16, up: 0, tall: 0.96 } },
    { at: at + 150, ease: 'fast', pose: { hipUp: 2, up: 34, tall: 1.03 } },
    { at: at + 300, ease: 'slow', pose: { up: 0, hipUp: -12 } },
  ];
  // Beats needn't be sorted as a whole, but those naming the same control must rise in time. The
  // beat at 420 may follow a hop that ends at 520 because they share no control. Naming `blink: 1`
  // again at 940 keeps it up until then, so it drops within 1 ms instead of fading from 420 on.
  return {
    length: 1300,
    from,
    late,
    beats: [
      { at: 200, pose: { armN: -40, armF: 50 } },
      ...hop(220),
      {
        at: 420,
        ease: 'over',
        pose: { armN: -136, elbowN: -26, gripN: -10, armF: 136, elbowF: 26, nod: -10, blink: 1 },
      },
      ...hop(560),
      { at: 940, pose: { armN: -130, blink: 1 } },
      { at: 941, pose: { blink: 0 } },
      home(1300, from),
    ],
  };
}

export function gather(style: Style): Act {
  const from = atEase[style.carry];
  // Part of `from`, so the figure is bent down from the first frame and stays there; the beats
  // move only the far arm and the lean. The beat at 1400 repeats these values to close the loop,
  // so change both together.
  const low = { hipUp: -54, lean: 44, nod: -12, armF: 48, elbowF: 10, armN: -20, stepF: 20, stepN: -20 };
  return {
    length: 1400,
    loop: true,
    from: { ...from, ...low },
    beats: [
      { at: 350, pose: { armF: 66, elbowF: 34, lean: 40 } },
      { at: 700, pose: { armF: 44, elbowF: 6, lean: 47 } },
      { at: 1050, pose: { armF: 68, elbowF: 40, lean: 41 } },
      { at: 1400, pose: { armF: 48, elbowF: 10, lean: 44 } },
    ],
    late,
  };
}

export function mine(style: Style): Act {
  const from = { ...onGuard[style.carry], armN: 40, elbowN: 20, gripN: 70, armF: 50, lean: 20 };
  // The tool goes up over 430 ms and comes down in 170 with `slow`, which is fastest at the end,
  // so the blow lands hard. The short `fast` beat after it is the recoil.
  return {
    length: 900,
    loop: true,
    from,
    late,
    beats: [
      { at: 430, pose: { armN: 176, elbowN: 50, armF: 160, lean: -12, hipUp: -6, nod: 6 } },
      { at: 600, ease: 'slow', pose: { armN: 44, elbowN: 8, armF: 52, lean: 30, hipUp: -26, nod: -10 } },
      { at: 680, ease: 'fast', pose: { armN: 58, lean: 24 } },
      home(900, from),
    ],
  };
}
