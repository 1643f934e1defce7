import { contour, type Pen, stroke } from '../../art/brush';
import { fade, lighten } from '../../art/colour';
import type { Drawing } from '../../art/drawing';
import type { Act, Effect, Part, Sprite, State } from './effect';
import { bump, burst, drift, entering, hold, out, pop, span, wave } from './moves';
import { coin, glow, light, matter, petal, pillar, puff, rays, ring, spark, streak } from './sprites';

/** Effects of panels and buttons, in the pixels of the screen. */

/** A picture of the sandbox's art as a part of an effect. */
export function picture(drawing: Drawing, scale = 1, density = 1): Sprite {
  const [width, height] = [drawing.width * scale, drawing.height * scale];
  return matter(
    width,
    height,
    (pen) => {
      pen.translate(-width / 2, -height / 2);
      pen.scale(scale, scale);
      drawing.draw(pen, drawing.width, drawing.height);
    },
    density,
  );
}

/** The touch of a finger: a drop of light and a few petals. */
export function touch(): Effect {
  return {
    width: 120,
    height: 120,
    main: {
      length: 460,
      parts: [
        pop(ring('#e8c878', 42, 4), { small: 0.25, large: 1 }),
        pop(glow('#f0d48a', 90), { to: 0.5, small: 0.4, large: 1 }),
        ...burst(petal('#d9938a', 20), { count: 5, reach: 58, fall: 16, spin: 200, seed: 'touch' }),
        ...burst(spark('#f4dc96', 20), { count: 4, reach: 46, seed: 'drops' }),
      ],
    },
  };
}

/** A point on the border of a rectangle with round corners, and the way there. */
function onBorder(way: number, width: number, height: number) {
  const around = 2 * (width + height);
  let rest = (((way % 1) + 1) % 1) * around;
  const sides = [
    { length: width, x: -width / 2, y: -height / 2, dx: 1, dy: 0 },
    { length: height, x: width / 2, y: -height / 2, dx: 0, dy: 1 },
    { length: width, x: width / 2, y: height / 2, dx: -1, dy: 0 },
    { length: height, x: -width / 2, y: height / 2, dx: 0, dy: -1 },
  ];
  for (const side of sides) {
    if (rest <= side.length)
      return {
        x: side.x + side.dx * rest,
        y: side.y + side.dy * rest,
        turn: Math.atan2(side.dy, side.dx) * (180 / Math.PI),
      };
    rest -= side.length;
  }
  return { x: -width / 2, y: -height / 2, turn: 0 };
}

/** Lights that run round a slot, a card or a button which can be pressed. */
export function frameLight(tone: string, width: number, height: number, corner = 12, sparks = 6): Effect {
  const border = light(width + 40, height + 40, 0.8, (pen) => {
    for (const [line, strength] of [
      [20, 0.14],
      [11, 0.26],
      [4, 0.75],
    ] as const) {
      pen.beginPath();
      pen.roundRect(-width / 2, -height / 2, width, height, corner);
      contour(pen, line, fade(lighten(tone, 0.3), strength));
    }
  });
  const comet = streak(tone, Math.min(width, height) * 0.62, 13);
  const runners = [0, 0.5].flatMap((behind) =>
    [0, 0.03, 0.06].map(
      (tail, index): Part => ({
        sprite: comet,
        at: (way) => ({
          ...onBorder(way + behind - tail, width, height),
          size: 1 - index * 0.22,
          alpha: 1 - index * 0.28,
        }),
      }),
    ),
  );
  const main: Act = {
    length: 1700,
    parts: [
      hold(border, {}, { alpha: 0.45 }),
      ...runners,
      ...drift(spark(tone, 26), { count: sparks, width, height, way: [0, -24], seed: 'frame' }),
    ],
  };
  return { width, height, main };
}

/** Something small, like a star, that glitters now and then. */
export function twinkle(tone: string, radius: number): Effect {
  const glint: Part = {
    sprite: spark(tone, radius * 2),
    at(way) {
      const shine = bump(span(way, 0.5, 0.85));
      return { x: radius * 0.35, y: -radius * 0.4, size: shine, alpha: shine, turn: way * 60 };
    },
  };
  const main: Act = { length: 2200, parts: [hold(glow(tone, radius * 3, 0.5), {}, { alpha: 0.6 }), glint] };
  return { width: radius * 2, height: radius * 2, main };
}

/** Lights that circle a round head or button. */
export function roundLight(tone: string, radius: number): Effect {
  const circling = [0, 0.5].map(
    (behind): Part => ({
      sprite: streak(tone, radius * 0.95, 13),
      at: (way) => {
        const angle = (way + behind) * Math.PI * 2;
        return { x: Math.cos(angle) * radius, y: Math.sin(angle) * radius, turn: (way + behind) * 360 + 90 };
      },
    }),
  );
  const main: Act = {
    length: 1900,
    parts: [
      hold(ring(tone, radius, 5), {}, { alpha: 0.4 }),
      ...circling,
      ...drift(spark(tone, 24), { count: 7, width: radius * 1.9, height: radius * 1.9, way: [0, -20], seed: 'round' }),
    ],
  };
  return { width: radius * 2, height: radius * 2, main };
}

/** Something was put in, merged or won. */
export function flash(tone: string, radius: number): Effect {
  return {
    width: radius * 2,
    height: radius * 2,
    main: {
      length: 620,
      parts: [
        pop(glow(tone, radius * 2.8), { to: 0.6, small: 0.3, large: 1 }),
        pop(ring(tone, radius, radius * 0.09), { to: 0.8, small: 0.3, large: 1.15 }),
        ...burst(spark(tone, radius * 0.55), { count: 8, reach: radius * 1.35, seed: 'flash' }),
        ...burst(streak(tone, radius * 0.7, radius * 0.1), {
          count: 7,
          reach: radius * 1.3,
          to: 0.7,
          aimed: true,
          seed: 'lines',
        }),
      ],
    },
  };
}

/** Light rises from the ground about somebody who has grown. */
export function growth(tone: string, size = 1): Effect {
  const risers = Array.from(
    { length: 3 },
    (_, index): Part => ({
      sprite: ring(tone, 110 * size, 8 * size),
      at: (way) => {
        const own = span(way, index * 0.16, 0.62 + index * 0.16);
        return { y: 10 * size - out(own) * 230 * size, stretch: 0.34, size: 1 - own * 0.3, alpha: bump(own) };
      },
    }),
  );
  return {
    width: 300 * size,
    height: 420 * size,
    main: {
      length: 1150,
      parts: [
        {
          sprite: pillar(tone, 260 * size, 440 * size),
          at: (way) => ({ y: 40 * size, alpha: bump(way), stretch: 0.6 + out(way) * 0.5 }),
        },
        ...risers,
        ...burst(spark(tone, 46 * size), { count: 14, reach: 300 * size, from: 0.1, fan: [235, 305], seed: 'grow' }),
      ],
    },
  };
}

/**
 * Rays that turn behind a prize, with glints and petals. `first` is the look without a name: the rays as they go on, or
 * their burst at the beginning.
 */
export function glory(tone: string, radius = 300, first: 'rays' | 'burst' = 'rays'): Effect {
  // About something small the glints are small, too.
  const size = Math.min(1, radius / 80);
  const main: Act = {
    length: 6000,
    parts: [
      hold(rays(tone, radius, 14), { alpha: 0.8 }, { turn: 360 / 7, alpha: 0.3, rounds: 2 }),
      hold(rays(tone, radius * 0.75, 10), { alpha: 0.6 }, { turn: -72, alpha: 0.4, rounds: 3 }),
      hold(glow(tone, radius * 1.1, 0.4), {}, { size: 0.06, rounds: 3 }),
      ...drift(spark(tone, 34 * size), {
        count: 12,
        width: radius * 1.8,
        height: radius * 1.3,
        way: [0, -60 * size],
        seed: 'glory',
      }),
    ],
  };
  const fanfare: Act = {
    length: 1000,
    parts: [
      ...entering(main, 1000, 0.8).parts,
      pop(ring(tone, radius * 0.8, 14), { to: 0.7, small: 0.15, large: 1.2 }),
      ...burst(petal('#dd8f86', 34), { count: 16, reach: radius * 1.2, fall: 160, spin: 360, seed: 'petals' }),
      ...burst(streak(tone, 130, 14), { count: 10, reach: radius, to: 0.6, aimed: true, seed: 'beams' }),
    ],
  };
  return {
    width: radius * 2,
    height: radius * 2,
    main,
    acts: { animation: first === 'burst' ? fanfare : main, show: fanfare, show1: fanfare, show2: fanfare },
  };
}

export interface Air {
  /** What floats by, and what shines. */
  bits?: Sprite;
  count?: number;
  /** Right and down, in pixels on its way. */
  way?: [number, number];
  mist?: string;
  shine?: string;
  width?: number;
  height?: number;
}

/** Air over a whole page, standing on its lower edge: mist, petals, sparks. */
export function air({ bits, count = 18, way = [-160, 420], mist, shine, width = 720, height = 1200 }: Air): Effect {
  const parts: Part[] = [];
  if (shine) parts.push(hold(glow(shine, 900, 0.42), { y: -height * 0.55 }, { alpha: 0.35, size: 0.05 }));
  if (mist)
    parts.push(
      ...drift(puff(mist, 460, false), {
        count: 9,
        width: width * 1.3,
        height: 240,
        way: [260, -20],
        at: [0, -110],
        size: [0.8, 1.5],
        alpha: 0.6,
        seed: 'mist',
      }),
    );
  if (bits)
    parts.push(
      ...drift(bits, {
        count,
        width: width * 1.2,
        height: height * 0.9,
        way,
        at: [0, -height * 0.5],
        sway: 50,
        spin: 540,
        seed: 'air',
      }),
    );
  const main = { length: 9000, parts };
  return { width, height, main, acts: { show: entering(main, 900, 0) } };
}

/** The same effect at another place. */
export function raised(effect: Effect, y: number, x = 0): Effect {
  const move = (state: State): State => ({ ...state, x: (state.x ?? 0) + x, y: (state.y ?? 0) + y });
  const raise = (act: Act): Act => ({
    ...act,
    parts: act.parts.map((part) => ({ ...part, at: (way) => move(part.at(way)) })),
  });
  const acts = Object.entries(effect.acts ?? {}).map(([name, act]) => [name, raise(act)]);
  return { ...effect, main: raise(effect.main), acts: Object.fromEntries(acts) };
}

/** A picture that floats up and down, with whatever is about it. */
export function floating(sprite: Sprite, more: Part[] = [], { y = 0, lift = 8, length = 3000 } = {}): Effect {
  const main: Act = { length, parts: [hold(sprite, { y }, { y: lift }), ...more] };
  return { width: sprite.width, height: sprite.height, main, acts: { show: entering(main) } };
}

/** Coins that leap out and fall back. */
export function riches(count: number): Effect {
  return {
    width: 400,
    height: 400,
    main: {
      length: 1050,
      parts: [
        pop(glow('#f0c85a', 340), { to: 0.4, small: 0.3, large: 1 }),
        ...burst(coin(44), {
          count,
          reach: 260,
          fall: 420,
          fan: [210, 330],
          size: [0.8, 1.3],
          spin: 500,
          seed: 'coins',
        }),
        ...burst(spark('#f6da86', 40), { count: 8, reach: 200, seed: 'gold' }),
      ],
    },
  };
}

/** A hand that shows where to press. Its finger points at the origin from below right. */
export function finger(): Effect {
  const hand = matter(110, 120, drawHand);
  const tap = (way: number) => Math.max(0, Math.sin(way * Math.PI * 2)) ** 2;
  const main: Act = {
    length: 900,
    parts: [
      {
        sprite: ring('#f2d17a', 34, 5),
        at: (way) => ({ size: 0.3 + span(way, 0.25, 0.85), alpha: way > 0.25 ? 1 - span(way, 0.25, 0.85) : 0 }),
      },
      { sprite: hand, at: (way) => ({ x: 42 - tap(way) * 10, y: 48 - tap(way) * 12, size: 1 - tap(way) * 0.06 }) },
    ],
  };
  const sweep: Act = {
    length: 1400,
    parts: [
      { sprite: ring('#f2d17a', 30, 5), at: (way) => ({ x: -70 + out(way) * 140, alpha: bump(way) }) },
      { sprite: hand, at: (way) => ({ x: -30 + out(way) * 140, y: 46, alpha: bump(way) ** 0.3 }) },
    ],
  };
  return { width: 110, height: 120, main, acts: { move: sweep } };
}

function drawHand(pen: Pen): void {
  pen.translate(-42, -48);
  pen.rotate(-0.5);
  const shape = () => {
    pen.beginPath();
    pen.roundRect(-9, 2, 18, 56, 9);
    pen.roundRect(8, 32, 16, 34, 8);
    pen.roundRect(22, 36, 15, 32, 7);
    pen.roundRect(-12, 46, 50, 42, 14);
    pen.roundRect(-26, 44, 30, 17, 8);
  };
  shape();
  pen.lineWidth = 7;
  pen.lineJoin = 'round';
  pen.strokeStyle = '#3a2418';
  pen.stroke();
  shape();
  pen.fillStyle = '#fbe6cd';
  pen.fill();
  for (const x of [8, 23])
    stroke(
      pen,
      [
        [x, 42],
        [x + 1, 52],
        [x, 62],
      ],
      2.4,
      'rgba(120,60,40,.6)',
    );
  pen.fillStyle = '#b5483f';
  pen.fillRect(-12, 80, 50, 14);
}

/** Three drops that chase each other while something loads. */
export function waiting(): Effect {
  const main: Act = {
    length: 1200,
    parts: [0, 1, 2].map(
      (index): Part => ({
        sprite: glow(['#d8b25a', '#5f9484', '#b5574a'][index], 54, 1),
        at: (way) => {
          const angle = (way + index / 3) * Math.PI * 2;
          return { x: Math.cos(angle) * 30, y: Math.sin(angle) * 30, size: 1 + 0.25 * wave(way, index / 3) };
        },
      }),
    ),
  };
  return { width: 100, height: 100, main };
}
