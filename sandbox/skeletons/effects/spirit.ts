import { blob, inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import { Random } from '../../art/random';
import type { Act, Effect, Part, State } from './effect';
import { bump, burst, drift, hold, out, pop, span, wave } from './moves';
import { glow, matter, petal, ring, spark, thread } from './sprites';

const tones = ['#62b89a', '#e7a24e', '#7fb2e2', '#c58be0', '#e0716a', '#d8c05a'];
type Shape = 'drop' | 'flame' | 'lotus' | 'gourd';
const shapes: readonly Shape[] = ['drop', 'flame', 'lotus', 'gourd'];

/** A small being that floats beside its master: a body with a face, a trail of light and a ring about it. */
export function spirit(id: string): Effect {
  const random = new Random(`spirit ${id}`);
  const tone = random.pick(tones);
  const body = matter(180, 220, (pen) => drawBody(pen, tone, random.pick(shapes)));
  const aura = [
    hold(glow(tone, 330, 0.55), { y: MIDDLE }, { alpha: 0.4, rounds: 2 }),
    hold(ring(lighten(tone, 0.3), 92, 5), { y: MIDDLE + 44, stretch: 0.3 }, { size: 0.06 }),
  ];
  const trail = [0, 1, 2].map(
    (index): Part => ({
      sprite: thread(tone, 130, 22),
      at: (way) => ({
        x: (index - 1) * 26 + wave(way, index / 3) * 9,
        y: MIDDLE + 104,
        turn: 90 + wave(way, index / 3 + 0.2) * 12,
        alpha: 0.7,
      }),
    }),
  );
  const bits = drift(spark(tone, 32), { count: 6, width: 190, height: 150, way: [0, -60], at: [0, MIDDLE], seed: id });
  const act = (length: number, pose: (way: number) => State, more: Part[] = []): Act => ({
    length,
    parts: [...aura, ...trail, { sprite: body, at: (way) => ({ y: MIDDLE, ...pose(way) }) }, ...bits, ...more],
  });
  const main = act(2600, (way) => ({ y: MIDDLE + wave(way) * 9, turn: wave(way, 0.2) * 3 }));
  const strike = act(
    700,
    (way) => ({
      x: -90 * bump(span(way, 0.25, 0.8)) + 30 * bump(span(way, 0, 0.3)),
      turn: -24 * bump(way),
      size: 1 + bump(span(way, 0.25, 0.6)) * 0.14,
    }),
    [
      ...burst(petal(lighten(tone, 0.3), 34), {
        count: 9,
        reach: 260,
        from: 0.35,
        fan: [140, 220],
        spin: 300,
        seed: id,
      }),
    ],
  );
  const wonder = act(1200, (way) => ({ y: MIDDLE - bump(way) * 60, turn: out(way) * 360 }), [
    pop(ring(tone, 160, 12), { from: 0.4, small: 0.2, large: 1.4, y: MIDDLE }),
  ]);
  const hit = act(420, (way) => ({ x: 26 * bump(way), turn: 18 * bump(way), stretch: 1 - 0.12 * bump(way) }));
  const dead = act(1000, (way) => ({
    y: MIDDLE + 110 * way ** 2,
    turn: 100 * way,
    size: 1 - 0.5 * way,
    alpha: 1 - span(way, 0.5, 1),
  }));
  const guard = act(1100, (way) => ({ y: MIDDLE + wave(way) * 6, turn: -8 }));
  const travel = act(900, (way) => ({ y: MIDDLE + wave(way) * 7, turn: -14 + wave(way, 0.2) * 4 }));
  return {
    width: 200,
    height: 260,
    main,
    acts: {
      idle: main,
      animation: main,
      idle1: guard,
      move: travel,
      move1: travel,
      attack: strike,
      attack2: strike,
      skill1: wonder,
      skill2: strike,
      skill3: wonder,
      skill4: wonder,
      hit,
      dead,
      show: wonder,
      show1: wonder,
      animation2: wonder,
    },
  };
}

/** How far the body floats above the ground. */
const MIDDLE = -150;

function drawBody(pen: Pen, tone: string, shape: Shape): void {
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
