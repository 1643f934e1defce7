/*
 * Paints plants from many small ellipses and strokes, and the soft shadow they stand on. The heap
 * of leaves is the common part: broad trees, pines and hedges place it at different spots, widths
 * and tones, while grass is made of strokes alone. Every scattered value comes from the caller's
 * random source, so the order of the draws belongs to the picture: one draw added or dropped
 * shifts whatever is painted after it.
 */
import { type Pen, stroke } from '../brush';
import { darken, fade, lighten } from '../colour';
import type { Random } from '../random';

/** Rounded heaps of leaves, dark below and lit from above. */
export function drawFoliage(
  pen: Pen,
  random: Random,
  x: number,
  y: number,
  width: number,
  height: number,
  tone: string,
): void {
  const size = Math.min(width, height);
  const layers = [darken(tone, 0.4), darken(tone, 0.18), tone, lighten(tone, 0.2), lighten(tone, 0.5)];
  layers.forEach((colour, layer) => {
    const lift = layer * 0.11;
    const spread = 1 - layer * 0.15;
    // Lower layers are fuller and wider: 22, 20, 18, 16 and 14 leaves, 90 in all. The top layer
    // keeps 0.4 of the spread and sits 0.44 of the height above the first, so the dark leaves
    // still show below it.
    for (let leaf = 0; leaf < 22 - layer * 2; leaf++) {
      const angle = random.between(0, Math.PI * 2);
      // The square root spreads the leaves evenly over the ellipse; a plain random share would
      // crowd them at the centre.
      const away = Math.sqrt(random.next()) * spread;
      const radius = size * random.between(0.08, 0.2) * (1 - layer * 0.13);
      pen.beginPath();
      pen.ellipse(
        x + Math.cos(angle) * away * width * 0.42,
        y + Math.sin(angle) * away * height * 0.36 - lift * height,
        radius * 1.25,
        radius,
        0,
        0,
        Math.PI * 2,
      );
      pen.fillStyle = fade(colour, 0.9);
      pen.fill();
    }
  });
}

/** A tree with several crowns on a bent trunk. */
export function drawTree(pen: Pen, random: Random, x: number, foot: number, size: number, leaves: string): void {
  const lean = random.between(-0.22, 0.22) * size;
  const bark = '#5b4436';
  const top = foot - size * 0.95;
  drawShade(pen, x + size * 0.08, foot, size * 0.5);
  stroke(pen, [x, foot + 2, x + lean * 0.2, foot - size * 0.4, x + lean, top], size * 0.13, bark, 'start');
  const crowns = [
    [-0.5, -0.72, 0.62],
    [0.52, -0.78, 0.6],
    [-0.26, -1.02, 0.66],
    [0.3, -1.08, 0.66],
    [0.02, -0.86, 0.74],
  ] as const;
  for (const [dx, dy, wide] of crowns) {
    const [crownX, crownY] = [x + lean + dx * size, foot + dy * size];
    // Painted before its crown, so that the leaves cover the end of the branch.
    stroke(pen, [x + lean * 0.3, foot - size * 0.42, crownX, crownY + size * 0.1], size * 0.06, bark, 'start');
    drawFoliage(pen, random, crownX, crownY, wide * size, wide * size * 0.74, leaves);
  }
}

/** A pine whose needles lie in flat tiers. */
export function drawPineTree(pen: Pen, random: Random, x: number, foot: number, size: number): void {
  const lean = random.between(-0.3, 0.3) * size;
  drawShade(pen, x + size * 0.08, foot, size * 0.45);
  stroke(
    pen,
    [x, foot + 2, x - lean * 0.4, foot - size * 0.5, x + lean, foot - size * 1.3],
    size * 0.12,
    '#4b3a30',
    'start',
  );
  for (let tier = 0; tier < 5; tier++) {
    const side = tier % 2 ? 1 : -1;
    const way = 0.45 + tier * 0.18;
    // Tiers alternate between right and left, and the sideways shift shrinks with height: 0.186 of
    // the size for the lowest, about 0.1 for the fifth.
    const middle = x + lean * way * 0.7 + side * size * 0.2 * (1.2 - way * 0.6);
    drawFoliage(pen, random, middle, foot - size * way * 1.12, size * (0.86 - tier * 0.1), size * 0.24, '#4d7362');
  }
}

/** A low hedge from one point to the other. */
export function drawHedge(
  pen: Pen,
  random: Random,
  from: number,
  to: number,
  y: (x: number) => number,
  size: number,
): void {
  // Needs a size above zero, as x would otherwise never reach `to`. The last clump may spread
  // beyond `to`.
  for (let x = from; x < to; x += random.between(0.7, 1.4) * size) {
    const tone = random.pick(['#688c68', '#7fa070', '#5a8069', '#7fa070', '#d9938c']);
    drawFoliage(
      pen,
      random,
      x,
      y(x) - size * 0.3,
      size * random.between(1.2, 1.9),
      size * random.between(0.8, 1.2),
      tone,
    );
  }
}

export function drawTuft(pen: Pen, random: Random, x: number, y: number, size: number): void {
  for (let blade = -2; blade <= 2; blade++) {
    const tip = x + blade * size * 0.36 + random.between(-2, 2);
    stroke(pen, [x + blade * 1.5, y, tip, y - size], size * 0.2, blade % 2 ? '#8ba672' : '#6c8c62', 'start');
  }
}

/** The soft shadow of something that stands on the ground. */
export function drawShade(pen: Pen, x: number, y: number, half: number, strength = 0.3): void {
  pen.save();
  pen.translate(x, y);
  // Flattens the round gradient into an ellipse: a half of 50 gives a shadow 100 wide and 24 tall.
  // The gradient is clear at that distance, so the square's corners don't show.
  pen.scale(1, 0.24);
  const shade = pen.createRadialGradient(0, 0, 0, 0, 0, half);
  shade.addColorStop(0, fade('#3c4438', strength));
  shade.addColorStop(1, fade('#3c4438', 0));
  pen.fillStyle = shade;
  pen.fillRect(-half, -half, half * 2, half * 2);
  pen.restore();
}
