import { type Pen, stroke } from '../../art/brush';
import { type BuildingKind, building } from '../../art/scenery/building';
import type { Effect, Part, Sprite } from './effect';
import { fire } from './fights';
import { picture } from './interface';
import { bump, drift, hold, span, wave } from './moves';
import { glow, light, matter, petal, puff, spark } from './sprites';

/** The buildings of the city and what stirs about them. A building stands on its origin. */

const ember = '#ee7a33';
const gold = '#f0cf86';

const actions = ['animation'];

/** Phones show the city larger than it is drawn. */
const FINE = 1.5;

function house(kind: BuildingKind, look: number, life: Part[], length = 6000): Effect {
  const drawing = building(kind, look);
  const walls = hold(picture(drawing, 1, FINE), { y: -drawing.height / 2 });
  return { width: drawing.width, height: drawing.height, main: { length, parts: [walls, ...life] }, actions };
}

const glints = (tone: string, width: number, y: number, count = 4) =>
  drift(spark(tone, 26), { count, width, height: 60, way: [0, -40], at: [0, y], seed: tone });

const lit = (x: number, y: number, size: number, behind = 0) =>
  hold(glow('#ffb860', size, 0.5), { x, y }, { alpha: 0.5, rounds: 3, behind });

const smoke = (x: number, y: number) =>
  drift(puff('#efe9dc', 74), {
    count: 5,
    width: 14,
    height: 10,
    way: [60, -150],
    at: [x + 30, y - 75],
    size: [0.5, 1.2],
    alpha: 0.6,
    spin: 60,
    seed: 'chimney',
  });

/** A fire that lasts for several rounds of its own within a longer act. */
function flames(x: number, y: number, size: number, rounds: number): Part[] {
  return fire(ember, size).main.parts.map(({ sprite, at }) => ({
    sprite,
    at(way) {
      const state = at((way * rounds) % 1);
      return { ...state, x: (state.x ?? 0) + x, y: (state.y ?? 0) + y, alpha: (state.alpha ?? 1) * 0.6 };
    },
  }));
}

/** Cranes that cross the whole city. */
function cranes(): Effect {
  const crane = matter(64, 40, drawCrane, FINE);
  const flock = [
    [0, 0, 1],
    [-70, 26, 0.86],
    [-76, -28, 0.82],
    [-146, 50, 0.74],
    [-150, -6, 0.78],
  ] as const;
  const parts = flock.map(
    ([dx, dy, size], index): Part => ({
      sprite: crane,
      at: (way) => ({
        x: -860 + 1900 * way + dx,
        y: dy - 90 * way + wave(way, index / 5, 5) * 7,
        size,
        stretch: 0.55 + 0.45 * wave(way, index / 5, 17),
        alpha: Math.min(span(way, 0, 0.04), 1 - span(way, 0.96, 1)),
      }),
    }),
  );
  return { width: 200, height: 100, main: { length: 26_000, parts }, actions };
}

function drawCrane(pen: Pen): void {
  const [white, dark] = ['#fbfaf4', '#4b5a58'];
  for (const side of [-1, 1]) {
    stroke(pen, [0, 2, side * 12, -10, side * 29, -8], 9, white, 'start');
    stroke(pen, [side * 16, -9, side * 24, -9, side * 31, -6], 4, dark, 'start');
  }
  stroke(pen, [-12, 5, 0, 3, 12, 2, 24, 4], 6, white);
  stroke(pen, [21, 3, 25, 4, 30, 5], 2.6, '#c8683e');
}

/** Light that runs down a waterfall of this size, and the spray at its foot. */
function fall(width: number, height: number): Effect {
  const thread: Sprite = light(12, 90, 0.7, (pen) => stroke(pen, [0, -44, 0, 0, 0, 44], 7, 'rgba(255,255,255,.6)'));
  const run = Array.from({ length: 8 }, (_, index): Part => {
    const x = (((index * 0.618) % 1) - 0.5) * width;
    return {
      sprite: thread,
      at(way) {
        const own = (way + index / 8) % 1;
        return { x: x * (1 + own * 0.3), y: 30 + own * (height - 50), alpha: 0.8 * bump(own) };
      },
    };
  });
  const spray = drift(puff('#ffffff', 70), {
    count: 4,
    width: width * 1.6,
    height: 16,
    way: [0, -34],
    at: [0, height],
    alpha: 0.5,
    seed: 'spray',
  });
  return { width, height, main: { length: 2600, parts: [...run, ...spray] }, actions };
}

/** Petals on the wind, over an area as large as a screen. */
function petals(): Effect {
  const area = { width: 1300, height: 620, way: [-300, 330] as [number, number], sway: 40, spin: 420 };
  const parts = [
    ...drift(petal('#e59a94', 20), { ...area, count: 9, seed: 'pink' }),
    ...drift(petal('#f3c9bf', 16), { ...area, count: 6, seed: 'pale' }),
  ];
  return { width: 1300, height: 620, main: { length: 15_000, parts }, actions };
}

export const cityBodies: Record<string, () => Effect> = {
  city_hall: () => house('hall', 2, [...glints(gold, 300, -230), lit(0, -60, 200)]),
  city_tower: () => house('tower', 1, [...glints(gold, 90, -270, 3), lit(0, -44, 130)]),
  city_stele: () =>
    house('stele', 0, [
      hold(glow('#8fd8c8', 250, 0.5), { y: -150 }, { alpha: 0.8, rounds: 2 }),
      ...drift(spark('#c9f4e6', 28), {
        count: 7,
        width: 120,
        height: 110,
        way: [0, -130],
        at: [0, -120],
        seed: 'stele',
      }),
    ]),
  city_garden: () =>
    house('garden', 5, [
      ...drift(petal('#e8a09a', 15), { count: 6, width: 280, height: 60, way: [-50, 120], at: [0, -90], spin: 300 }),
    ]),
  city_forge: () => house('forge', 4, [...smoke(96, -244), lit(0, -32, 130), lit(-92, -88, 60, 0.3), lit(92, -88, 60)]),
  city_furnace: () => house('furnace', 0, [...flames(0, -186, 0.62, 2), ...glints(gold, 160, -120)], 1800),
  city_shop: () =>
    house(
      'shop',
      0,
      [-104, -52, 52, 104].map((x, index) => lit(x, -68, 66, index / 4)),
    ),
  city_arena: () => house('arena', 3, glints('#f6e2b0', 200, -130, 3)),
  city_cranes: cranes,
  city_fall: () => fall(40, 190),
  city_petals: petals,
};
