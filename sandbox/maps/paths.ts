import { contour, curve, glow, inked, type Pen, type Point, vertical } from '../art/brush';
import { darken, fade, lighten, mix } from '../art/colour';
import type { Drawing } from '../art/drawing';
import { Random } from '../art/random';
import { drawPineTree, drawShade, drawTree, drawTuft } from '../art/scenery/greenery';
import { drawMist } from '../art/scenery/sights';

// The maps that players explore step by step: their ways lead where the sandbox has its places.

/** The places of the maze, from the entrance on, and where the way goes on from each. */
export const mazePlan: readonly { x: number; y: number; next: readonly number[] }[] = [
  { x: 360, y: 1860, next: [2, 3] },
  { x: 190, y: 1680, next: [4] },
  { x: 530, y: 1660, next: [5] },
  { x: 200, y: 1440, next: [6] },
  { x: 520, y: 1420, next: [6] },
  { x: 360, y: 1230, next: [7, 8] },
  { x: 180, y: 1040, next: [9] },
  { x: 540, y: 1020, next: [9] },
  { x: 360, y: 820, next: [10] },
  { x: 360, y: 560, next: [] },
];

/** Ways in layers: their shadows, their edges and their stones. */
function drawWays(pen: Pen, lines: readonly (readonly Point[])[], width: number, tone: string) {
  for (const [share, colour, dy] of [
    [1.25, fade(darken(tone, 0.6), 0.3), 7],
    [1, darken(tone, 0.32), 3],
    [0.86, tone, 0],
    [0.4, fade(lighten(tone, 0.35), 0.5), -2],
  ] as const) {
    pen.save();
    pen.translate(0, dy);
    pen.lineCap = 'round';
    pen.beginPath();
    for (const line of lines) curve(pen, line);
    contour(pen, width * share, colour);
    pen.restore();
  }
}

const leaves = ['#6f9470', '#86a574', '#c98a6c', '#7c9c74'];

/** A valley from above: moss, old trees and a way that forks. */
export function mazeGround(seed: string): Drawing {
  const size = { width: 720, height: 2048 };
  return {
    ...size,
    draw(pen, width, height) {
      pen.scale(width / size.width, height / size.height);
      const random = new Random(`maze ${seed}`);
      const moss = random.pick(['#a3b39a', '#b3ab92', '#9fb0ae']);
      pen.fillStyle = vertical(pen, 0, size.height, lighten(moss, 0.25), moss, darken(moss, 0.22));
      pen.fillRect(0, 0, size.width, size.height);
      for (let spot = 0; spot < 170; spot++) {
        const [x, y] = [random.between(0, size.width), random.between(0, size.height)];
        if (spot % 2) drawShade(pen, x, y, random.between(50, 150), 0.1);
        else glow(pen, x, y, random.between(50, 120), fade(lighten(moss, 0.5), 0.16), fade(moss, 0));
      }
      const ways = mazePlan.flatMap(({ x, y, next }) =>
        next.map((place): Point[] => {
          const goal = mazePlan[place - 1];
          return [
            [x, y],
            [(x + goal.x) / 2 + random.between(-36, 36), (y + goal.y) / 2],
            [goal.x, goal.y],
          ];
        }),
      );
      drawWays(pen, ways, 54, '#cfc3a4');
      drawGrowth(pen, random, size.width, size.height);
      for (const y of [40, 300, 2000]) drawMist(pen, random, size.width, y, 200, '#f2efe2', 0.75);
    },
  };
}

/** How far a point is from the nearest way. */
function clearance(x: number, y: number) {
  const gaps = mazePlan.flatMap((from) =>
    from.next.flatMap((place) => {
      const to = mazePlan[place - 1];
      return [0, 0.25, 0.5, 0.75, 1].map((way) =>
        Math.hypot(from.x + (to.x - from.x) * way - x, (from.y + (to.y - from.y) * way - y) * 1.2),
      );
    }),
  );
  return Math.min(...gaps);
}

function drawGrowth(pen: Pen, random: Random, width: number, height: number) {
  for (let y = 120; y < height + 60; y += 13) {
    const x = random.between(-20, width + 20);
    const room = clearance(x, y - 20);
    if (room < 70) continue;
    if (room < 112) drawTuft(pen, random, x, y, random.between(9, 15));
    else if (random.chance(0.4)) drawPineTree(pen, random, x, y, random.between(54, 84));
    else drawTree(pen, random, x, y, random.between(50, 76), random.pick(leaves));
  }
}

/** The icy path climbs so much in each of its columns, which all have the same pictures. */
export const iceColumn = { width: 720, height: 2637, rise: 410 };
const TILE = 879;
/** Where the way is at the left edge of a column. */
const WAY = 1560;
const SWAY = 46;

const sway = (x: number) => SWAY * Math.sin((2 * Math.PI * x) / iceColumn.width);

/** How high the way lies at a point of the whole map, whose first column begins at 820. */
export const icyWayAt = (x: number) => 2 * iceColumn.rise + WAY - (x * iceColumn.rise) / iceColumn.width + sway(x);

const colds = [
  { snow: '#e3ebee', ice: '#a9cbd8', deep: '#6f8fa3' },
  { snow: '#e6dfe4', ice: '#b9b6d2', deep: '#7b7399' },
  { snow: '#b9c8d6', ice: '#7fa6c4', deep: '#3f5674' },
];

/** One of the three pictures of a column, from the top. What leaves it on the right comes in on the left, further down. */
export function iceTile(difficulty: number, row: number): Drawing {
  return {
    width: iceColumn.width,
    height: TILE,
    draw(pen, width, height) {
      pen.scale(width / iceColumn.width, height / TILE);
      pen.translate(0, -row * TILE);
      const cold = colds[(difficulty - 1) % colds.length];
      drawSnow(pen, cold);
      for (const column of [-1, 0, 1]) {
        pen.save();
        pen.translate(column * iceColumn.width, -column * iceColumn.rise);
        drawHeights(pen, new Random(`ice ${difficulty}`), cold);
        pen.restore();
      }
    },
  };
}

type Cold = (typeof colds)[number];

/** All that goes on and on, along the slope. */
function drawSnow(pen: Pen, { snow, ice, deep }: Cold) {
  const { width, height, rise } = iceColumn;
  pen.save();
  pen.transform(1, -rise / width, 0, 1, 0, 0);
  pen.fillStyle = vertical(pen, 0, height + rise, mix(deep, snow, 0.5), snow, snow, mix(ice, snow, 0.4), deep);
  pen.fillRect(0, -10, width, height + rise + 20);
  const line = Array.from({ length: 13 }, (_, step): Point => {
    const x = (step - 2) * 90;
    return [x, WAY + sway(x)];
  });
  drawWays(pen, [line], 150, mix(ice, snow, 0.45));
  for (const [dy, strength] of [
    [-560, 0.5],
    [420, 0.6],
  ] as const) {
    const ridge = line.map(([x, y]): Point => [x, y + dy + sway(x + 200) * 0.6]);
    pen.beginPath();
    curve(pen, ridge);
    contour(pen, 34, fade(deep, strength * 0.4));
    pen.beginPath();
    curve(
      pen,
      ridge.map(([x, y]): Point => [x, y - 14]),
    );
    contour(pen, 18, fade(lighten(snow, 0.6), strength));
  }
  pen.restore();
}

/** Crystals and snowy pines, beside the way. */
function drawHeights(pen: Pen, random: Random, { snow, ice, deep }: Cold) {
  const { width, height, rise } = iceColumn;
  for (let y = -rise; y < height + rise; y += 46) {
    const x = random.between(0, width);
    const gap = Math.abs(y - (WAY - (x * rise) / width + sway(x)));
    const [isPine, size] = [random.chance(0.5), random.between(60, 120)];
    if (gap < 150) continue;
    if (isPine) {
      drawPineTree(pen, random, x, y, size * 0.8);
      glow(pen, x, y - size * 0.6, size * 0.55, fade(snow, 0.55), fade(snow, 0));
    } else drawCrystal(pen, random, x, y, size, ice, deep);
  }
}

function drawCrystal(pen: Pen, random: Random, x: number, y: number, size: number, ice: string, deep: string) {
  drawShade(pen, x, y, size * 0.6);
  for (const side of [-1, 1, 0]) {
    const [foot, tall] = [x + side * size * 0.24, size * (side ? 0.62 : 1) * random.between(0.85, 1.1)];
    const half = size * 0.13;
    const tip: Point = [foot + side * size * 0.16, y - tall];
    const body: Point[] = [
      [foot - half, y],
      [foot - half * 1.2, y - tall * 0.6],
      tip,
      [foot + half * 1.2, y - tall * 0.62],
      [foot + half, y],
    ];
    pen.beginPath();
    for (const [px, py] of body) pen.lineTo(px, py);
    pen.closePath();
    pen.fillStyle = vertical(pen, y - tall, y, lighten(ice, 0.7), ice, mix(ice, deep, 0.5));
    pen.fill();
    contour(pen, 1.6, fade(deep, 0.7));
    inked(
      pen,
      [
        [foot - half * 0.3, y - 6],
        [foot - half * 0.2, y - tall * 0.6],
        [tip[0], tip[1] + 8],
      ],
      fade('#ffffff', 0.35),
      fade('#ffffff', 0.5),
    );
  }
}

/** What one stands on at a place of the maze. */
export function steppingStone(variant: number): Drawing {
  return {
    width: 150,
    height: 40,
    draw(pen, width, height) {
      const tone = variant ? '#d9d1b8' : '#c9cfc0';
      for (const [dy, share, fill] of [
        [5, 1, darken(tone, 0.5)],
        [0, 1, vertical(pen, 0, height, lighten(tone, 0.4), tone)],
        [0, 0.78, fade(darken(tone, 0.2), 0.35)],
        [0, 0.72, tone],
      ] as const) {
        pen.beginPath();
        pen.ellipse(width / 2, height / 2 - 3 + dy, (width / 2 - 3) * share, (height / 2 - 6) * share, 0, 0, 7);
        pen.fillStyle = fill;
        pen.fill();
      }
    },
  };
}

/** Lies over a map that is done with. */
export const shade = (): Drawing => ({
  width: 8,
  height: 8,
  draw(pen, width, height) {
    pen.fillStyle = 'rgba(0,0,0,.4)';
    pen.fillRect(0, 0, width, height);
  },
});
