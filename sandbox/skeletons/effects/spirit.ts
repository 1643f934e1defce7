import { lighten } from '../../art/colour';
import { drawSpirit, spiritOf } from '../../art/spirit';
import type { Act, Effect, Part, State } from './effect';
import { bump, burst, drift, hold, out, pop, span, wave } from './moves';
import { glow, matter, petal, ring, spark, thread } from './sprites';

/** A small being that floats beside its master: a body with a face, a trail of light and a ring about it. */
export function spirit(id: string): Effect {
  const look = spiritOf(id);
  const { tone } = look;
  const body = matter(180, 256, (pen) => drawSpirit(pen, look));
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
