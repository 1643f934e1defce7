/*
 * Paints what hangs from the shoulders: a closed cape with folds and a border, or a scarf made of
 * three open bands. Both take their points from the measured body, so they widen with the build
 * and lengthen with the legs. Each works from the large shape to the fine lines, as later strokes
 * lie on earlier ones.
 */
import { inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten, mix } from '../../art/colour';
import type { Person } from '../../art/figure/person';
import { foldLine } from './gown';
import type { Measure } from './measure';

/** A cape that falls from the shoulders to the calves. */
export function drawCape(pen: Pen, { trim, lining }: Person, { neck, hip, shoulders, hem }: Measure): void {
  const cloth = mix(trim, '#8e2f2a', 0.45);
  // Heights are negative, so a share of the hip's height lies above the ground: a hip at -158 ends
  // the cape near -38.
  const [top, end] = [neck[1] + 14, hip[1] * 0.24];
  const shape: Point[] = [
    [-shoulders * 0.7, top],
    [shoulders * 0.86, top],
    [shoulders * 1.3, top + (end - top) * 0.4],
    [hem * 1.42, end - 16],
    [hem * 0.8, end + 6],
    [hem * 0.1, end - 8],
    [-hem * 0.5, end + 4],
    [-hem * 0.98, end - 18],
    [-shoulders, top + (end - top) * 0.4],
  ];
  inked(pen, shape, vertical(pen, top, end, darken(cloth, 0.35), cloth, darken(cloth, 0.2)), darken(cloth, 0.78), 2.6);
  pen.save();
  // The clip takes the current path, which must still be the outline from inked; a new path in
  // between would cut the folds and border to another shape.
  pen.clip();
  for (const [from, to] of [
    [-0.5, -0.72],
    [0, -0.2],
    [0.5, 0.4],
    [0.9, 0.95],
  ] as const) {
    const line: Point[] = [
      [shoulders * from, top + 30],
      [shoulders * from * 1.3, (top + end) / 2],
      [hem * to, end],
    ];
    foldLine(pen, cloth, line, 6);
  }
  // Points 3 to 7 are the lower edge from right to left, so adding a point to the shape means
  // adjusting this slice.
  const border = shape.slice(3, 8).map(([x, y]): Point => [x, y - 5]);
  stroke(pen, border, 13, lighten(lining, 0.1));
  pen.restore();
}

/** A long silk scarf that lies over both arms and floats behind. */
export function drawScarf(pen: Pen, { trim }: Person, { waist, hip, belt, hem }: Measure): void {
  const silk = lighten(trim, 0.5);
  const deep = hip[1] * 0.3;
  const lines: Point[][] = [
    [
      [-belt * 1.5, waist[1] - 24],
      [-belt * 0.9, hip[1] + 18],
      [belt * 0.9, hip[1] + 22],
      [belt * 1.7, waist[1] - 20],
    ],
    [
      [belt * 1.6, waist[1] - 24],
      [belt * 2.6, hip[1] + 10],
      [hem * 1.16, hip[1] * 0.6],
      [hem * 1.6, deep],
    ],
    [
      [-belt * 1.5, waist[1] - 24],
      [-belt * 2.2, hip[1] + 14],
      [-hem * 1.02, hip[1] * 0.62],
      [-hem * 1.3, deep * 1.3],
    ],
  ];
  for (const line of lines) {
    // The dark band is 5 wider than the silk over it and leaves a rim of 2.5 on either side.
    stroke(pen, line, 25, fade(darken(trim, 0.55), 0.85));
    stroke(pen, line, 20, fade(silk, 0.95));
    stroke(
      pen,
      line.map(([x, y]): Point => [x + 3, y + 2]),
      5,
      fade(darken(silk, 0.28), 0.6),
    );
    stroke(
      pen,
      line.map(([x, y]): Point => [x - 4, y - 2]),
      3,
      'rgba(255,255,255,.75)',
    );
  }
}
