import { contour, curve, inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten, mix } from '../../art/colour';
import { curl } from '../rig/ornaments';
import type { Beast } from './look';
import type { Frame, Paw } from './measure';

const outline = (colour: string) => fade(darken(colour, 0.8), 0.95);

export function drawTrunk(pen: Pen, beast: Beast, { neck, trunk, tail, head }: Frame): void {
  const { fur, belly, bulk } = beast;
  const [back, under] = [trunk[1] - 26 * bulk, trunk[1] + 94 * bulk];
  const shape: Point[] = [
    [head[0] + 20, head[1] + 8],
    [head[0] + 64, head[1] - 4],
    [neck[0] + 40, back - 4],
    [trunk[0], back + 6],
    [tail[0] - 34, back - 6],
    [tail[0] + 10, back + 22],
    [tail[0] + 14, trunk[1] + 46],
    [tail[0] - 30, under - 8],
    [trunk[0] + 6, under - 14],
    [neck[0] + 26, under + 4],
    [neck[0] - 20, under - 14],
    [neck[0] - 34, trunk[1] + 18],
    [head[0] + 4, head[1] + 60],
  ];
  inked(pen, shape, vertical(pen, back - 60, under, lighten(fur, 0.22), fur, darken(fur, 0.24)), outline(fur), 3);
  pen.save();
  pen.clip();
  const pale: Point[] = [
    [head[0] - 20, head[1] + 50],
    [neck[0] + 12, trunk[1] + 20],
    [trunk[0], under - 34 * bulk],
    [tail[0], under - 20],
    [trunk[0], under + 30],
    [neck[0] - 60, under + 20],
  ];
  pen.beginPath();
  curve(pen, pale, true);
  pen.fillStyle = fade(belly, 0.85);
  pen.fill();
  drawMarkings(pen, beast, neck[0], tail[0], back, under);
  pen.restore();
}

function drawMarkings(
  pen: Pen,
  { markings, fur, mane }: Beast,
  from: number,
  to: number,
  top: number,
  bottom: number,
): void {
  const dark = mix(fur, darken(mane, 0.5), 0.75);
  if (markings === 'stripes') {
    for (let x = from + 20; x < to; x += 33) {
      stroke(
        pen,
        [
          [x, top - 6],
          [x + 12, top + 30],
          [x + 4, top + 62],
        ],
        14,
        dark,
        'start',
      );
      stroke(
        pen,
        [
          [x + 16, bottom + 4],
          [x + 10, bottom - 26],
          [x + 16, bottom - 42],
        ],
        9,
        fade(dark, 0.8),
        'start',
      );
    }
  }
  if (markings === 'scales') {
    for (let row = 0, y = top; y < bottom - 30; row++, y += 15) {
      for (let x = from - 40 + (row % 2) * 11; x < to + 20; x += 22) {
        pen.beginPath();
        pen.arc(x, y, 12, 0.1, Math.PI - 0.1);
        contour(pen, 2.4, fade(darken(fur, 0.5), 0.6));
      }
    }
  }
  if (markings === 'clouds') {
    for (const [x, y] of [
      [from + 44, top + 40],
      [(from + to) / 2 + 20, top + 34],
      [to - 26, top + 44],
    ] as const)
      curl(pen, x, y, 19, fade(lighten(fur, 0.6), 0.75), 5);
  }
}

export function drawPaw(pen: Pen, beast: Beast, { top, knee, foot, hind, near }: Paw): void {
  const { bulk, hooves, mane } = beast;
  const fur = near ? beast.fur : darken(beast.fur, 0.24);
  const [thick, thin] = [(hind ? 40 : 30) * bulk, (hooves ? 12 : 16) * bulk];
  const leg: Point[] = [
    [top[0] - thick * 0.8, top[1] - 34],
    [top[0] + thick * 0.8, top[1] - 38],
    [knee[0] + thin * 1.25, knee[1] - 4],
    [foot[0] + thin * 1.05, foot[1] - 4],
    [foot[0] - thin * 1.05, foot[1] - 4],
    [knee[0] - thin * 1.2, knee[1]],
  ];
  inked(pen, leg, vertical(pen, top[1], foot[1], fur, darken(fur, 0.1), darken(fur, 0.25)), outline(beast.fur), 3);
  // The top of the leg grows out of the body without a line.
  pen.save();
  pen.globalCompositeOperation = 'destination-out';
  pen.fillStyle = vertical(pen, top[1] - 38, top[1] - 4, 'rgba(0,0,0,1)', 'rgba(0,0,0,0)');
  pen.fillRect(top[0] - 90, top[1] - 80, 180, 84);
  pen.restore();
  if (beast.markings === 'stripes')
    for (const share of [0.35, 0.6])
      stroke(
        pen,
        [
          [knee[0] - thin, top[1] + (foot[1] - top[1]) * share],
          [knee[0], top[1] + (foot[1] - top[1]) * share + 5],
          [knee[0] + thin, top[1] + (foot[1] - top[1]) * share],
        ],
        8,
        fade(darken(mane, 0.4), 0.8),
      );
  drawFoot(pen, beast, fur, foot, thin);
}

function drawFoot(pen: Pen, { hooves, mane, belly }: Beast, fur: string, [x, y]: Point, thin: number): void {
  if (hooves) {
    inked(
      pen,
      [
        [x - thin * 1.2, y - 12],
        [x + thin * 1.1, y - 12],
        [x + thin * 1.4, y + 12],
        [x - thin * 1.7, y + 12],
      ],
      vertical(pen, y - 12, y + 12, lighten(mane, 0.2), darken(mane, 0.5)),
      darken(mane, 0.8),
      2.8,
    );
    for (const side of [-1, 1]) curl(pen, x + side * thin * 1.3, y - 22, 10, lighten(mane, 0.25), 6);
    return;
  }
  inked(
    pen,
    [
      [x - thin * 1.9, y + 4],
      [x - thin * 1.5, y - 13],
      [x, y - 17],
      [x + thin * 1.3, y - 11],
      [x + thin * 1.4, y + 10],
      [x - thin * 1.6, y + 12],
    ],
    vertical(pen, y - 17, y + 12, lighten(fur, 0.25), mix(fur, belly, 0.4)),
    outline(fur),
    3,
  );
  for (const toe of [-1.1, -0.4, 0.3])
    stroke(
      pen,
      [
        [x + thin * toe, y - 1],
        [x + thin * toe - 2, y + 5],
        [x + thin * toe - 1, y + 11],
      ],
      3,
      fade(darken(fur, 0.7), 0.8),
    );
}

export function drawTail(pen: Pen, { tail, fur, mane, belly, bulk }: Beast, { tail: root }: Frame): void {
  const line: Point[] = [
    [root[0] - 12, root[1] + 6],
    [root[0] + 56, root[1] - 26],
    [root[0] + 96, root[1] - 78],
    [root[0] + 104, root[1] - 150],
  ];
  if (tail === 'brush') {
    for (const [width, tone] of [
      [74 * bulk, outline(fur)],
      [67 * bulk, fur],
      [34 * bulk, lighten(fur, 0.3)],
    ] as const)
      stroke(pen, line, width, tone);
    stroke(pen, line.slice(2), 30 * bulk, belly);
    return;
  }
  const rope = [...line.slice(0, 3), [root[0] + 100, root[1] - 112] as Point];
  for (const [width, tone] of [
    [25, outline(fur)],
    [19, fur],
  ] as const) {
    pen.beginPath();
    curve(pen, rope);
    pen.lineWidth = width * bulk;
    pen.lineCap = 'round';
    pen.strokeStyle = tone;
    pen.stroke();
  }
  if (tail === 'rope') return;
  const [x, y] = [root[0] + 102, root[1] - 118];
  const locks = tail === 'flame' ? [-40, -20, 0, 20, 40] : [-26, -9, 9, 26];
  for (const [extra, dark] of [
    [6, true],
    [0, false],
  ] as const) {
    for (const lean of locks) {
      const tip: Point = [x + lean * 1.15, y - 84 + Math.abs(lean)];
      stroke(
        pen,
        [[x, y + 12], [x + lean * 0.9, y - 22], tip],
        25 + extra,
        dark ? outline(mane) : lean % 20 ? mane : lighten(mane, 0.3),
        'start',
      );
    }
  }
}
