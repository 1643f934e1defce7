/*
 * Paints one leg per call: tapering trousers with a crease under the knee, then the boot on top.
 * Half the breadth of the thigh sets the spread of both, so broad people get broad legs and boots.
 * The boot has to come last, since its shaft covers the cut end of the trousers 24 above the foot.
 */
import { inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import type { Person } from '../../art/figure/person';
import type { Limbs } from './measure';

export function drawLeg(pen: Pen, { cloth, lining, trim }: Person, limbs: Limbs, side: number, wide: number): void {
  // A side of zero or less is the far leg: its trousers darken by 0.53 instead of 0.28, which sets
  // it behind the near one.
  const shade = side > 0 ? 0 : 0.25;
  const trousers = darken(lining, 0.28 + shade);
  const [thigh, knee, foot] = [limbs.thigh, limbs.knee, limbs.foot];
  const half = 17 * wide;
  const leg: Point[] = [
    [thigh[0] - half, thigh[1]],
    [thigh[0] + half, thigh[1]],
    [knee[0] + half * 0.92, knee[1]],
    [foot[0] + half * 0.72, foot[1] - 24],
    [foot[0] - half * 0.72, foot[1] - 24],
    [knee[0] - half * 0.98, knee[1]],
  ];
  inked(
    pen,
    leg,
    vertical(pen, thigh[1], foot[1], lighten(trousers, 0.12), darken(trousers, 0.2)),
    fade(darken(trousers, 0.75), 0.95),
    2.6,
  );
  stroke(
    pen,
    [
      [knee[0] - half * 0.7, knee[1] + 4],
      [knee[0], knee[1] + 9],
      [knee[0] + half * 0.6, knee[1] + 3],
    ],
    2.4,
    fade(darken(trousers, 0.6), 0.7),
  );
  drawBoot(pen, darken(cloth, 0.55 + shade * 0.5), darken(trim, shade), foot, half);
}

function drawBoot(pen: Pen, leather: string, trim: string, [x, y]: Point, half: number): void {
  // The shaft follows the breadth: 44 above the foot at a half of 17, about 36 at 13.9.
  const top = y - 44 * (half / 17);
  // The toe reaches left, where the figure looks. With the foot at y -10 the sole lands on the
  // ground at 0.
  const boot: Point[] = [
    [x - half * 0.86, top],
    [x + half * 0.86, top + 2],
    [x + half * 0.82, y - 12],
    [x + half * 0.96, y + 6],
    [x + half * 0.6, y + 10],
    [x - half * 1.3, y + 10],
    [x - half * 1.95, y + 7],
    [x - half * 1.75, y - 3],
    [x - half * 0.8, y - 12],
  ];
  inked(pen, boot, vertical(pen, top, y + 10, lighten(leather, 0.28), leather, darken(leather, 0.3)), '#17110f', 2.6);
  stroke(
    pen,
    [
      [x - half * 1.9, y + 8],
      [x - half * 0.5, y + 9.5],
      [x + half * 0.9, y + 8],
    ],
    5,
    '#e8ddc6',
  );
  stroke(
    pen,
    [
      [x - half, top + 3],
      [x, top + 6],
      [x + half, top + 4],
    ],
    7,
    trim,
  );
}
