/*
 * Puts sprites and moves together into whole effects: each maker returns a size, a `main` act and
 * mostly further acts by name. An act has a length and a list of parts, and a part pairs a sprite
 * with `at`, which turns the share of the act gone by, 0 to 1, into place, turn, size, stretch and
 * opacity. The `at` functions written here keep nothing between calls, so one sprite can serve
 * several acts, and an act can be replayed or slowed by handing its parts another share. Negative
 * y is up.
 */
import { inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, lighten } from '../../art/colour';
import { drawThing } from '../../art/icons';
import { headline, type InkName, title } from '../../art/lettering';
import { emblem } from '../../art/mark';
import { building } from '../../art/scenery/building';
import { gold, type MaterialName } from '../../art/style';
import type { Act, Effect, Part } from './effect';
import { blast, fire } from './fights';
import { picture } from './interface';
import { bump, burst, drift, entering, hold, out, pop, span, wave } from './moves';
import { glow, matter, puff, rays, ring, spark, streak } from './sprites';

/** Things with a look of their own: chests, gates, signs and words. */

const thing = (icon: string, size: number, colour: string = gold.main) =>
  matter(size * 1.1, size * 1.1, (pen) => drawThing(pen, icon, 0, 0, size, colour));

/** A medallion of the bottom menu, standing on its lower edge. */
export function menuIcon(icon: string, material: MaterialName): Effect {
  const medal = picture(emblem(icon, material, gold.light, 92));
  const normal: Act = { length: 3000, parts: [hold(medal, { y: -74, size: 0.92 }, { y: 1.5 })] };
  // The medallion rises by 10 and grows while light turns behind it. Ten rays stand 36 degrees
  // apart, broad and narrow by turns, so a turn of 72 degrees brings the fan back to the same
  // picture.
  const over: Act = {
    length: 2400,
    parts: [
      hold(rays('#f2cf7a', 92, 10), { y: -82 }, { turn: 72, alpha: 0.3 }),
      hold(glow('#f2cf7a', 190, 0.8), { y: -82 }, { alpha: 0.4 }),
      hold(medal, { y: -84, size: 1.12 }, { y: 3 }),
      ...drift(spark('#ffe6a0', 24), { count: 6, width: 110, height: 80, way: [0, -40], at: [0, -80], seed: icon }),
    ],
  };
  const swords = thing('crossed-swords', 66, '#e6e2d4');
  // The medallion has the same place and size as in `normal`, so changing between the two acts
  // does not make it jump.
  const fight: Act = {
    length: 900,
    parts: [
      hold(medal, { y: -74, size: 0.92 }),
      hold(glow('#e2553f', 170, 0.8), { y: -74 }, { alpha: 0.7 }),
      hold(swords, { y: -74 }, { size: 0.14 }),
    ],
  };
  return { width: 100, height: 125, main: normal, acts: { normal, over, fight } };
}

/** A chest, gourd or shell that waits, glows when it is full, and gives off coins when it is opened. */
export function treasure(icon: string, size: number, colour: string = gold.main, y = 0, taken = icon): Effect {
  const body = thing(icon, size, colour);
  const rest: Act = { length: 3000, parts: [hold(body, { y }, { size: 0.015 })] };
  // Uses the `taken` picture and holds it quite still, unlike `rest`, which breathes a little.
  const empty: Act = { length: 3000, parts: [hold(thing(taken, size, colour), { y })] };
  const full: Act = {
    length: 1500,
    parts: [
      hold(rays('#f4cf74', size * 0.95, 10), { y }, { turn: 72, alpha: 0.3 }),
      {
        sprite: body,
        at: (way) => {
          // Shakes only in the first 0.45 of the act and then stands still until the next round.
          // The size takes the absolute value, so the body grows whichever way it leans: a shake
          // of -1 gives a turn of -7 and a size of 1.05.
          const shake = way < 0.45 ? wave(way / 0.45, 0, 3) * bump(way / 0.45) : 0;
          return { y, turn: shake * 7, size: 1 + Math.abs(shake) * 0.05 };
        },
      },
      ...drift(spark('#ffe6a0', 34), { count: 7, width: size, height: size, way: [0, -50], at: [0, y], seed: icon }),
    ],
  };
  const opened: Act = {
    length: 800,
    parts: [
      {
        sprite: body,
        // Three moves overlap: a hop over the whole act, a swelling in its first 0.4 and a squash
        // in its first 0.2. The hop grows with `size`, so small and large things jump alike.
        at: (way) => ({
          y: y - bump(way) * size * 0.14,
          size: 1 + bump(span(way, 0, 0.4)) * 0.14,
          stretch: 1 - bump(span(way, 0, 0.2)) * 0.14,
        }),
      },
      ...burst(spark('#ffe6a0', 44), { count: 12, reach: size * 1.2, fall: 50, seed: 'open' }),
      pop(glow('#f6d883', size * 2.4), { to: 0.6, small: 0.3, large: 1, y }),
    ],
  };
  // `taken` decides what plain `idle` shows: with a picture of its own the thing looks emptied,
  // without one it is the glowing `full` act. `idle1` and `idle2` do not depend on it.
  return {
    width: size,
    height: size,
    main: rest,
    acts: {
      idle: taken === icon ? full : empty,
      idle1: full,
      idle2: rest,
      click: opened,
      click1: opened,
      gold: opened,
      gold1: opened,
      show: opened,
      animation2: opened,
      over: opened,
    },
  };
}

/** A title that floats over the figure of somebody who has earned it. */
export function honour(words: string, ink: InkName = 'gold', size = 0.72): Effect {
  // The words follow `size` without a limit, while the lights stop growing at 0.72: a size of 0.36
  // turns 190 into 95, and a size of 1 leaves it at 190.
  const plate = picture(headline(words, ink), size);
  /** Small words have small lights. */
  const of = (length: number) => Math.round(length * Math.min(1, size / 0.72));
  // A streak flies to the right, so the left one is turned by 180 degrees and both heads point
  // away from the words.
  const main: Act = {
    length: 3200,
    parts: [
      hold(rays('#f4d17c', of(190), 16), { stretch: 0.34 }, { alpha: 0.4 }),
      ...[-1, 1].map((side) =>
        hold(streak('#f6d98c', of(170), 12), { x: side * of(92), y: of(26), turn: side < 0 ? 180 : 0 }, { alpha: 0.5 }),
      ),
      ...drift(spark('#ffeab0', 30), { count: 6, width: of(300), height: 50, way: [0, -30], seed: words }),
      hold(plate, {}, { size: 0.025, y: 3 }),
    ],
  };
  return { width: 280, height: 90, main, acts: { show: entering(main) } };
}

/** Words that slam onto the page and stay for a moment. */
export function call(words: string, ink: InkName = 'gold', size = 120): Effect {
  const letters = picture(title(words, ink, size));
  const main: Act = {
    length: 1250,
    parts: [
      pop(glow('#f0c060', size * 5, 0.8), { from: 0.1, to: 0.7, small: 0.3, large: 1, stretch: 0.5 }),
      {
        sprite: letters,
        // The letters shrink from 2.6 to 1 by 0.16 of the act, which is 200 of 1250, rest there,
        // and swell to 1.3 from 0.8 on while they fade. The burst starts at 0.12, just before they
        // land.
        at: (way) => ({
          size: 2.6 - 1.6 * out(span(way, 0, 0.16)) + span(way, 0.8, 1) * 0.3,
          alpha: span(way, 0, 0.1) * (1 - span(way, 0.82, 1)),
        }),
      },
      ...burst(streak('#ffe3a0', 150, 14), {
        count: 12,
        reach: size * 3,
        from: 0.12,
        to: 0.6,
        aimed: true,
        seed: words,
      }),
    ],
  };
  return { width: size * 4, height: size * 1.4, main };
}

/** What lies behind a result that fills the page: a band with golden rims and turning light. `y` is its middle. */
export function curtain(tone: string, y: number, words = '', height = 330, ground = darken(tone, 0.75)): Effect {
  // A high one is a page of its own: it fades beyond the edges of the screen.
  const width = height > 600 ? 1060 : 760;
  const half = width / 2;
  const band = matter(
    width,
    height + 40,
    (pen) => {
      const fill = pen.createLinearGradient(-half, 0, half, 0);
      // Two hex digits of opacity are appended to `ground`, so it has to be a colour of the form
      // #rrggbb. At a width of 760 each side fades over about 122.
      for (const [at, alpha] of [
        [0, '00'],
        [0.16, 'd8'],
        [0.84, 'd8'],
        [1, '00'],
      ] as const)
        fill.addColorStop(at, `${ground}${alpha}`);
      pen.fillStyle = fill;
      pen.fillRect(-half, -height / 2, width, height);
      for (const side of [-1, 1]) {
        for (const [off, thick] of [
          [0, 5],
          [9, 2],
        ]) {
          // Measured from the middle of the band, not the page, and so apart from the outer `y`. A
          // height of 330 gives rims at 165 and 156 above and below.
          const y = side * (height / 2 - off);
          stroke(pen, [10 - half, y, 0, y, half - 10, y], thick, gold.main);
        }
      }
    },
    0.7,
  );
  // The order matters: `opening` knows the band by its index 1, so new parts belong after it, as
  // the words do. A turn of 360 / 7 is two of the fourteen rays, after which the fan looks the
  // same.
  const parts: Part[] = [
    hold(rays(tone, 380, 14), { y }, { turn: 360 / 7, alpha: 0.25, rounds: 2 }),
    hold(band, { y }),
    ...drift(spark('#ffe9b0', 34), { count: 12, width: 640, height, way: [0, -70], at: [0, y], seed: 'curtain' }),
  ];
  if (words) parts.push(hold(picture(headline(words), 1.15), { y: y - height / 2 - 34 }, { size: 0.02 }));
  const main: Act = { length: 6000, parts };
  const opening: Act = {
    length: 620,
    parts: main.parts.map(({ sprite, at }, index) => ({
      sprite,
      at(way) {
        // Plays the last tenth of `main` and ends where `main` starts over, so one can follow the
        // other. A tenth of 6000 is 600, close to the 620 here, which keeps the pace.
        const state = at(0.9 + way * 0.1);
        // The band unrolls first, from a stretch of 0.05 to 1 in the first half; the rest grows
        // from half size between 0.25 and 0.9. Place and turn come through from `state` unchanged.
        const come = out(span(way, index === 1 ? 0 : 0.25, index === 1 ? 0.5 : 0.9));
        return {
          ...state,
          alpha: (state.alpha ?? 1) * come,
          stretch: index === 1 ? 0.05 + come * 0.95 : 1,
          size: (state.size ?? 1) * (index === 1 ? 1 : 0.5 + come * 0.5),
        };
      },
    })),
  };
  return {
    width: 720,
    height: height + 100,
    main,
    acts: { show: opening, animation: opening, animation2: main, idle: main },
  };
}

/** A tower that somebody defends. Its own actions are idle, hit and die. */
export function tower(tone: string): Effect {
  const walls = picture(building('tower'), 0.8);
  // Half of the 0.8 at which the walls are drawn, so their foot stands on the origin. A change to
  // one number needs the other changed too.
  const y = -building('tower').height * 0.4;
  const idle: Act = {
    length: 3000,
    parts: [
      hold(walls, { y }),
      hold(glow(tone, 300, 0.5), { y }, { alpha: 0.6 }),
      ...drift(spark(tone, 30), { count: 6, width: 170, height: 160, way: [0, -60], at: [0, y], seed: tone }),
    ],
  };
  const hit: Act = {
    length: 420,
    parts: [
      { sprite: walls, at: (way) => ({ y, x: wave(way, 0, 4) * 9 * (1 - way) }) },
      ...blast(tone).main.parts.slice(0, 1),
      pop(glow('#ffe0a0', 300), { small: 0.4, large: 1, y }),
    ],
  };
  // Squaring makes the fall start slowly: half way through, the walls have sunk by 52.5 of 210 and
  // leaned by 3 of 12 degrees. They fade from 0.6 on.
  const die: Act = {
    length: 1500,
    parts: [
      { sprite: walls, at: (way) => ({ y: y + way ** 2 * 210, turn: way ** 2 * 12, alpha: 1 - span(way, 0.6, 1) }) },
      ...burst(puff('#8a8078', 170), { count: 8, reach: 180, fan: [180, 360], seed: 'fall' }),
    ],
  };
  return { width: 260, height: 280, main: idle, acts: { idle, hit, die, dead: die } };
}

/** A small crane that flaps through a game. */
export function bird(): Effect {
  const body = matter(150, 120, drawCrane);
  const wing = matter(96, 80, (pen) =>
    inked(
      pen,
      [-34, 0, -10, -16, 26, -26, 44, -12, 30, 6, 2, 16, -26, 12],
      vertical(pen, -26, 16, '#ffffff', '#b9c6cb'),
      '#3a4248',
      2.4,
    ),
  );
  // Body and wing take the same turn and the same bob, or the wing would come loose. `from` and
  // `to` are the turns at the start and end of the act.
  const flight = (length: number, from: number, to: number): Act => ({
    length,
    parts: [
      { sprite: body, at: (way) => ({ y: -70 + wave(way) * 3, turn: from + (to - from) * way }) },
      {
        sprite: wing,
        at: (way) => ({
          x: 8,
          y: -78 + wave(way) * 3,
          turn: from + (to - from) * way,
          stretch: wave(way, 0, 1) || 0.05,
        }),
      },
    ],
  });
  const glide = flight(560, 0, 0);
  return {
    width: 80,
    height: 150,
    main: glide,
    acts: { idle: glide, up: flight(300, -20, -16), down: flight(420, 12, 22) },
  };
}

function drawCrane(pen: Pen): void {
  const white = vertical(pen, -30, 30, '#ffffff', '#c9d3d6');
  stroke(pen, [-20, 4, 26, 22, 62, 26], 6, '#8a4a3a');
  inked(pen, [-30, -6, 4, -20, 38, -6, 58, 10, 24, 20, -14, 16], white, '#3a4248', 2.4);
  inked(pen, [34, -4, 66, 2, 62, 12, 36, 10], '#33383c', '#1d2226', 2);
  // The neck is stroked twice along one line, dark at 17 and then white at 12, which leaves an
  // outline of 2.5 on each side.
  for (const [width, tone] of [
    [17, '#3a4248'],
    [12, '#f6f8f8'],
  ] as const)
    stroke(pen, [-22, -2, -40, -16, -46, -36], width, tone);
  inked(pen, [-56, -42, -44, -50, -34, -40, -42, -30], '#f6f8f8', '#3a4248', 2.2);
  stroke(pen, [-54, -40, -66, -36, -74, -33], 7, '#d9a64a', 'start');
  pen.fillStyle = '#c4473a';
  pen.fillRect(-50, -50, 10, 5);
  pen.fillStyle = '#1d1a1a';
  pen.fillRect(-49, -42, 4, 4);
}

/** Where heroes may be placed: a lit field that reaches from the origin to the left and down. */
export function placingArea(tone: string): Effect {
  const field = matter(275, 226, (pen) => {
    // Two digits of opacity are added to the tone, so it has to be of the form #rrggbb; the
    // lightened tone below is used the same way.
    pen.fillStyle = `${tone}2e`;
    pen.fillRect(-128, -100, 256, 200);
    pen.strokeStyle = `${lighten(tone, 0.4)}cc`;
    pen.lineWidth = 3;
    pen.setLineDash([16, 9]);
    pen.strokeRect(-126, -98, 252, 196);
    // The dashes end here, so that the corners are drawn solid.
    pen.setLineDash([]);
    for (const [x, y] of [
      [-126, -98],
      [126, -98],
      [126, 98],
      [-126, 98],
    ]) {
      // The sign of each coordinate points both arms inwards: the corner at 126,-98 runs from
      // 96,-98 to 126,-68.
      const corner: Point[] = [
        [x - Math.sign(x) * 30, y],
        [x, y],
        [x, y - Math.sign(y) * 30],
      ];
      pen.beginPath();
      for (const point of corner) pen.lineTo(...point);
      pen.lineWidth = 7;
      pen.stroke();
    }
  });
  // The field is painted around its own middle, so moving it by -128 and 110 puts it from -256 to
  // 0 across and from 10 to 210 down.
  return { width: 256, height: 220, main: { length: 1600, parts: [hold(field, { x: -128, y: 110 }, { alpha: 0.4 })] } };
}

/** A furnace over its fire; something new comes out of it in its second action. */
export function furnace(): Effect {
  const pot = thing('cauldron', 210, '#c48a45');
  const burning = fire('#ee7a33', 0.8).main;
  // One slow swell of the pot lasts three rounds of the fire. At 0.5 of this act the fire is at
  // 1.5 % 1, half way through its second round; its parts are also moved down by 96.
  const idle: Act = {
    length: burning.length * 3,
    parts: [
      ...burning.parts.map(
        ({ sprite, at }): Part => ({
          sprite,
          at: (way) => ({ ...at((way * 3) % 1), y: (at((way * 3) % 1).y ?? 0) + 96 }),
        }),
      ),
      hold(pot, {}, { size: 0.012 }),
    ],
  };
  const gives: Act = {
    length: 1000,
    parts: [
      { sprite: pot, at: (way) => ({ turn: wave(way, 0, 4) * 5 * (1 - way), size: 1 + bump(way) * 0.06 }) },
      pop(glow('#ffcf70', 420), { from: 0.3, small: 0.3, large: 1, y: -70 }),
      ...burst(spark('#ffe6a0', 48), { count: 12, reach: 260, from: 0.3, fan: [200, 340], seed: 'furnace' }),
    ],
  };
  return { width: 230, height: 230, main: idle, acts: { animation2: gives } };
}

/** Bubbles where a fish has bitten; in the second action it is gone. */
export function bite(): Effect {
  // Three rings, a third of a round apart, grow from 0.2 to 1.2 and fade as they go. Each starts
  // over when its opacity has reached 0, so the jump back is not seen.
  const ripples = [0, 1, 2].map(
    (index): Part => ({
      sprite: ring('#dff2f4', 80, 5),
      at: (way) => ({ size: 0.2 + ((way + index / 3) % 1), alpha: 1 - ((way + index / 3) % 1), stretch: 0.4 }),
    }),
  );
  const main: Act = {
    length: 1200,
    parts: [
      ...ripples,
      ...drift(ring('#ffffff', 12, 2), { count: 7, width: 110, height: 30, way: [0, -70], seed: 'bite' }),
    ],
  };
  const gone: Act = {
    length: 700,
    parts: [
      ...burst(puff('#e6f4f6', 70, false), { count: 9, reach: 120, fall: 160, fan: [215, 325], seed: 'splash' }),
      pop(ring('#ffffff', 90, 6), { small: 0.2, large: 1.3, stretch: 0.4 }),
    ],
  };
  return { width: 200, height: 140, main, acts: { animation2: gone } };
}
