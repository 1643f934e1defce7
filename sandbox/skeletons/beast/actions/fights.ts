import { type Act, crouched, home, late, still, trail } from './parts';

/** Leaps at the enemy and closes its jaws. */
export const bite: Act = {
  length: 780,
  from: crouched,
  late,
  beats: [
    { at: 190, pose: { trunkForward: -34, trunkUp: -40, neck: -12, jaw: 4, tail: 30 } },
    {
      at: 330,
      ease: 'fast',
      pose: {
        forward: 70,
        up: 44,
        trunkForward: 20,
        trunkUp: 4,
        rear: 14,
        neck: 14,
        jaw: 34,
        liftNF: 30,
        liftFF: 40,
        stepNF: 50,
        stepFF: 60,
      },
    },
    { at: 420, ease: 'slow', pose: { forward: 92, up: 0, rear: -10, neck: 24, jaw: -16, liftNF: 0, liftFF: 0 } },
    ...trail(420, 0.8),
    { at: 520, pose: { forward: 88, neck: 18 } },
    home(780, crouched),
  ],
};

/** A blow with the near paw. */
export const swipe: Act = {
  length: 720,
  from: crouched,
  late,
  beats: [
    { at: 210, pose: { rear: 16, trunkUp: 6, neck: -10, stepNF: 20, liftNF: 118, jaw: 16, trunkForward: -14 } },
    {
      at: 310,
      ease: 'fast',
      pose: { rear: -9, trunkUp: -22, neck: 14, stepNF: 96, liftNF: 10, jaw: 24, trunkForward: 36 },
    },
    ...trail(305),
    { at: 420, pose: { stepNF: 70, liftNF: 0 } },
    home(720, crouched),
  ],
};

/** Gathers breath and lets it out at the sky. */
export const roar: Act = {
  length: 1300,
  from: crouched,
  late,
  beats: [
    { at: 320, pose: { trunkUp: -34, neck: 22, nod: 10, jaw: -10, tail: -16 } },
    {
      at: 520,
      ease: 'over',
      pose: { trunkUp: 4, rear: 9, neck: -22, nod: -26, jaw: 40, tail: 40, tall: 1.03, blink: 0 },
    },
    { at: 521, pose: { blink: 1 } },
    { at: 950, pose: { neck: -18, nod: -22, jaw: 36, blink: 1 } },
    { at: 951, pose: { blink: 0 } },
    home(1300, crouched),
  ],
};

export const pounce: Act = {
  length: 1100,
  from: crouched,
  late,
  beats: [
    { at: 200, pose: { trunkUp: -46, tail: 30, tall: 0.95 } },
    {
      at: 420,
      ease: 'fast',
      pose: {
        up: 190,
        forward: 40,
        rear: 20,
        liftNF: 30,
        liftFF: 40,
        liftNB: 20,
        liftFB: 26,
        jaw: 30,
        tall: 1.05,
        trunkUp: 0,
      },
    },
    {
      at: 600,
      ease: 'slow',
      pose: {
        up: 0,
        forward: 90,
        rear: -16,
        trunkUp: -44,
        liftNF: 0,
        liftFF: 0,
        liftNB: 0,
        liftFB: 0,
        tall: 0.93,
        neck: 20,
      },
    },
    ...trail(605, 1.2),
    { at: 740, pose: { tall: 1, forward: 90 } },
    home(1100, crouched),
  ],
};

export const hit: Act = {
  length: 430,
  from: crouched,
  late: { nod: 30, tail: 40 },
  beats: [
    {
      at: 80,
      ease: 'fast',
      pose: { trunkForward: -32, rear: 9, neck: -18, nod: -12, jaw: 16, blink: 1, liftNF: 14, tall: 0.97 },
    },
    { at: 210, pose: { trunkForward: -22, blink: 1 } },
    { at: 211, pose: { blink: 0 } },
    home(430, crouched),
  ],
};

export const dead: Act = {
  length: 950,
  from: crouched,
  late: { neck: 60, nod: 120, tail: 100 },
  beats: [
    { at: 130, ease: 'fast', pose: { trunkForward: -20, neck: -20, jaw: 20 } },
    {
      at: 470,
      ease: 'slow',
      pose: { trunkUp: -84, rear: -4, neck: 4, stepNF: 64, stepFF: 74, stepNB: -54, stepFB: -36, jaw: 0 },
    },
    { at: 560, ease: 'fast', pose: { trunkUp: -78, blink: 1 } },
    { at: 760, ease: 'slow', pose: { trunkUp: -92, neck: 46, nod: -10, jaw: -12, tail: -50 } },
    { at: 950, pose: { blink: 1 } },
  ],
};

export const stun: Act = {
  length: 1400,
  loop: true,
  from: { ...still, trunkUp: -20, neck: 16, jaw: 4, blink: 1 },
  sways: [
    { control: 'neck', size: 9 },
    { control: 'nod', size: 12, behind: 0.2 },
    { control: 'trunkForward', size: 9, behind: 0.1 },
  ],
};

export const land: Act = {
  length: 720,
  from: { ...crouched, up: 340, forward: -70, rear: -12, trunkUp: 0, liftNF: 16, liftFF: 24 },
  late,
  beats: [
    { at: 280, ease: 'slow', pose: { up: 0, forward: 0, rear: 0, liftNF: 0, liftFF: 0 } },
    { at: 350, ease: 'fast', pose: { trunkUp: -56, tall: 0.92, neck: 22 } },
    { at: 460, pose: { tall: 1 } },
    home(720, crouched),
  ],
};

export const leave: Act = {
  length: 640,
  from: crouched,
  late,
  beats: [
    { at: 230, pose: { trunkUp: -54, tall: 0.94 } },
    { at: 340, ease: 'fast', pose: { up: 70, trunkUp: 0, rear: 26, tall: 1.08, liftNF: 40, liftFF: 50 } },
    { at: 640, ease: 'slow', pose: { up: 640, forward: 120 } },
  ],
};
