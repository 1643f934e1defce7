type Curve = (progress: number) => number;

/** How far back-easings swing past their ends: a tenth of the way. */
const OVERSHOOT = 1.70158;

const power = (exponent: number) => (t: number) => t ** exponent;
const sine: Curve = (t) => 1 - Math.cos((t * Math.PI) / 2);
const circ: Curve = (t) => 1 - Math.sqrt(1 - t * t);
const back = (overshoot: number) => (t: number) => t * t * ((overshoot + 1) * t - overshoot);

function bounce(t: number) {
  const rest = 1 - t;
  if (rest < 1 / 2.75) return 1 - 7.5625 * rest ** 2;
  if (rest < 2 / 2.75) return 1 - (7.5625 * (rest - 1.5 / 2.75) ** 2 + 0.75);
  if (rest < 2.5 / 2.75) return 1 - (7.5625 * (rest - 2.25 / 2.75) ** 2 + 0.9375);
  return 1 - (7.5625 * (rest - 2.625 / 2.75) ** 2 + 0.984375);
}

/** The same curve run from its end: it slows down where the other speeds up. */
const out = (curve: Curve) => (t: number) => 1 - curve(1 - t);

/** Speeds up over the first half and slows down over the second. */
const inOut = (curve: Curve) => (t: number) => (t < 0.5 ? curve(t * 2) / 2 : 1 - curve(2 - t * 2) / 2);

/** Progress of the value by progress of the time, both from 0 to 1. */
export const eases = {
  linear: (t: number) => t,
  quadIn: power(2),
  quadOut: out(power(2)),
  quadInOut: inOut(power(2)),
  cubicIn: power(3),
  cubicOut: out(power(3)),
  cubicInOut: inOut(power(3)),
  quartOut: out(power(4)),
  quintIn: power(5),
  quintOut: out(power(5)),
  sineIn: sine,
  sineOut: out(sine),
  circIn: circ,
  circOut: out(circ),
  circInOut: inOut(circ),
  backIn: back(OVERSHOOT),
  backOut: out(back(OVERSHOOT)),
  backInOut: inOut(back(OVERSHOOT * 1.525)),
  bounceInOut: inOut(bounce),
} satisfies Record<string, Curve>;

export type Ease = keyof typeof eases;
