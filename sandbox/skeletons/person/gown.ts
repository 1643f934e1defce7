/*
 * Paints the crossed robe, and lends its border and fold strokes to other painters. `drawGown`
 * inks the outline, then clips to it while light, under-robe, folds, embroidery and hem go on, and
 * lifts the clip for lapels and sash. The ground lies at y 0 and the body above it at negative y,
 * and `end` says how low the cloth reaches, so the same steps serve long and short robes.
 */
import { contour, inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import type { Person } from '../../art/figure/person';
import { curl } from '../rig/ornaments';
import type { Measure } from './measure';

/** The outline of a crossed robe that falls to the ground, or to the knees when `end` lies higher. */
function outline({ neck, waist, hip, shoulders, belt, hem }: Measure, end: number): Point[] {
  const top = neck[1];
  const shoulder = top + 16;
  // The skirt widens from belt to hem with the share of the way from hip to ground that it covers.
  // Belt 30, hem 90, hip -200 and end -100 give 0.5 and so 60; end -10 gives 0.95 and 87. The cap
  // keeps it from growing past the hem. The hip must lie above the ground, or the division fails.
  const flare = belt + (hem - belt) * Math.min(1, (end - hip[1]) / -hip[1]);
  return [
    [-15, top + 2],
    [-shoulders * 0.86, shoulder + 2],
    [-shoulders * 0.94, shoulder + 26],
    [-belt * 0.96, waist[1]],
    [-belt * 1.24, hip[1] + 8],
    [-flare * 0.9, end - 14],
    [-flare * 0.5, end],
    [0, end + 5],
    [flare * 0.56, end],
    [flare, end - 12],
    [belt * 1.3, hip[1] + 8],
    [belt, waist[1]],
    [shoulders, shoulder + 26],
    [shoulders * 0.94, shoulder + 2],
    [22, top + 2],
  ];
}

export function drawGown(pen: Pen, person: Person, size: Measure, end = -10): void {
  const { cloth, lining } = person;
  const top = size.neck[1];
  const ink = fade(darken(cloth, 0.78), 0.95);
  inked(pen, outline(size, end), vertical(pen, top, end, lighten(cloth, 0.26), cloth, darken(cloth, 0.26)), ink, 2.6);
  pen.save();
  // Needs the outline to be the current path still, as `inked` leaves it.
  pen.clip();
  // Shades the whole width as a round body: pale on the left, clear in the middle, dark on the
  // right.
  const light = pen.createLinearGradient(-size.hem, 0, size.hem, 0);
  light.addColorStop(0.1, fade(lighten(cloth, 0.7), 0.4));
  light.addColorStop(0.5, fade(cloth, 0));
  light.addColorStop(0.95, fade(darken(cloth, 0.7), 0.5));
  pen.fillStyle = light;
  // `top` is negative, so a height of `-top + 60` brings the lower edge to y 40 for any body size.
  pen.fillRect(-200, top - 20, 400, -top + 60);
  drawInnerPanel(pen, lining, size, end);
  drawFolds(pen, cloth, size, end);
  drawEmbroidery(pen, person, size, end);
  drawHem(pen, person, size, end);
  // The lapels and the sash come after this because the sash is wider than the waist and would be
  // cut off by the clip.
  pen.restore();
  drawLapels(pen, person, size);
  drawSash(pen, person, size);
}

/** The under-robe that shows where the front panels part. */
function drawInnerPanel(pen: Pen, lining: string, { waist, hip }: Measure, end: number): void {
  const shape: Point[] = [
    [-12, waist[1] + 6],
    [-20, hip[1] + 20],
    [-32, end + 8],
    [4, end + 12],
    [-2, hip[1] + 30],
    [-4, waist[1] + 6],
  ];
  inked(
    pen,
    shape,
    vertical(pen, waist[1], end, lighten(lining, 0.1), darken(lining, 0.18)),
    fade(darken(lining, 0.7), 0.7),
    2,
  );
}

function drawFolds(pen: Pen, cloth: string, { hem, belt, waist, hip, shoulders }: Measure, end: number): void {
  // `from` places the fold at the belt and `to` at the hem, both as shares of half the width,
  // negative to the left.
  const fall = (from: number, to: number): Point[] => [
    [belt * from, waist[1] + 10],
    [belt * from * 1.2, hip[1] + 14],
    [hem * to, end - 4],
  ];
  const lines = [fall(-0.8, -0.7), fall(0.3, 0.2), fall(0.6, 0.48), fall(0.85, 0.78)];
  const arms: Point[][] = [-1, 1].map((side) => [
    [side * shoulders * 0.72, waist[1] - 62],
    [side * shoulders * 0.66, waist[1] - 34],
    [side * belt * 0.7, waist[1] - 8],
  ]);
  for (const line of [...lines, ...arms]) foldLine(pen, cloth, line, 4.5);
}

export function foldLine(pen: Pen, cloth: string, line: Point[], width: number): void {
  // One fold is three strokes: a broad soft shadow, a thin dark crease and a light edge moved
  // right by `width`. Width 4.5 gives 12.6, 3.375 and 2.25.
  stroke(pen, line, width * 2.8, fade(darken(cloth, 0.55), 0.2), 'end');
  stroke(pen, line, width * 0.75, fade(darken(cloth, 0.72), 0.7), 'end');
  stroke(
    pen,
    line.map(([x, y]): Point => [x + width, y]),
    width * 0.5,
    fade(lighten(cloth, 0.75), 0.45),
    'end',
  );
}

/** Clouds in thread of the border's colour, above the hem and on the skirt. */
function drawEmbroidery(pen: Pen, { trim, cloth }: Person, { hem, hip }: Measure, end: number): void {
  const thread = fade(lighten(trim, 0.3), 0.62);
  for (let cloud = -4; cloud <= 4; cloud++) {
    // Leaves a gap just left of the middle, the side to which the under-robe's panel slants.
    if (cloud === -1) continue;
    // Odd clouds sit 10 higher than even ones. With a hem of 100, cloud 2 lies at x 50 and 34
    // above the end, cloud 3 at x 75 and 44 above it.
    const [x, y] = [cloud * hem * 0.25, end - 34 - (Math.abs(cloud) % 2) * 10];
    curl(pen, x, y, hem * 0.095, thread, 3.4);
    curl(pen, x + hem * 0.1, y + 5, hem * 0.06, thread, 2.8);
  }
  // A short robe has less than 120 of cloth below the hip, and gets no clouds on the skirt.
  if (end - hip[1] < 120) return;
  for (const [x, rise, size] of [
    [0.34, 0.42, 0.16],
    [0.62, 0.62, 0.13],
    [-0.62, 0.55, 0.13],
    [0.5, 0.2, 0.1],
  ] as const) {
    // `rise` counts from the end (0) up to the hip (1): end -10, hip -200 and 0.42 give y -89.8.
    curl(pen, hem * x, end + (hip[1] - end) * rise, hem * size, fade(lighten(cloth, 0.75), 0.42), 4.4);
  }
}

function drawHem(pen: Pen, { trim }: Person, { hem }: Measure, end: number): void {
  // Both ends lie beyond the widest hem, so the caller's clip trims the border along the robe's
  // edge.
  const line: Point[] = [
    [-hem * 1.1, end - 22],
    [-hem * 0.5, end - 7],
    [0, end - 3],
    [hem * 0.56, end - 7],
    [hem * 1.15, end - 22],
  ];
  band(pen, line, 11, trim);
}

/** A woven border with a bright thread in it. */
export function band(pen: Pen, line: Point[], width: number, colour: string): void {
  pen.lineCap = 'butt';
  pen.lineJoin = 'round';
  // The first stroke is 3.4 wider than the band, which leaves a dark edge of 1.7 on either side.
  for (const [size, tone] of [
    [width + 3.4, darken(colour, 0.72)],
    [width, colour],
    [width * 0.2, lighten(colour, 0.6)],
  ] as const) {
    pen.beginPath();
    // On a fresh path the first `lineTo` only sets the starting point, so no `moveTo` is needed.
    for (const [x, y] of line) pen.lineTo(x, y);
    contour(pen, size, tone);
  }
}

function drawLapels(pen: Pen, { lining, trim }: Person, { neck, waist, shoulders }: Measure): void {
  const top = neck[1];
  const under: Point[] = [
    [-14, top + 2],
    [-6, top + 22],
    [12, (top + waist[1]) / 2],
  ];
  const over: Point[] = [
    [22, top + 2],
    [14, top + 24],
    [-8, (top + waist[1]) / 2 + 4],
    [-shoulders * 0.5, waist[1] - 6],
  ];
  // The order makes the crossing: the lower lapel first, then the lining moved a little left, then
  // the upper lapel over both. The sash, painted afterwards, covers the upper one's end at the
  // waist.
  band(pen, under, 8, trim);
  band(
    pen,
    over.map(([x, y]): Point => [x - 6, y - 1]),
    6,
    lining,
  );
  band(pen, over, 9, trim);
}

function drawSash(pen: Pen, { trim }: Person, { waist, belt }: Measure): void {
  const y = waist[1];
  const shape: Point[] = [
    [-belt * 1.04, y - 10],
    [0, y - 6],
    [belt * 1.06, y - 11],
    [belt * 1.08, y + 12],
    [0, y + 17],
    [-belt * 1.08, y + 12],
  ];
  inked(
    pen,
    shape,
    vertical(pen, y - 11, y + 17, lighten(trim, 0.3), trim, darken(trim, 0.35)),
    darken(trim, 0.75),
    2.4,
  );
  stroke(
    pen,
    [
      [-belt, y - 3],
      [0, y + 1],
      [belt, y - 4],
    ],
    2.2,
    fade(lighten(trim, 0.8), 0.8),
  );
  stroke(
    pen,
    [
      [-belt, y + 7],
      [0, y + 11],
      [belt, y + 6],
    ],
    2.2,
    fade(darken(trim, 0.6), 0.7),
  );
}
