import { contour, glow, type Pen, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import type { Size } from '../drawing';
import type { Random } from '../random';
import { drawLamp } from './court';
import { drawPineTree, drawShade, drawTree, drawTuft } from './greenery';
import { bow, drawBalustrade, drawPaving } from './ground';
import type { Mood } from './moods';
import { drawMist } from './sights';

/** Where the floor begins, and the middle of its ring. */
const TOP = 260;
const RING = 490;
/** How large the old stones are against those of the city. Their joints meet above this x. */
const STONES = 2.1;
const VANISHING = 600;

const leaves = ['#8fa06a', '#c98a5c', '#7f9f86', '#d9a2a0'];

/** A terrace in the mountains where immortals measure their strength: old slabs, a carved ring, a railing, lamps. */
export function drawArena(pen: Pen, random: Random, { width, height }: Size, mood: Mood): void {
  // Dark enough for light and numbers to stand out.
  const tone = mix(mix('#9c917c', mood.far, 0.25), mood.near, mood.dark ? 0.25 : 0.2);
  drawGrowth(pen, random, width, random.pick(leaves));
  const edge = bow(width / 2, TOP + 16, width / 2, 26);
  pen.save();
  pen.translate(width / 2, 0);
  pen.scale(STONES, STONES);
  pen.translate(-VANISHING, 0);
  const half = width / STONES / 2 + 20;
  const sides = { left: VANISHING - half, right: VANISHING + half };
  const floor = { ...sides, back: TOP / STONES, edge: () => height / STONES + 10 };
  drawPaving(pen, random, floor, tone, 0);
  pen.restore();
  drawWeather(pen, random, width, height, tone, mood);
  drawRing(pen, width / 2, RING, tone);
  pen.fillStyle = vertical(pen, TOP, TOP + 60, fade(darken(tone, 0.6), 0.34), fade(darken(tone, 0.6), 0));
  pen.fillRect(0, TOP, width, 60);
  pen.save();
  pen.scale(STONES, STONES);
  drawBalustrade(pen, { left: -10, right: width / STONES + 10, back: 0, edge: (x) => edge(x * STONES) / STONES });
  pen.restore();
  for (const x of [150, 430, width - 430, width - 150]) drawLamp(pen, x, edge(x) + 16, 150);
  for (let tuft = 0; tuft < 60; tuft++) drawEdgeTuft(pen, random, width, height);
  drawMist(pen, random, width, TOP - 30, 60, mood.mist, 0.4);
}

/** What grows behind the railing. */
function drawGrowth(pen: Pen, random: Random, width: number, tone: string): void {
  for (let x = 20; x < width; x += random.between(110, 190)) {
    // The middle is left to the mountains.
    const size = (90 + Math.abs(x - width / 2) * 0.16) * random.between(0.8, 1.15);
    if (Math.abs(x - width / 2) < 170) continue;
    if (random.chance(0.45)) drawPineTree(pen, random, x, TOP + 10, size);
    else drawTree(pen, random, x, TOP + 10, size, tone);
  }
}

/** Light on the middle, where all look, and the wear of ages. */
function drawWeather(pen: Pen, random: Random, width: number, height: number, tone: string, mood: Mood): void {
  for (let spot = 0; spot < 60; spot++) {
    const [x, y] = [random.between(0, width), random.between(TOP, height)];
    drawShade(pen, x, y, random.between(40, 170), random.between(0.05, 0.16));
  }
  pen.save();
  pen.translate(width / 2, RING);
  pen.scale(1, 0.45);
  glow(pen, 0, 0, 720, fade(lighten(mood.mist, 0.2), 0.26), fade(mood.mist, 0));
  pen.restore();
  const shade = darken(mix(tone, mood.near, 0.6), 0.2);
  pen.fillStyle = vertical(pen, height * 0.5, height, fade(shade, 0), fade(shade, 0.6));
  pen.fillRect(0, height * 0.5, width, height * 0.5);
  for (const side of [0, 1]) {
    const dark = pen.createLinearGradient(side * width, 0, side ? width - 420 : 420, 0);
    dark.addColorStop(0, fade(shade, 0.5));
    dark.addColorStop(1, fade(shade, 0));
    pen.fillStyle = dark;
    pen.fillRect(side ? width - 420 : 0, TOP, 420, height);
  }
}

/** The eight signs round the two forces, carved and filled with bronze; seen from the side. */
function drawRing(pen: Pen, x: number, y: number, tone: string): void {
  const [groove, bronze] = [fade(darken(tone, 0.65), 0.42), fade('#a8843f', 0.5)];
  pen.save();
  pen.translate(x, y);
  pen.scale(1, 0.4);
  for (const [radius, width] of [
    [452, 16],
    [420, 4],
    [262, 9],
    [128, 7],
  ] as const) {
    pen.beginPath();
    pen.arc(0, 0, radius, 0, Math.PI * 2);
    contour(pen, width + 5, groove);
    contour(pen, width, bronze);
  }
  for (let sign = 0; sign < 8; sign++) {
    pen.save();
    pen.rotate((sign * Math.PI) / 4);
    for (const row of [0, 1, 2]) {
      const bars =
        (sign >> row) & 1
          ? [
              [-56, 48],
              [8, 48],
            ]
          : [[-56, 112]];
      for (const [from, length] of bars) {
        pen.fillStyle = groove;
        pen.fillRect(from - 2, 292 + row * 34, length + 4, 22);
        pen.fillStyle = bronze;
        pen.fillRect(from, 295 + row * 34, length, 16);
      }
    }
    pen.restore();
  }
  pen.beginPath();
  pen.arc(0, 0, 124, -Math.PI / 2, Math.PI / 2);
  pen.arc(0, 62, 62, Math.PI / 2, -Math.PI / 2);
  pen.arc(0, -62, 62, Math.PI / 2, -Math.PI / 2, true);
  pen.fillStyle = groove;
  pen.fill();
  pen.restore();
}

/** Grass between the slabs, away from the fight. */
function drawEdgeTuft(pen: Pen, random: Random, width: number, height: number): void {
  const inward = random.next() ** 2 * 0.3 * width;
  const x = random.chance(0.5) ? inward : width - inward;
  const y = random.between(TOP + 70, height);
  drawTuft(pen, random, x, y, 12 + (y / height) * 26);
}
