/*
 * Paints the armour of a person: breast plate, hanging panels, scarf and clasp in one go, and a
 * guard for a single shoulder in another. The body pieces go through `plate`, which inks a shape,
 * fills it with rows of scales and edges it in gold, while `boss` adds the round studs. Shapes are
 * worked out from the body's measures, with y growing downwards, and later pieces cover earlier
 * ones, so the order of the calls matters.
 */
import { contour, curve, inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import type { Person } from '../../art/figure/person';
import { gold, goldInk } from '../../art/style';
import type { Limbs, Measure } from './measure';

/** Rows of small plates as they hang over each other. */
function scales(pen: Pen, colour: string, left: number, top: number, right: number, bottom: number): void {
  // Rows lie 12 apart, and odd rows start 8 further right, half of the 16 between plates, so
  // joints do not line up from row to row.
  for (let row = 0, y = top; y < bottom; row++, y += 12) {
    for (let x = left + (row % 2) * 8; x < right; x += 16) {
      // From 0 to PI the arc gives the lower half of a disc. It is 18 wide on a step of 16, so
      // neighbours overlap by 2.
      pen.beginPath();
      pen.arc(x, y, 9, 0, Math.PI);
      pen.fillStyle = vertical(pen, y, y + 10, darken(colour, 0.28), lighten(colour, 0.35));
      pen.fill();
      contour(pen, 1.6, fade(darken(colour, 0.8), 0.85));
    }
  }
}

function plate(pen: Pen, colour: string, shape: Point[], top: number, bottom: number): void {
  inked(pen, shape, vertical(pen, top, bottom, lighten(colour, 0.3), colour, darken(colour, 0.35)), goldInk, 3);
  pen.save();
  // The clip takes whatever path is current, so it relies on `inked` leaving the outline of the
  // shape behind.
  pen.clip();
  // The scales run from -120 to 120 whatever the shape, and 10 past its bottom; the clip trims
  // them to the plate.
  scales(pen, colour, -120, top, 120, bottom + 10);
  pen.restore();
  // Restoring lifts the clip but does not bring back a path, and the scales have replaced it, so
  // the outline is traced again. The dark stroke of 7 under the gold one of 4.4 leaves a rim of
  // 1.3 on either side.
  pen.beginPath();
  curve(pen, shape, true);
  for (const [width, tone] of [
    [7, goldInk],
    [4.4, gold.main],
  ] as const) {
    contour(pen, width, tone);
  }
}

function boss(pen: Pen, x: number, y: number, radius: number, jewel: string): void {
  // Discs go from large to small, each covering the middle of the last: a radius of 15 gives 15,
  // 12.4, 8.4 and 6.6 for the jewel.
  for (const [size, tone] of [
    [radius, goldInk],
    [radius - 2.6, gold.main],
    [radius * 0.56, goldInk],
    [radius * 0.44, jewel],
  ] as const) {
    pen.beginPath();
    pen.arc(x, y, size, 0, Math.PI * 2);
    pen.fillStyle = tone;
    pen.fill();
  }
  stroke(
    pen,
    [
      [x - radius * 0.5, y + radius * 0.1],
      [x - radius * 0.3, y - radius * 0.5],
      [x + radius * 0.2, y - radius * 0.6],
    ],
    2.6,
    'rgba(255,255,255,.8)',
  );
}

/** Breast plate, the plates that hang from the belt, and the belt's clasp. */
export function drawBodyArmour(
  pen: Pen,
  { trim, lining }: Person,
  { neck, waist, hip, shoulders, belt }: Measure,
): void {
  const top = neck[1] + 22;
  // The panels end below the hip by 0.62 of the distance from neck to waist. With neck -300, waist
  // -200 and hip -180 that is -180 + 62 = -118.
  const end = hip[1] + (waist[1] - neck[1]) * 0.62;
  const breast: Point[] = [
    [-shoulders * 0.66, top + 2],
    [0, top + 16],
    [shoulders * 0.72, top],
    [shoulders * 0.84, top + 34],
    [belt, waist[1] - 8],
    [0, waist[1] - 3],
    [-belt * 0.98, waist[1] - 8],
    [-shoulders * 0.8, top + 34],
  ];
  plate(pen, trim, breast, top - 6, waist[1]);
  boss(pen, -6, (top + waist[1]) / 2 + 2, 15, lighten(trim, 0.6));
  // `side` mirrors the panel about x = 0; the gap between the two runs from -0.16 to 0.16 of the
  // belt at the top.
  for (const side of [-1, 1]) {
    const panel: Point[] = [
      [side * belt * 0.16, waist[1] + 8],
      [side * belt * 1.12, waist[1] + 6],
      [side * belt * 1.5, end - 14],
      [side * belt * 1.1, end],
      [side * belt * 0.3, end - 12],
    ];
    plate(pen, trim, panel, waist[1], end);
  }
  const scarf: Point[] = [
    [-20, neck[1] + 2],
    [2, neck[1] + 14],
    [26, neck[1] + 1],
    [34, neck[1] + 16],
    [4, neck[1] + 34],
    [-28, neck[1] + 18],
  ];
  inked(
    pen,
    scarf,
    vertical(pen, neck[1], neck[1] + 34, lighten(lining, 0.2), darken(lining, 0.28)),
    darken(lining, 0.75),
    2.6,
  );
  stroke(
    pen,
    [
      [-22, neck[1] + 12],
      [4, neck[1] + 25],
      [30, neck[1] + 10],
    ],
    3,
    fade(darken(lining, 0.6), 0.6),
  );
  // The clasp comes last so that it covers the top of the gap between the panels.
  boss(pen, -2, waist[1] + 4, 14, '#b5483f');
}

export function drawShoulderGuard(pen: Pen, { trim }: Person, { shoulder }: Limbs, side: number, wide: number): void {
  const tone = side > 0 ? trim : darken(trim, 0.25);
  const [x, y] = shoulder;
  // Mirrors the points with `side` and widens them with `wide`; heights are left unscaled.
  const at = (points: Point[]): Point[] => points.map(([dx, dy]) => [x + side * dx * wide, y + dy]);
  // The lower plate (drop 26) is painted first, so the upper one (drop 10) overlaps it like a
  // shingle.
  for (const drop of [26, 10]) {
    const shape = at([
      [-18, -16 + drop * 0.4],
      [8, -18 + drop * 0.5],
      [25, -2 + drop * 0.8],
      [27, 20 + drop],
      [6, 24 + drop],
      [-16, 14 + drop],
    ]);
    inked(pen, shape, vertical(pen, y - 18, y + 24 + drop, lighten(tone, 0.5), tone, darken(tone, 0.45)), goldInk, 2.8);
    stroke(
      pen,
      at([
        [-15, 12 + drop],
        [6, 21 + drop],
        [26, 17 + drop],
      ]),
      5,
      gold.main,
    );
  }
  boss(pen, x + side * 5 * wide, y + 2, 9, '#b5483f');
}
