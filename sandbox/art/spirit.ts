import { blob, glow, inked, type Pen, type Point, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing } from './drawing';

const tones = ['#62b89a', '#e7a24e', '#7fb2e2', '#c58be0', '#e0716a', '#d8c05a'];
type Shape = 'drop' | 'flame' | 'lotus' | 'gourd';
const shapes: readonly Shape[] = ['drop', 'flame', 'lotus', 'gourd'];

interface Spirit {
  tone: string;
  shape: Shape;
}

/** Two dozen in a row all look different. */
export function spiritOf(id: string): Spirit {
  const number = Number.parseInt(id, 10) || 0;
  return { tone: tones[number % tones.length], shape: shapes[(number + Math.floor(number / 12)) % shapes.length] };
}

/** A spirit's face, for slots and heads. */
export function spiritHead(id: string): Drawing {
  return {
    width: 110,
    height: 110,
    draw(pen, width, height) {
      const spirit = spiritOf(id);
      const reach = Math.min(width, height);
      glow(pen, width / 2, height / 2, reach * 0.5, lighten(spirit.tone, 0.8), fade(spirit.tone, 0));
      pen.translate(width / 2, height * 0.58);
      pen.scale(reach / 200, reach / 200);
      drawSpirit(pen, spirit);
    },
  };
}

/** The being itself, its middle at the pen's. */
export function drawSpirit(pen: Pen, { tone, shape }: Spirit): void {
  const ink = darken(tone, 0.78);
  const fill = vertical(pen, -90, 70, lighten(tone, 0.65), lighten(tone, 0.2), tone);
  const outlines: Record<Shape, Point[]> = {
    drop: [
      [0, -104],
      [22, -54],
      [58, -8],
      [52, 42],
      [0, 66],
      [-52, 42],
      [-58, -8],
      [-22, -54],
    ],
    flame: [
      [-12, -106],
      [14, -72],
      [40, -92],
      [44, -46],
      [62, 0],
      [48, 46],
      [0, 66],
      [-48, 46],
      [-62, 0],
      [-44, -44],
      [-40, -74],
      [-20, -66],
    ],
    lotus: [
      [0, -58],
      [46, -38],
      [60, 4],
      [48, 44],
      [0, 66],
      [-48, 44],
      [-60, 4],
      [-46, -38],
    ],
    gourd: [
      [0, -100],
      [30, -82],
      [28, -46],
      [44, -26],
      [62, 14],
      [48, 54],
      [0, 68],
      [-48, 54],
      [-62, 14],
      [-44, -26],
      [-28, -46],
      [-30, -82],
    ],
  };
  if (shape === 'lotus') {
    for (const lean of [-40, 40, -20, 20, 0])
      inked(
        pen,
        [
          [lean * 0.5 - 12, -44],
          [lean * 1.3 - 8, -84],
          [lean * 1.5, -104 + Math.abs(lean) * 0.5],
          [lean * 1.3 + 8, -80],
          [lean * 0.5 + 12, -44],
        ],
        lighten('#e08f98', lean % 40 ? 0.4 : 0.2),
        '#6a2a34',
        2.6,
      );
  }
  inked(pen, outlines[shape], fill, ink, 3.4);
  stroke(pen, [-40, -6, -30, -34, -12, -48], 9, 'rgba(255,255,255,.7)');
  if (shape === 'drop' || shape === 'gourd') {
    for (const side of [-1, 1])
      inked(
        pen,
        [
          [0, -98],
          [side * 18, -122],
          [side * 42, -116],
          [side * 22, -98],
        ],
        '#7fb06a',
        '#2f4a2a',
        2.6,
      );
  }
  for (const [x, size] of [
    [14, 1],
    [-26, 0.86],
  ] as const) {
    blob(
      pen,
      [
        [x - 9 * size, 4],
        [x, -12 * size],
        [x + 9 * size, 4],
        [x, 17 * size],
      ],
      '#2a1c1c',
    );
    blob(
      pen,
      [
        [x - 5 * size, -1],
        [x - 1, -7 * size],
        [x + 2, -1],
        [x - 2, 4],
      ],
      '#ffffff',
    );
  }
  stroke(pen, [-14, 22, -7, 28, 1, 22], 4.4, '#5a2420');
  for (const x of [-42, 34])
    blob(
      pen,
      [
        [x - 9, 18],
        [x, 14],
        [x + 9, 18],
        [x, 23],
      ],
      fade('#e8736a', 0.5),
    );
  for (const side of [-1, 1])
    inked(
      pen,
      [
        [side * 50, 18],
        [side * 74, 10],
        [side * 78, 26],
        [side * 54, 36],
      ],
      lighten(tone, 0.3),
      ink,
      3,
    );
}
