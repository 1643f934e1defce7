/*
 * Paints hair in two parts: a back mass that the caller draws before the body, and a front part
 * that goes over the face. Both return at once for a bald head. A style is built from filled
 * masses with thin strands on top, in tones taken from the person's one hair colour. In front,
 * raised pieces such as a bun come first, then the cap of hair over their base, then the fringe
 * and the side locks.
 */
import { inked, type Line, type Pen, shifted, stroke, vertical } from '../brush';
import { darken, fade, lighten } from '../colour';
import type { Person } from './person';

/** A mass of hair with the sheen of brushed lacquer. */
function mass(pen: Pen, person: Person, points: Line, top: number, bottom: number): void {
  const { hair } = person;
  // The lighter second tone gives the sheen below the crown. `top` and `bottom` are passed by
  // hand, so they have to follow the points when a shape changes.
  const fill = vertical(pen, top, bottom, darken(hair, 0.2), lighten(hair, 0.2), hair, darken(hair, 0.3));
  inked(pen, points, fill, fade(darken(hair, 0.7), 0.9), 1.2);
}

function strands(pen: Pen, person: Person, lines: Line[], width = 1.5): void {
  lines.forEach((line, index) => {
    // Strands 0, 3, 6 and so on are dark and the rest light, so the order of the list decides the
    // tone.
    const tone = index % 3 ? fade(lighten(person.hair, 0.42), 0.4) : fade(darken(person.hair, 0.7), 0.6);
    stroke(pen, line, width, tone);
  });
}

/** Long hair that falls behind the shoulders. */
export function drawBackHair(pen: Pen, person: Person): void {
  if (person.hairStyle === 'bald') return;
  mass(
    pen,
    person,
    [
      44, -60, 58, -10, 60, 60, 66, 130, 62, 200, 42, 262, 0, 230, -38, 256, -60, 200, -62, 130, -54, 60, -52, -10, -44,
      -60, 0, -84,
    ],
    -80,
    262,
  );
  const lines: Line[] = [];
  // Right and left strands are pushed in turn. With every third one dark, the dark ones fall on
  // both sides: 0, 6 and 12 on the right, 3 and 9 on the left.
  for (let index = 0; index < 7; index++) {
    const x = 28 + index * 4;
    lines.push([x, -20, x + 3, 60, x + 7, 130, x + 2, 230]);
    lines.push([-x + 6, -20, -x + 3, 60, -x - 1, 130, -x + 3, 225]);
  }
  strands(pen, person, lines, 2);
}

export function drawFrontHair(pen: Pen, person: Person): void {
  const { hairStyle } = person;
  if (hairStyle === 'bald') return;
  // These pieces come before the cap drawn below, which hides where they grow from the head.
  if (hairStyle === 'loops') drawLoops(pen, person);
  if (hairStyle === 'knot') drawKnot(pen, person);
  if (hairStyle === 'bun') drawBun(pen, person);
  if (hairStyle === 'buns') drawBuns(pen, person);
  if (hairStyle === 'knot') drawCombed(pen, person);
  else drawParted(pen, person);
  if (person.fringe) drawFringe(pen, person);
  drawLocks(pen, person);
}

function drawParted(pen: Pen, person: Person): void {
  // One closed band: from the parting down the right hairline, up the outside and over the crown,
  // then back along the left hairline. The gap between the two hairlines leaves the face open.
  const shape: Line = [
    -4, -47, 14, -42, 30, -27, 39, -8, 42, 16, 49, 24, 55, -16, 51, -52, 28, -80, -2, -87, -32, -78, -51, -50, -52, -14,
    -46, 20, -40, 8, -39, -12, -32, -30, -18, -42,
  ];
  mass(pen, person, shape, -87, 22);
  const lines: Line[] = [];
  for (let index = 0; index < 8; index++) {
    // Each pair starts 4.6 higher: from -49 up to -81.2 at index 7, still under the crown at -87.
    const lift = index * 4.6;
    lines.push([-2, -49 - lift, 16 + index, -46 - lift, 36 + index * 1.6, -30 - lift * 0.7, 44 + index * 1.2, 10]);
    lines.push([-5, -49 - lift, -22 - index, -46 - lift, -37 - index * 1.2, -30 - lift * 0.6, -42 - index, 8]);
  }
  strands(pen, person, lines);
}

function drawCombed(pen: Pen, person: Person): void {
  const shape: Line = [
    -6, -46, 14, -45, 31, -34, 39, -12, 42, 12, 48, 18, 54, -18, 50, -54, 28, -80, 0, -87, -30, -78, -49, -52, -50, -18,
    -45, 14, -40, 4, -39, -16, -34, -34, -22, -43,
  ];
  mass(pen, person, shape, -87, 16);
  const lines: Line[] = [];
  for (let index = 0; index < 15; index++) {
    const way = index / 14;
    const x = -42 + way * 84;
    // Roots follow the hairline: y is -16 at both temples and -48 in the middle. The strands end
    // at y -86 with x squeezed to between -10.7 and 18.7, which gathers them at the foot of the
    // knot.
    const y = -16 - Math.sin(way * Math.PI) * 32;
    lines.push([x, y, x * 0.92 + 1, y - 20, 4 + x * 0.35, -86]);
  }
  strands(pen, person, lines, 1.7);
}

/** Soft wisps that fall from the parting to the temples. */
function drawFringe(pen: Pen, person: Person): void {
  const wisps: Line[] = [
    [-4, -50, 12, -44, 28, -30, 38, -4, 39, 12],
    [2, -49, 16, -40, 28, -22, 33, -4],
    [-4, -50, -18, -44, -30, -30, -39, -6, -40, 10],
    [-8, -49, -20, -39, -29, -24, -35, -8],
  ];
  for (const wisp of wisps) {
    stroke(pen, wisp, 9, darken(person.hair, 0.1));
    stroke(pen, shifted(wisp, 1, -2), 1.4, fade(lighten(person.hair, 0.45), 0.5));
  }
}

function drawLocks(pen: Pen, person: Person): void {
  // The near lock is longer and thicker than the far one, which fits the turned head.
  const near: Line = [43, -10, 49, 34, 45, 80, 51, 124, 45, 172];
  const far: Line = [-43, -10, -46, 34, -43, 76, -47, 112, -41, 150];
  for (const [line, width] of [
    [near, 13],
    [far, 10],
  ] as const) {
    stroke(pen, line, width + 1.6, darken(person.hair, 0.7), 'start');
    stroke(pen, line, width, darken(person.hair, 0.05), 'start');
    for (const side of [-2.4, 0.4, 3]) {
      stroke(pen, shifted(line, side, 6), 1.3, fade(lighten(person.hair, 0.45), 0.45));
    }
  }
}

function drawKnot(pen: Pen, person: Person): void {
  mass(pen, person, [-13, -80, -18, -100, -7, -116, 12, -116, 23, -101, 17, -80], -118, -78);
  strands(pen, person, [
    [-9, -82, -11, -100, 2, -114],
    [2, -82, 0, -100, 6, -115],
    [12, -82, 15, -100, 8, -114],
  ]);
}

function drawBun(pen: Pen, person: Person): void {
  mass(pen, person, [-16, -78, -30, -100, -14, -122, 16, -124, 36, -108, 34, -84, 18, -74], -124, -76);
  strands(pen, person, [
    [-16, -82, -20, -104, 4, -118, 28, -104],
    [-8, -80, -10, -100, 6, -110, 24, -98],
    [2, -80, 2, -94, 10, -100, 20, -92],
    [32, -88, 26, -112, 0, -120, -24, -104],
  ]);
}

function drawBuns(pen: Pen, person: Person): void {
  for (const side of [-1, 1]) {
    const x = 2 + side * 40;
    mass(pen, person, [x - 18, -74, x - 17, -94, x, -104, x + 17, -94, x + 18, -74, x, -62], -104, -62);
    strands(pen, person, [
      [x - 12, -72, x - 8, -92, x + 6, -98],
      [x, -66, x + 2, -84, x + 10, -92],
      [x + 12, -72, x + 10, -88, x - 4, -99],
    ]);
  }
}

function drawLoops(pen: Pen, person: Person): void {
  for (const side of [-1, 1]) {
    const loop: Line = [
      3 + side * 6,
      -80,
      3 + side * 20,
      -112,
      3 + side * 42,
      -122,
      3 + side * 48,
      -102,
      3 + side * 28,
      -78,
    ];
    stroke(pen, loop, 18, darken(person.hair, 0.7));
    stroke(pen, loop, 16, vertical(pen, -126, -76, lighten(person.hair, 0.16), darken(person.hair, 0.1)));
    for (const shift of [-3, 0, 3]) {
      // Only the x shift is multiplied by `side`, so the highlights of the two loops mirror each
      // other: shift 3 gives (3, 3) on the right and (-3, 3) on the left.
      stroke(pen, shifted(loop, shift * side, shift), 1.3, fade(lighten(person.hair, 0.45), 0.5));
    }
  }
}
