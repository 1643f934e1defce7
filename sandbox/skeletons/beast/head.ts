import { blob, glow, inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten, mix } from '../../art/colour';
import { gold } from '../../art/style';
import { curl } from '../rig/ornaments';
import type { Beast } from './look';

const ink = '#241817';

/** The head is painted about the middle of the skull; the muzzle lies to the left. */
export function drawMane(pen: Pen, { curls, mane, fur, kind }: Beast): void {
  if (curls) {
    for (const [extra, shade] of [
      [4, true],
      [0, false],
    ] as const) {
      for (const [x, y] of [
        [-16, -74],
        [22, -78],
        [58, -60],
        [80, -26],
        [84, 14],
        [70, 50],
        [44, 76],
        [10, 82],
      ]) {
        pen.beginPath();
        pen.arc(x, y, 25 + extra, 0, Math.PI * 2);
        pen.fillStyle = shade
          ? darken(mane, 0.75)
          : vertical(pen, y - 25, y + 25, lighten(mane, 0.3), darken(mane, 0.15));
        pen.fill();
        if (!shade) curl(pen, x, y, 17, fade(lighten(mane, 0.65), 0.8), 5);
      }
    }
    return;
  }
  const length = kind === 'wolf' || kind === 'fox' ? 1.1 : 0.85;
  for (const [width, shade] of [
    [34, true],
    [27, false],
  ] as const) {
    for (let lock = 0; lock < 8; lock++) {
      const angle = -1.25 + lock * 0.36;
      const root: Point = [22 + Math.cos(angle) * 34, Math.sin(angle) * 46];
      const tip: Point = [22 + Math.cos(angle) * 98 * length, Math.sin(angle) * 92 * length + 12];
      stroke(
        pen,
        [root, [(root[0] + tip[0]) / 2 + 4, (root[1] + tip[1]) / 2 - 8], tip],
        width,
        shade ? darken(fur, 0.75) : lock % 2 ? mix(fur, mane, 0.5) : lighten(fur, 0.1),
        'start',
      );
    }
  }
}

export function drawJaw(pen: Pen, { fur, belly }: Beast): void {
  inked(
    pen,
    [10, 18, -10, 36, -48, 46, -72, 42, -74, 54, -50, 66, -10, 62, 22, 44],
    vertical(pen, 30, 66, mix(fur, belly, 0.7), darken(belly, 0.2)),
    darken(fur, 0.8),
    3,
  );
  inked(pen, [4, 26, -44, 42, -66, 41, -46, 52, 0, 46], '#b5483f', '#5a1f1c', 2);
  for (const x of [-60, -40])
    blob(
      pen,
      [
        [x - 5, 44],
        [x, 30],
        [x + 5, 44],
      ],
      '#fffaf0',
    );
}

export function drawSkull(pen: Pen, beast: Beast): void {
  const { fur, belly, mane, eyes, markings } = beast;
  drawEars(pen, beast);
  drawHorns(pen, beast);
  const skull: Point[] = [
    [-34, -52],
    [6, -66],
    [46, -52],
    [62, -10],
    [48, 32],
    [12, 46],
    [-20, 40],
    [-52, 34],
    [-82, 26],
    [-88, 4],
    [-68, -12],
    [-52, -24],
  ];
  inked(
    pen,
    skull,
    vertical(pen, -66, 46, lighten(fur, 0.32), fur, darken(fur, 0.16)),
    fade(darken(fur, 0.82), 0.95),
    3,
  );
  blob(pen, [-30, 4, -64, -6, -84, 6, -80, 24, -46, 34, -12, 36, 6, 18], belly);
  if (markings === 'stripes') {
    for (const y of [-54, -44, -34])
      stroke(
        pen,
        [
          [-14, y],
          [2, y + 5],
          [18, y],
        ],
        6,
        darken(mane, 0.5),
      );
    for (const y of [-8, 6, 20])
      stroke(
        pen,
        [
          [58, y],
          [46, y + 3],
          [34, y],
        ],
        8,
        darken(mane, 0.5),
        'start',
      );
  }
  blob(pen, [-88, -1, -78, -13, -66, -8, -70, 4, -82, 7], ink);
  glow(pen, -79, -7, 5, 'rgba(255,255,255,.8)', 'rgba(255,255,255,0)');
  stroke(pen, [-80, 8, -72, 24, -40, 30, -10, 26], 4, ink);
  for (const x of [-62, -34])
    blob(
      pen,
      [
        [x - 5, 25],
        [x, 42],
        [x + 5, 26],
      ],
      '#fffaf0',
    );
  for (const [x, size] of [
    [-4, 1],
    [-50, 0.72],
  ] as const)
    drawEye(pen, x, -18, size, eyes);
  for (const [x, size, lean] of [
    [2, 1, 1],
    [-50, 0.7, -0.6],
  ] as const) {
    const brow: Point[] = [
      [x - 22 * size, -32],
      [x, -43],
      [x + 26 * size * lean, -48],
      [x + 36 * size * lean, -62],
    ];
    stroke(pen, brow, 15 * size, darken(mane, 0.7), 'start');
    stroke(pen, brow, 10 * size, lighten(mane, 0.15), 'start');
  }
}

function drawEye(pen: Pen, x: number, y: number, size: number, colour: string): void {
  const at = (points: Point[]): Point[] => points.map(([dx, dy]) => [x + dx * size, y + dy * size]);
  inked(
    pen,
    at([
      [-17, 4],
      [-4, -11],
      [15, -6],
      [11, 8],
      [-6, 10],
    ]),
    '#fffdf2',
    ink,
    2.4,
  );
  blob(
    pen,
    at([
      [-9, 0],
      [-2, -9],
      [7, -3],
      [4, 7],
      [-5, 7],
    ]),
    colour,
  );
  blob(
    pen,
    at([
      [-4, 0],
      [-1, -6],
      [3, -1],
      [0, 5],
    ]),
    '#140e0e',
  );
  blob(
    pen,
    at([
      [-7, -4],
      [-4, -7],
      [-2, -4],
      [-5, -2],
    ]),
    '#ffffff',
  );
}

function drawEars(pen: Pen, { ears, fur }: Beast): void {
  const shapes: Record<Beast['ears'], Point[]> = {
    round: [
      [24, -48],
      [24, -78],
      [46, -88],
      [64, -70],
      [56, -40],
    ],
    pointed: [
      [16, -50],
      [28, -92],
      [50, -108],
      [58, -70],
      [50, -38],
    ],
    long: [
      [12, -50],
      [26, -112],
      [56, -138],
      [66, -88],
      [52, -38],
    ],
  };
  for (const far of [true, false]) {
    const shift = far ? -56 : 0;
    const shape = shapes[ears].map(([x, y]): Point => [x * (far ? 0.8 : 1) + shift, y]);
    const middle: Point = [shape.reduce((sum, [x]) => sum + x, 0) / 5, shape.reduce((sum, [, y]) => sum + y, 0) / 5];
    inked(pen, shape, far ? darken(fur, 0.2) : fur, darken(fur, 0.8), 3);
    blob(
      pen,
      shape.map(([x, y]): Point => [middle[0] + (x - middle[0]) * 0.55, middle[1] + (y - middle[1]) * 0.6]),
      '#e2a696',
    );
  }
}

function drawHorns(pen: Pen, { horns }: Beast): void {
  const lines: Record<Beast['horns'], Point[][]> = {
    none: [],
    antlers: [
      [
        [6, -54],
        [16, -96],
        [44, -126],
        [52, -166],
      ],
      [
        [24, -108],
        [10, -130],
        [12, -152],
      ],
      [
        [44, -128],
        [68, -132],
        [84, -150],
      ],
    ],
    bow: [
      [
        [10, -52],
        [40, -84],
        [42, -124],
        [10, -146],
      ],
    ],
    single: [
      [
        [-6, -58],
        [4, -104],
        [-12, -156],
      ],
    ],
  };
  for (const far of [true, false]) {
    for (const [extra, tone] of [
      [6, '#3a2614'],
      [0, far ? gold.dark : gold.main],
    ] as const) {
      lines[horns].forEach((line, branch) => {
        stroke(
          pen,
          line.map(([x, y]): Point => [x + (far ? -42 : 0), y]),
          (branch ? 13 : 20) + extra,
          tone,
          'start',
        );
      });
    }
  }
}

export function drawLids(pen: Pen, { fur }: Beast): void {
  for (const [x, size] of [
    [-4, 1],
    [-50, 0.72],
  ] as const) {
    blob(
      pen,
      [
        [x - 20 * size, -16],
        [x - 4, -34],
        [x + 18 * size, -27],
        [x + 15 * size, -6],
        [x - 6 * size, -4],
      ],
      fur,
    );
    stroke(
      pen,
      [
        [x - 17 * size, -14],
        [x - 2, -9],
        [x + 15 * size, -15],
      ],
      4,
      ink,
    );
  }
}
