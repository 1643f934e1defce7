/*
 * Paints arms in their resting position: a wide or a close sleeve, and the closed hand. Sleeve
 * outlines are given relative to the line from shoulder to hand by way of `along`, so one set of
 * numbers fits arms of any length and slant. `side` darkens the far arm, and `wide` stretches the
 * distances off the line but not those along it.
 */
import { inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten, mix } from '../../art/colour';
import type { Person } from '../../art/figure/person';
import { band, foldLine } from './gown';
import type { Limbs } from './measure';

/** Points given by how far they lie along a line (0 to 1) and how far off it, in pixels. */
function along(from: Point, to: Point) {
  // For an arm from (0, 0) down to (0, 100), share 0.5 and off 10 give (-10, 50): a positive `off`
  // lies to the left of a hanging arm, a negative one to the right. Shares below 0 or above 1
  // reach past the ends. The two points must differ, since a length of 0 makes the result NaN.
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(dx, dy);
  return (share: number, off: number): Point => [
    from[0] + dx * share - (dy / length) * off,
    from[1] + dy * share + (dx / length) * off,
  ];
}

/** A wide sleeve whose back corner hangs lower than the hand. `side` is 1 for the near arm, -1 for the far one. */
export function drawWideSleeve(pen: Pen, person: Person, limbs: Limbs, side: number, wide: number): void {
  const { cloth, lining, trim } = person;
  const tone = side > 0 ? cloth : darken(cloth, 0.2);
  const at = along(limbs.shoulder, limbs.hand);
  // Off the line to the back of the arm, which lies on the right for either arm.
  const shape = [
    at(-0.1, 4),
    at(0, -15 * wide),
    at(0.35, -24 * wide),
    at(0.75, -44 * wide),
    at(1.08, -52 * wide),
    at(1.1, -20 * wide),
    at(1.02, 14 * wide),
    at(0.7, 16 * wide),
    at(0.3, 17 * wide),
    at(0, 15 * wide),
  ];
  const [top, end] = [limbs.shoulder[1] - 12, limbs.hand[1] + 12];
  inked(
    pen,
    shape,
    vertical(pen, top, end, lighten(tone, 0.22), tone, darken(tone, 0.26)),
    fade(darken(cloth, 0.78), 0.95),
    2.6,
  );
  pen.save();
  // Clips to the path that `inked` leaves current, so that folds and cuff stay within the sleeve.
  pen.clip();
  foldLine(pen, tone, [at(0.1, 2), at(0.5, -8 * wide), at(1.05, -30 * wide)], 4);
  foldLine(pen, tone, [at(0.4, 12 * wide), at(0.62, 0), at(0.9, -6 * wide)], 4);
  // Runs from -60 to 22 off the line, wider than the sleeve's own -52 to 14 near the hand, so the
  // clip cuts both ends flush with the edge.
  const cuff = [at(1.14, -60 * wide), at(1.03, -20 * wide), at(0.95, 22 * wide)];
  // The lining goes 6 down and the border, painted after it, 4 up, so the lining peeps out on the
  // side of the hand.
  band(
    pen,
    cuff.map(([x, y]): Point => [x, y + 6]),
    8,
    lining,
  );
  band(
    pen,
    cuff.map(([x, y]): Point => [x, y - 4]),
    10,
    trim,
  );
  pen.restore();
}

/** A close sleeve with a bracer, as fighters wear it. */
export function drawCloseSleeve(pen: Pen, person: Person, limbs: Limbs, side: number, wide: number): void {
  const { cloth, trim } = person;
  const tone = side > 0 ? cloth : darken(cloth, 0.22);
  const at = along(limbs.shoulder, limbs.hand);
  const shape = [
    at(-0.1, 0),
    at(0, -16 * wide),
    at(0.3, -19 * wide),
    at(0.56, -17 * wide),
    at(0.62, 0),
    at(0.56, 15 * wide),
    at(0.3, 17 * wide),
    at(0, 15 * wide),
  ];
  inked(
    pen,
    shape,
    vertical(pen, limbs.shoulder[1], limbs.hand[1], lighten(tone, 0.2), darken(tone, 0.25)),
    fade(darken(cloth, 0.78), 0.95),
    2.6,
  );
  foldLine(pen, tone, [at(0.36, 12 * wide), at(0.46, 0), at(0.5, -12 * wide)], 3.6);
  const metal = side > 0 ? trim : darken(trim, 0.2);
  // Starts at 0.52 while the cloth runs on to 0.62, so the metal, painted later, hides the
  // sleeve's end.
  const bracer = [
    at(0.52, -15 * wide),
    at(0.72, -14 * wide),
    at(0.92, -10 * wide),
    at(0.95, 0),
    at(0.92, 10 * wide),
    at(0.72, 13 * wide),
    at(0.52, 14 * wide),
  ];
  inked(
    pen,
    bracer,
    vertical(pen, limbs.elbow[1], limbs.hand[1], lighten(metal, 0.4), metal, darken(metal, 0.4)),
    darken(trim, 0.78),
    2.6,
  );
  // Two bright rings across the bracer; the middle point lies 0.02 further along, which bows them
  // as if round the arm.
  for (const share of [0.58, 0.86])
    stroke(pen, [at(share, -15 * wide), at(share + 0.02, 0), at(share, 14 * wide)], 4, lighten(metal, 0.6));
}

/** A closed hand, as it holds a grip. */
export function drawHand(pen: Pen, { skin }: Person, limbs: Limbs, side: number, size: number): void {
  const tone = side > 0 ? skin : mix(skin, '#7a4a3a', 0.18);
  const line = mix(skin, '#5a2418', 0.75);
  // The hand sits a tenth of the forearm past the wrist point: elbow at y -200 and hand at -150
  // put it at -145. `weaponLayer` uses the same 1.1 for the grip, so the two must change together.
  const [x, y] = along(limbs.elbow, limbs.hand)(1.1, 0);
  const at = (points: Point[]): Point[] => points.map(([dx, dy]) => [x + dx * size, y + dy * size]);
  inked(
    pen,
    at([
      [-8, -11],
      [7, -11],
      [11, -2],
      [9, 9],
      [0, 12],
      [-9, 9],
      [-12, -1],
    ]),
    vertical(pen, y - 11 * size, y + 12 * size, lighten(tone, 0.2), tone),
    line,
    2.4,
  );
  // Three short lines on the left part of the fist part the fingers.
  for (const dy of [-3, 2.5, 7])
    stroke(
      pen,
      at([
        [-11, dy],
        [-5, dy + 1],
        [0, dy],
      ]),
      1.6,
      fade(line, 0.7),
    );
}
