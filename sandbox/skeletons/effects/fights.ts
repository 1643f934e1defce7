import { lighten } from '../../art/colour';
import type { Effect, Part } from './effect';
import { bump, burst, drift, entering, hold, out, pop, span } from './moves';
import { bolt, crescent, flame, glow, leaf, pillar, puff, ring, seal, spark, streak, thread } from './sprites';

/** Effects of fights. They are made for figures 480 pixels high, and shown as small as these. */

/** A blow that lands: a cut of light, sparks and a short flash. */
export function slashHit(tone: string, cuts = 1): Effect {
  const trail = crescent(tone, 420);
  const length = 380 + cuts * 90;
  const parts: Part[] = Array.from({ length: cuts }, (_, cut) => {
    const from = cut / (cuts + 1.4);
    return {
      sprite: trail,
      at: (way) => {
        const own = span(way, from, from + 0.5);
        return {
          turn: (cut % 2 ? 150 : -30) + cut * 24 + own * 40,
          size: 0.7 + out(own) * 0.5,
          stretch: 0.62,
          alpha: own > 0 && own < 1 ? 1 - own ** 2 : 0,
        };
      },
    };
  });
  return {
    width: 420,
    height: 420,
    main: {
      length,
      parts: [
        ...parts,
        pop(glow(tone, 320), { to: 0.5, small: 0.5, large: 1.3 }),
        ...burst(streak(tone, 110, 13), { count: 9, reach: 250, to: 0.8, aimed: true, seed: 'cut' }),
        ...burst(spark(tone, 50), { count: 6, reach: 190, fall: 60, seed: 'glint' }),
      ],
    },
  };
}

/** Fire, frost or poison that bursts out of the ground. */
export function blast(tone: string, smoke = '#5a4a44'): Effect {
  return {
    width: 480,
    height: 480,
    main: {
      length: 820,
      parts: [
        { ...pop(ring(tone, 200, 18), { to: 0.6, small: 0.2, large: 1.25 }), ground: true },
        ...burst(puff(smoke, 190), {
          count: 6,
          reach: 170,
          fall: -70,
          from: 0.12,
          fan: [180, 360],
          size: [0.6, 1.2],
          spin: 60,
          seed: 'smoke',
        }),
        pop(glow(tone, 520), { to: 0.55, small: 0.3, large: 1.1, y: -80 }),
        ...Array.from(
          { length: 6 },
          (_, index): Part => ({
            sprite: flame(tone, 210),
            at: (way) => {
              const own = span(way, index * 0.03, 0.62 + index * 0.05);
              return {
                x: (index - 2.5) * 54,
                turn: (index - 2.5) * 13,
                size: 0.3 + out(own) * (1.25 - Math.abs(index - 2.5) * 0.16),
                alpha: own < 1 ? 1 - own ** 3 : 0,
              };
            },
          }),
        ),
        ...burst(streak(tone, 90, 12), {
          count: 10,
          reach: 300,
          fall: 130,
          fan: [195, 345],
          aimed: true,
          seed: 'embers',
        }),
      ],
    },
  };
}

export function thunder(tone: string): Effect {
  const strike = (kink: number, from: number): Part => ({
    sprite: bolt(tone, 620, kink),
    at: (way) => {
      const own = span(way, from, from + 0.24);
      return { x: Math.sin(kink * 3) * 46, alpha: own > 0 && own < 1 ? (Math.floor(own * 7) % 2 ? 0.35 : 1) : 0 };
    },
  });
  return {
    width: 420,
    height: 640,
    main: {
      length: 700,
      parts: [
        { ...pop(ring(tone, 170, 14), { from: 0.1, to: 0.7, small: 0.2, large: 1.2 }), ground: true },
        strike(1, 0),
        strike(2, 0.2),
        strike(4, 0.36),
        pop(glow(tone, 460), { to: 0.4, small: 0.6, large: 1.1 }),
        ...burst(spark(tone, 60), { count: 9, reach: 210, fall: 70, from: 0.08, fan: [180, 360], seed: 'volt' }),
      ],
    },
  };
}

/** Light and leaves that rise round somebody who is healed or strengthened. */
export function blessing(tone: string, leaves = true): Effect {
  const bit = leaves ? leaf(tone, 44) : spark(tone, 52);
  return {
    width: 380,
    height: 520,
    main: {
      length: 1100,
      parts: [
        {
          sprite: seal(tone, 170),
          ground: true,
          at: (way) => ({ turn: way * 120, size: 0.5 + out(span(way, 0, 0.4)) * 0.6, alpha: bump(way) ** 0.6 }),
        },
        { sprite: pillar(tone, 330, 560), at: (way) => ({ stretch: 0.5 + out(way) * 0.6, alpha: bump(way) * 0.75 }) },
        ...drift(bit, {
          count: 12,
          width: 250,
          height: 180,
          way: [0, -360],
          at: [0, -190],
          sway: 40,
          spin: 260,
          seed: 'bless',
        }).map(
          (part): Part => ({
            ...part,
            at: (way) => ({ ...part.at(way), alpha: (part.at(way).alpha ?? 1) * bump(way) }),
          }),
        ),
        pop(ring(tone, 120, 10), { from: 0.1, to: 0.8, small: 0.3, large: 1.3, stretch: 0.4, y: -120 }),
      ],
    },
  };
}

/** What keeps turning at somebody's feet. */
export function halo(tone: string, radius = 170): Effect {
  const main = {
    length: 4000,
    parts: [
      { ...hold(seal(tone, radius), {}, { turn: 90, alpha: 0.25, rounds: 2 }), ground: true },
      { ...hold(ring(tone, radius * 0.8, 8), {}, { size: 0.08, alpha: 0.4, rounds: 2 }), ground: true },
      ...drift(spark(tone, 34), {
        count: 7,
        width: radius * 1.7,
        height: 20,
        way: [0, -110],
        at: [0, -50],
        seed: 'halo',
      }),
    ],
  };
  return { width: radius * 2, height: radius, main, acts: { show: entering(main) } };
}

/** Stays on a body for as long as a state lasts: over the head, about the middle or at the feet. */
export function aura(tone: string, place: 'head' | 'body' | 'feet'): Effect {
  const lies = place === 'feet';
  const main = {
    length: 1600,
    parts: [
      {
        ...hold(
          ring(tone, place === 'head' ? 74 : 150, 11),
          { stretch: lies ? 1 : place === 'head' ? 0.34 : 1.25 },
          { size: 0.06, alpha: 0.4 },
        ),
        ground: lies,
      },
      hold(glow(tone, place === 'head' ? 190 : 360, 0.5), { stretch: lies ? 0.4 : 1 }, { alpha: 0.5 }),
      ...drift(spark(tone, 44), {
        count: 8,
        width: place === 'head' ? 130 : 260,
        height: place === 'body' ? 300 : 50,
        way: [0, -90],
        seed: place,
      }),
    ],
  };
  return { width: 300, height: 300, main, acts: { show: entering(main) } };
}

/** A shot on its way. It looks alike from both ends, for it is turned whichever way it flies. */
export function shot(tone: string, size = 1): Effect {
  const main = {
    length: 500,
    parts: [
      hold(glow(tone, 210 * size, 0.8), { stretch: 0.6 }, { size: 0.1, rounds: 2 }),
      hold(thread(tone, 330 * size, 46 * size), {}, { size: 0.05, rounds: 2 }),
      hold(glow(lighten(tone, 0.6), 100 * size, 1), {}, { size: 0.16, rounds: 3 }),
      ...drift(spark(tone, 44 * size), {
        count: 6,
        width: 180 * size,
        height: 70 * size,
        way: [0, 30 * size],
        seed: 'shot',
      }),
    ],
  };
  return { width: 300 * size, height: 100 * size, main };
}

/** Reaches 180 pixels to the right of the origin; it is stretched to whatever it connects. */
export function beam(tone: string): Effect {
  const main = {
    length: 360,
    parts: [0, 1, 2].map(
      (index): Part => ({
        sprite: thread(tone, 196, 30 - index * 7),
        at: (way) => ({
          x: 90,
          y: Math.sin((way * 2 + index / 3) * Math.PI * 2) * 9,
          stretch: 1 + index * 0.3,
          alpha: bump(way) ** 0.4,
          turn: index === 1 ? 180 : 0,
        }),
      }),
    ),
  };
  return { width: 180, height: 60, main };
}

/** A cloud in which somebody appears or is gone. */
export function smoke(tone = '#e9e4d6', size = 1): Effect {
  return {
    width: 400 * size,
    height: 360 * size,
    main: {
      length: 760,
      parts: [
        ...burst(puff(tone, 230 * size), {
          count: 9,
          reach: 190 * size,
          fall: -40 * size,
          fan: [170, 370],
          size: [0.7, 1.25],
          spin: 70,
          seed: 'cloud',
        }),
        pop(puff(tone, 300 * size), { to: 0.75, small: 0.4, large: 1.2, turn: 30, y: -90 * size }),
        ...burst(spark('#f4dfa0', 46 * size), {
          count: 7,
          reach: 230 * size,
          from: 0.08,
          fan: [180, 360],
          seed: 'dust',
        }),
      ],
    },
  };
}

/** Fire that goes on burning. */
export function fire(tone: string, size = 1): Effect {
  const tongues = [-2, 2, -1, 1, 0].map(
    (place, index): Part => ({
      sprite: flame(tone, 150 * size),
      at: (way) => {
        const beat = Math.sin((way * (2 + (index % 2)) + index / 5) * Math.PI * 2);
        return {
          x: place * 24 * size,
          turn: place * 7 + beat * 5,
          size: 1 - Math.abs(place) * 0.17 + beat * 0.05,
          stretch: 1 + beat * 0.16,
        };
      },
    }),
  );
  const main = {
    length: 900,
    parts: [
      hold(glow(tone, 300 * size, 0.55), { y: -50 * size }, { alpha: 0.35, rounds: 2 }),
      ...tongues,
      ...drift(spark(tone, 26 * size), {
        count: 7,
        width: 110 * size,
        height: 40 * size,
        way: [20 * size, -190 * size],
        at: [0, -110 * size],
        sway: 16 * size,
        seed: 'fire',
      }),
    ],
  };
  return { width: 160 * size, height: 180 * size, main, acts: { show: entering(main) } };
}
