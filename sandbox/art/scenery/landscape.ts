/*
 * Composes whole backgrounds: upright landscapes, quiet page grounds and maps seen from above that
 * can be cut into tiles. Each is painted from back to front, with mist laid over the feet of the
 * mountains so that the next layer rises out of it. A seed starts a new random source at every
 * draw, and the helpers share that source in a fixed order. A changed order or a skipped draw
 * therefore alters everything that follows. Most measures are shares of width and height, while
 * the maps also use fixed distances.
 */
import { contour, curve, glow, type Pen, type Point, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import type { Drawing, Size } from '../drawing';
import { Random } from '../random';
import { drawShade, drawTuft } from './greenery';
import { type Mood, type MoodName, moodNames, moods } from './moods';
import { drawRange } from './mountains';
import {
  drawBlossom,
  drawBoat,
  drawCloudBank,
  drawCranes,
  drawMist,
  drawOrb,
  drawPagoda,
  drawPine,
  drawWater,
} from './sights';

/** Pictures below this width stand in a row: nothing may end at their sides. */
const narrow = 480;

/** A full picture of mountains and water; the seed chooses its mood and its sights. */
export function landscape(seed: string, mood?: MoodName, size = { width: 720, height: 1680 }): Drawing {
  return { ...size, draw: (pen, width, height) => drawLandscape(pen, new Random(seed), mood, width, height) };
}

function drawLandscape(pen: Pen, random: Random, chosen: MoodName | undefined, width: number, height: number): void {
  // A given mood skips the pick, so the same seed continues with other random values than when it
  // chooses that mood itself.
  const mood: Mood = moods[chosen ?? random.pick(moodNames)];
  // Limits the height that mountains are measured by, so a slim picture doesn't get needles: 720 x
  // 1680 keeps 1680, but 200 x 1680 counts as 520.
  const tall = Math.min(height, width * 2.6);
  pen.fillStyle = vertical(pen, 0, height, ...mood.sky);
  pen.fillRect(0, 0, width, height);
  const isStrip = width < narrow;
  // The orb's side steers the balance: cranes and boat are placed opposite. At 0.27 the cranes
  // stand at 0.684 of the width and the boat at 0.73. A strip keeps all three in the middle.
  const orbSide = isStrip ? 0.5 : random.chance(0.5) ? 0.27 : 0.73;
  drawOrb(
    pen,
    width * orbSide,
    height * random.between(0.12, 0.2),
    Math.min(width, tall) * mood.orbSize * 0.5,
    mood.orb,
  );
  drawMist(pen, random, width, height * 0.22, height * 0.12, mood.mist, 0.35);

  // From far to near: the feet sink, the colour moves from the mood's far tone to its near one,
  // and the detail grows.
  const distances = [
    { foot: 0.44, rise: 0.2, depth: 0.08, detail: 0.12 },
    { foot: 0.53, rise: 0.24, depth: 0.32, detail: 0.35 },
    { foot: 0.66, rise: 0.25, depth: 0.62, detail: 0.7 },
  ];
  distances.forEach(({ foot, rise, depth, detail }, index) => {
    const colour = mix(mood.far, mood.near, depth);
    const line = drawRange(pen, random, width, { foot: height * foot, rise: tall * rise, colour, detail });
    // Stands on the middle range, before that range's mist and before the nearest mountains, so
    // both can veil it.
    if (index === 1) placePagoda(pen, random, line, width, colour);
    drawMist(pen, random, width, height * (foot + 0.015), tall * 0.12, mood.mist, 0.75);
  });
  drawCranes(
    pen,
    random,
    width * (0.9 - orbSide * 0.8),
    height * 0.27,
    width * 0.026,
    mood.dark ? '#f2ead6' : mood.near,
  );
  // Starts just below the foot of the nearest range, at 0.67 against 0.66 of the height, where
  // that range's mist lies.
  drawWater(pen, random, width, height * 0.67, height, mix(mood.mist, mood.sky[1], 0.4), mix(mood.near, mood.far, 0.4));
  drawBoat(pen, width * (1 - orbSide), height * 0.77, width * 0.05, mix(mood.near, mood.far, 0.1));
  drawForeground(pen, random, mood, width, height);
}

function placePagoda(
  pen: Pen,
  random: Random,
  line: readonly (readonly [number, number])[],
  width: number,
  colour: string,
): void {
  // Keeps the pagoda away from the sides. The line needs at least one point in this span, since
  // `reduce` without a start value throws on an empty list.
  const inner = line.filter(([x]) => x > width * 0.15 && x < width * 0.85);
  // The smallest y is the highest point; of equal ones the first wins.
  const peak = inner.reduce((best, point) => (point[1] < best[1] ? point : best));
  drawPagoda(
    pen,
    peak[0],
    peak[1] + width * 0.012,
    width * 0.052,
    random.chance(0.5) ? 5 : 3,
    mix(colour, '#1c1816', 0.25),
  );
}

function drawForeground(pen: Pen, random: Random, mood: Mood, width: number, height: number): void {
  const rise = Math.min(height * 0.13, width * 0.34);
  // The foot lies just below the picture, so the range has no visible lower border.
  drawRange(pen, random, width, { foot: height * 1.01, rise, colour: mood.near, detail: 1 });
  drawMist(pen, random, width, height * 0.93, rise * 0.8, mood.mist, 0.35);
  if (width >= narrow) drawBough(pen, random, mood, width, height);
  // Darkens the rim. At 720 x 1680 the shade starts 324 from the centre and would reach its full
  // 0.3 at about 1024; the corners, at about 914, get roughly 0.25.
  const edge = pen.createRadialGradient(
    width / 2,
    height / 2,
    Math.min(width, height) * 0.45,
    width / 2,
    height / 2,
    Math.hypot(width, height) * 0.56,
  );
  edge.addColorStop(0, fade(mood.near, 0));
  edge.addColorStop(1, fade(mood.near, 0.3));
  pen.fillStyle = edge;
  pen.fillRect(0, 0, width, height);
}

function drawBough(pen: Pen, random: Random, mood: Mood, width: number, height: number): void {
  const reach = Math.min(width * 0.5, height * 0.4);
  pen.save();
  // Mirrors the bough in half of the pictures, so that x counts from the right side. The restore
  // below ends the mirroring before the rim is shaded.
  if (random.chance(0.5)) {
    pen.translate(width, 0);
    pen.scale(-1, 1);
  }
  const bough = mix(mood.near, '#1f2a24', 0.4);
  if (random.chance(0.6)) drawPine(pen, random, height * 0.1, reach, bough);
  else drawBlossom(pen, random, height * 0.09, reach, bough, mood.dark ? '#f0c9c4' : '#d9837c');
  pen.restore();
}

/** A calm ground for pages full of text and lists: paper or dark silk with a hint of mountains. */
export function pageGround(seed: string, dark = false, size = { width: 720, height: 1680 }): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const random = new Random(seed);
      const [top, bottom, hill] = dark ? ['#3d3631', '#28221f', '#4d443c'] : ['#e9e0cb', '#d6cab0', '#a89d84'];
      pen.fillStyle = vertical(pen, 0, height, top, bottom);
      pen.fillRect(0, 0, width, height);
      const tall = Math.min(height, width * 2.4);
      drawRange(pen, random, width, {
        foot: height * 0.2,
        rise: tall * 0.14,
        colour: mix(top, hill, 0.4),
        detail: 0.15,
      });
      // Uses the colour of the upper ground itself, so the far hills melt into the page instead of
      // ending in a line.
      drawMist(pen, random, width, height * 0.21, tall * 0.12, top, 0.8);
      drawRange(pen, random, width, {
        foot: height * 0.99,
        rise: tall * 0.2,
        colour: mix(bottom, hill, 0.5),
        detail: 0.3,
      });
      drawRange(pen, random, width, {
        foot: height * 1.03,
        rise: tall * 0.13,
        colour: mix(bottom, hill, 0.8),
        detail: 0.5,
      });
      drawMist(pen, random, width, height * 0.97, tall * 0.14, lighten(bottom, dark ? 0.05 : 0.25), 0.5);
    },
  };
}

/** One tile of a large picture: tiles of the same seed join without a seam. */
export function tile(
  seed: string,
  grid: { columns: number; rows: number },
  place: { column: number; row: number },
  size: Size,
  open = false,
): Drawing {
  // Each tile describes the whole picture, since the random sequence has to run in full for the
  // parts to agree. Tiles therefore match only if seed, grid, size and `open` are the same for
  // all.
  const whole = ground(seed, { width: size.width * grid.columns, height: size.height * grid.rows }, open);
  return {
    ...size,
    draw(pen, width, height) {
      // Shifts the whole picture so that this tile's part falls on the canvas. In a grid of 3 x 2
      // tiles of 400 x 300, column 2 and row 1 move a picture of 1200 x 600 by -800 and -300.
      pen.translate(-place.column * width, -place.row * height);
      whole.draw(pen, width * grid.columns, height * grid.rows);
    },
  };
}

/** Land seen from high above, as on old painted maps: peaks out of the mist and a winding river. */
export function ground(seed: string, size: Size, open = false): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const random = new Random(seed);
      const mood: Mood = moods[random.pick(['dawn', 'jade', 'snow', 'ink', 'heaven'] as const)];
      const earth = mix(mood.far, mood.mist, 0.62);
      pen.fillStyle = vertical(pen, 0, height, lighten(earth, 0.2), earth, mix(earth, mood.far, 0.3));
      pen.fillRect(0, 0, width, height);
      if (open) drawWilds(pen, random, earth, width, height);
      else drawRiver(pen, random, mood, width, height);
      drawPeaks(pen, random, mood, width, height, open);
    },
  };
}

/** Peaks from the upper edge to the lower one; on open ground they only stand round its rim. */
function drawPeaks(pen: Pen, random: Random, mood: Mood, width: number, height: number, open: boolean): void {
  const rim = 240;
  // Rows run downwards so that nearer peaks cover farther ones. They go on past the lower edge
  // because a peak stands above its foot and its top can still be in view.
  for (let foot = 110; foot < height + 160; foot += 74) {
    const count = Math.max(1, Math.round(width / 620));
    for (let index = 0; index < count; index++) {
      const length = random.between(200, 430);
      const x = ((index + random.between(-0.1, 0.9)) / count) * width - length / 2;
      // The lower margin is only 40, against 240 on the other sides, as peaks rise from their foot
      // into the picture. The test follows the draws of length and place, which a skipped peak
      // uses up as well.
      const inside = x + length > rim && x < width - rim && foot > rim && foot < height - 40;
      if (open && inside) continue;
      pen.save();
      pen.translate(x, 0);
      const colour = mix(mood.far, mood.near, random.between(0.05, 0.4));
      drawRange(pen, random, length, {
        foot,
        rise: length * random.between(0.3, 0.48),
        colour,
        detail: 0.6,
        island: true,
      });
      // Lies across the foot of the peak, a little inside its ends, so that it seems to rise out
      // of cloud.
      drawCloudBank(pen, random, length * 0.08, foot + 26, length * 0.84, mood.mist);
      pen.restore();
    }
  }
}

function drawRiver(pen: Pen, random: Random, mood: Mood, width: number, height: number): void {
  const water = mix(mood.sky[2], '#9fc0c4', 0.5);
  const line: Point[] = [];
  // Begins above the picture and ends at least 90 below it, which keeps both ends of the river out
  // of sight.
  for (let y = -80; y < height + 300; y += 210) line.push([width * random.between(0.2, 0.8), y]);
  // The same line is drawn three times, each narrower than the last: a misty bank, the water and
  // its bright middle.
  for (const [breadth, tone] of [
    [96, fade(mood.mist, 0.6)],
    [74, fade(water, 0.75)],
    [40, fade(lighten(water, 0.35), 0.55)],
  ] as const) {
    pen.beginPath();
    curve(pen, line);
    contour(pen, breadth, tone);
  }
}

/** Open land from above: worn earth, tufts of grass and stones that lie about. */
function drawWilds(pen: Pen, random: Random, earth: string, width: number, height: number): void {
  // One spot for each 22,000 units of area, so 1200 x 600 gets 33, dark and light in turn.
  const spots = (width * height) / 22_000;
  for (let spot = 0; spot < spots; spot++) {
    const [x, y, reach] = [random.between(0, width), random.between(0, height), random.between(60, 230)];
    if (spot % 2) drawShade(pen, x, y, reach, 0.16);
    else glow(pen, x, y, reach, fade(lighten(earth, 0.55), 0.3), fade(earth, 0));
  }
  // Goes down the picture row by row, so things in front cover those behind.
  for (let row = 40; row < height; row += 9) {
    const x = random.between(0, width);
    if (random.chance(0.75)) drawTuft(pen, random, x, row, random.between(8, 17));
    else drawStone(pen, x, row, random.between(9, 26), mix(earth, '#5c5a52', 0.45));
  }
}

function drawStone(pen: Pen, x: number, y: number, size: number, tone: string): void {
  drawShade(pen, x + size * 0.2, y, size * 1.5);
  for (const [share, colour] of [
    [1, darken(tone, 0.25)],
    [0.8, tone],
    [0.45, lighten(tone, 0.35)],
  ] as const) {
    pen.beginPath();
    // Smaller and lighter ellipses move up and to the left, as if lit from there: at size 20 the
    // smallest lies 4.4 left of the first and 4.4 above it. The end angle of 7 exceeds a full
    // turn, which closes the ellipse.
    pen.ellipse(
      x - size * (1 - share) * 0.4,
      y - size * (0.45 + (1 - share) * 0.4),
      size * share,
      size * share * 0.6,
      -0.1,
      0,
      7,
    );
    pen.fillStyle = colour;
    pen.fill();
  }
}
