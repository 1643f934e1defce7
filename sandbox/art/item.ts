/*
 * Makes the pictures for bag items, treasures, skills and guardian beasts. Each function chooses
 * an icon and its colours from the id when it is called, and the draw function it returns only
 * paints that choice, so drawing again does not pick again. Sizes are fractions of the width and
 * height given, mostly of the shorter side. Painting goes from back to front: a glow or discs, any
 * arcs or clouds, the icon, then sparkles.
 */
import { glow, type Pen, type Point, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing } from './drawing';
import { drawThing } from './icons';
import { Random } from './random';
import { drawCloudBank } from './scenery/sights';
import { disc } from './shapes';
import { gold, goldInk } from './style';
import { creatures, type Thing, things, wellKnown } from './things';

/**
 * A fixed entry for the id wins; otherwise the id seeds a pick from the general list. item and
 * treasure both come here, which is why the same id shows the same thing small and large.
 */
function thingOf(id: string): Thing {
  return wellKnown[id] ?? new Random(`item ${id}`).pick(things);
}

/** A thing from the bag, on a clear ground: the slot under it shows its quality. */
export function item(id: string): Drawing {
  const [icon, colour] = thingOf(id);
  return {
    width: 110,
    height: 110,
    draw(pen, width, height) {
      const size = Math.min(width, height);
      glow(pen, width / 2, height / 2, size * 0.48, 'rgba(255,248,224,.5)', 'rgba(255,248,224,0)');
      drawThing(pen, icon, width / 2, height * 0.49, size * 0.74, colour);
      twinkle(pen, width * 0.72, height * 0.24, size * 0.085);
    },
  };
}

/** The same thing large, floating in its own light, for the pages of treasures and weapons. */
export function treasure(id: string, icons?: readonly Thing[]): Drawing {
  // With a list of its own, a treasure is picked from that list under a different seed, and the
  // fixed entries are not consulted.
  const [icon, colour] = icons ? new Random(`treasure ${id}`).pick(icons) : thingOf(id);
  return {
    width: 260,
    height: 260,
    draw(pen, width, height) {
      const [x, y, size] = [width / 2, height / 2, Math.min(width, height)];
      glow(pen, x, y, size * 0.5, fade(lighten(colour, 0.6), 0.75), fade(colour, 0));
      // Three arcs at different distances form a loose ring. Each spans 2.2 radians and the next
      // starts 2.1 further on, so they overlap slightly in angle: the first ends at 2.2 where the
      // second begins at 2.1.
      for (const [turn, reach] of [
        [0, 0.43],
        [2.1, 0.46],
        [4.2, 0.4],
      ] as const) {
        const line: Point[] = [];
        // Thirteen points, as both ends count. The factor 0.9 flattens the ring a little.
        for (let step = 0; step <= 12; step++) {
          const angle = turn + (step / 12) * 2.2;
          line.push([x + Math.cos(angle) * size * reach, y + Math.sin(angle) * size * reach * 0.9]);
        }
        stroke(pen, line, size * 0.022, fade(gold.light, 0.8));
      }
      // Painted after the arcs, so the thing stands in front of the ring.
      drawThing(pen, icon, x, y, size * 0.66, colour);
      twinkle(pen, x + size * 0.24, y - size * 0.26, size * 0.06);
      twinkle(pen, x - size * 0.3, y + size * 0.16, size * 0.04);
    },
  };
}

/**
 * A sparkle is two crossed strokes, each twice the size long and 0.4 of it thick.
 */
function twinkle(pen: Pen, x: number, y: number, size: number): void {
  stroke(pen, [x, y - size, x, y + size], size * 0.4, 'rgba(255,255,255,.9)');
  stroke(pen, [x - size, y, x + size, y], size * 0.4, 'rgba(255,255,255,.9)');
}

type Art = readonly [ground: string, light: string, icons: readonly string[]];

/** Schools of magic and fighting, each with its colours. */
const arts: readonly Art[] = [
  [
    '#7a2c22',
    '#ffc27a',
    [
      'fire-silhouette',
      'flame',
      'small-fire',
      'flame-spin',
      'fireball',
      'burning-embers',
      'dragon-breath',
      'fire-wave',
    ],
  ],
  [
    '#274a68',
    '#bfe6f5',
    ['snowflake-1', 'ice-spear', 'frozen-orb', 'wave-crest', 'water-splash', 'whirlwind', 'water-drop'],
  ],
  [
    '#3f3566',
    '#e3ccff',
    ['lightning-storm', 'lightning-branches', 'thunder-struck', 'lightning-helix', 'star-swirl', 'vortex'],
  ],
  ['#2c5244', '#cbeebb', ['leaf-swirl', 'healing', 'lotus', 'heart-plus', 'wind-slap', 'sprout', 'windy-stripes']],
  [
    '#5b4420',
    '#ffe39a',
    ['sunbeams', 'aura', 'energy-shield', 'magic-shield', 'yin-yang', 'prayer', 'meditation', 'hand-of-god'],
  ],
  [
    '#4a3a36',
    '#f0dcc0',
    [
      'sword-clash',
      'spinning-sword',
      'crossed-slashes',
      'saber-slash',
      'sword-brandish',
      'quick-slash',
      'punch-blast',
      'sword-spin',
    ],
  ],
  [
    '#452840',
    '#f2b6cf',
    ['ghost', 'soul', 'spectre', 'poison-cloud', 'third-eye', 'snake-bite', 'spider-web', 'bat-wing'],
  ],
];

/** A skill: its sign glows in a round mirror. */
export function skill(id: string): Drawing {
  const random = new Random(`skill ${id}`);
  // The icon is picked from the school just chosen, so a sign never appears in another school's
  // colours.
  const [ground, light, icons] = random.pick(arts);
  const icon = random.pick(icons);
  return {
    width: 98,
    height: 98,
    draw(pen, width, height) {
      const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2 - 2];
      disc(pen, x, y, radius, goldInk);
      // Each disc is smaller than the one before and leaves a ring of it showing. At 98 by 98 the
      // radii are 47, 45.8, about 43.2 and about 41.8: dark rim, gold, dark groove and the mirror
      // itself.
      disc(pen, x, y, radius - 1.2, vertical(pen, 0, height, gold.light, gold.main, gold.dark));
      disc(pen, x, y, radius * 0.92, darken(ground, 0.5));
      const depth = pen.createRadialGradient(x, y, 0, x, y, radius * 0.9);
      depth.addColorStop(0, lighten(ground, 0.42));
      depth.addColorStop(1, darken(ground, 0.25));
      disc(pen, x, y, radius * 0.89, depth);
      drawThing(pen, icon, x, y, radius * 1.28, light);
    },
  };
}

/** A guardian beast, as a head for slots or large for pages. */
export function creature(id: string, size = { width: 110, height: 110 }): Drawing {
  const [icon, colour] = new Random(`creature ${id}`).pick(creatures);
  return {
    ...size,
    draw(pen, width, height) {
      const [x, y, reach] = [width / 2, height / 2, Math.min(width, height)];
      glow(pen, x, y, reach * 0.5, 'rgba(255,250,232,.85)', 'rgba(255,250,232,0)');
      // The clouds get a new source from the id on each draw, so they keep their shape when the
      // picture is drawn again. They come before the beast, which covers their upper part.
      drawCloudBank(pen, new Random(id), x - reach * 0.36, y + reach * 0.4, reach * 0.72, '#fffaf0');
      drawThing(pen, icon, x, y - reach * 0.01, reach * 0.82, colour);
    },
  };
}
