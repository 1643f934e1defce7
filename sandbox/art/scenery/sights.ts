/*
 * Paints the separate motifs of a landscape straight onto the caller's pen, from mist and water to
 * boughs and a tower. Sizes are mostly shares of one given length, so a motif grows and shrinks as
 * a whole. Nothing is kept between calls, and what is painted later covers what came before, so
 * the caller's order decides what lies in front. The scattered motifs take their numbers from the
 * caller's `random` one after the other, so an added or dropped draw changes those that follow.
 */
import { contour, glow, type Line, type Pen, type Point, pointsOf, shifted, stroke } from '../brush';
import { darken, fade, lighten } from '../colour';
import type { Random } from '../random';

/** Long banks of mist across the picture. */
export function drawMist(
  pen: Pen,
  random: Random,
  width: number,
  y: number,
  height: number,
  colour: string,
  strength = 0.8,
): void {
  // The gradient spans the same height as the rectangle below and is transparent at both ends, so
  // the band shows no hard edge.
  const band = pen.createLinearGradient(0, y - height / 2, 0, y + height / 2);
  band.addColorStop(0, fade(colour, 0));
  band.addColorStop(0.5, fade(colour, strength));
  band.addColorStop(1, fade(colour, 0));
  pen.fillStyle = band;
  pen.fillRect(0, y - height / 2, width, height);
  for (let index = 0; index < 7; index++) {
    const x = random.between(-0.1, 0.9) * width;
    const length = random.between(0.25, 0.6) * width;
    const top = y + random.between(-0.35, 0.35) * height;
    // Each streak is painted three times, one picture width apart, so that what leaves on one side
    // comes back on the other. A streak from 0.9 to 1.5 widths has a copy from -0.1 to 0.5, and
    // pictures in a row join without a seam.
    for (const shift of [0, width, -width]) {
      const line: Line = [
        x + shift,
        top,
        x + shift + length * 0.5,
        top - height * 0.03,
        x + shift + length,
        top + height * 0.02,
      ];
      stroke(pen, line, height * 0.1, fade(colour, strength * 0.3));
    }
  }
}

/** A heap of soft cloud, flat below and round above; `x` and `y` are the left end of its foot. */
export function drawCloudBank(pen: Pen, random: Random, x: number, y: number, length: number, colour: string): void {
  // One puff for about 34 pixels, but at least four: a length of 340 gives ten, while 60 would
  // give two and is raised to four.
  const puffs = Math.max(4, Math.round(length / 34));
  for (let index = 0; index < puffs; index++) {
    // The middle of this puff's share of the length. The sine below is largest at 0.5, which makes
    // the heap high in the middle and low at its ends.
    const way = (index + 0.5) / puffs;
    const size = length * (0.1 + Math.sin(way * Math.PI) * random.between(0.1, 0.2));
    pen.save();
    // Move first, then squash: the glow sits at the origin, so it flattens about its own centre.
    // In the other order the offset would be scaled too.
    pen.translate(x + way * length, y - size * 0.2);
    pen.scale(1.25, 0.62);
    glow(pen, 0, 0, size, fade(colour, 0.72), fade(colour, 0));
    pen.restore();
  }
  // One wide, faint stroke ties the puffs together at the foot and reaches 8% of the length past
  // either end.
  stroke(
    pen,
    [x - length * 0.08, y + 3, x + length * 0.5, y - 2, x + length * 1.08, y + 4],
    length * 0.06,
    fade(colour, 0.4),
  );
}

export function drawOrb(pen: Pen, x: number, y: number, radius: number, colour: string): void {
  // The halo comes first, as the disc has to lie on top of it.
  glow(pen, x, y, radius * 3.4, fade(lighten(colour, 0.4), 0.55), fade(colour, 0));
  pen.beginPath();
  pen.arc(x, y, radius, 0, Math.PI * 2);
  // Full colour at the top, paler and half transparent at the bottom, so that the halo and the sky
  // show through the lower part.
  const face = pen.createLinearGradient(0, y - radius, 0, y + radius);
  face.addColorStop(0, colour);
  face.addColorStop(1, fade(lighten(colour, 0.4), 0.55));
  pen.fillStyle = face;
  pen.fill();
}

/** Three or more cranes in flight. */
export function drawCranes(pen: Pen, random: Random, x: number, y: number, size: number, colour: string): void {
  const count = 3 + Math.floor(random.next() * 4);
  for (let index = 0; index < count; index++) {
    // The second bird leads and the others fall back on both sides: for indexes 0 to 3 the drop is
    // 0.6, 0, 0.6 and 1.2 sizes. The scatter is in plain pixels and doesn't grow with `size`.
    const [cx, cy] = [
      x + index * size * 1.7 + random.between(-6, 6),
      y + Math.abs(index - 1) * size * 0.6 + random.between(-5, 5),
    ];
    // Drawn once for each bird, so that both wings are raised alike; the right one gets 0.8 of it.
    // Both wing strokes run from the tip to the body at `cx`, `cy`.
    const lift = random.between(0.25, 0.6);
    const ink = fade(colour, 0.8);
    stroke(pen, [cx - size, cy - size * lift, cx - size * 0.4, cy - size * 0.35, cx, cy], size * 0.16, ink, 'end');
    stroke(pen, [cx + size, cy - size * lift * 0.8, cx + size * 0.4, cy - size * 0.3, cx, cy], size * 0.16, ink, 'end');
    stroke(pen, [cx - size * 0.3, cy + size * 0.12, cx, cy, cx + size * 0.45, cy - size * 0.1], size * 0.1, ink);
  }
}

/** Still water with broken lines of light. */
export function drawWater(
  pen: Pen,
  random: Random,
  width: number,
  top: number,
  bottom: number,
  light: string,
  dark: string,
): void {
  // Begins transparent, so the water has no hard line at its upper edge and blends into what is
  // already painted there.
  const depth = pen.createLinearGradient(0, top, 0, bottom);
  depth.addColorStop(0, fade(light, 0));
  depth.addColorStop(0.2, fade(light, 0.6));
  depth.addColorStop(1, fade(dark, 0.55));
  pen.fillStyle = depth;
  pen.fillRect(0, top, width, bottom - top);
  for (let index = 0; index < 70; index++) {
    // Stands for nearness: 0 is far off at the top, 1 is close at the bottom. The power lifts the
    // values a little, 0.5 to about 0.57, so more lines lie near. Length and thickness grow with
    // it, from 20 and 1 to 150 and 3.6 before the random factor.
    const way = random.next() ** 0.8;
    const y = top + (bottom - top) * (0.1 + way * 0.9);
    const length = (20 + way * 130) * random.between(0.4, 1.2);
    // Keeps the whole line inside the picture. The longest is 150 * 1.2 = 180 pixels, so `width`
    // should be no less than that.
    const x = random.between(0, width - length);
    stroke(
      pen,
      [x, y, x + length / 2, y + 1, x + length, y],
      1 + way * 2.6,
      fade(random.chance(0.6) ? lighten(light, 0.5) : dark, 0.28),
    );
  }
}

/**
 * `size` is half the length of the hull, which sags around `x`, `y`. The other strokes are placed
 * by the same measure, so they stay on the boat at any size.
 */
export function drawBoat(pen: Pen, x: number, y: number, size: number, colour: string): void {
  stroke(pen, [x - size, y - size * 0.14, x, y + size * 0.12, x + size, y - size * 0.2], size * 0.2, colour);
  stroke(
    pen,
    [x - size * 0.35, y - size * 0.05, x - size * 0.1, y - size * 0.42, x + size * 0.35, y - size * 0.05],
    size * 0.12,
    colour,
  );
  stroke(
    pen,
    [x + size * 0.62, y - size * 0.1, x + size * 0.6, y - size * 0.3, x + size * 0.64, y - size * 0.48],
    size * 0.11,
    colour,
  );
  stroke(pen, [x + size * 0.5, y - size * 0.7, x + size * 0.8, y + size * 0.2], size * 0.03, colour);
}

/** A pine bough that reaches into the picture from the left; mirror the pen for the right. */
export function drawPine(pen: Pen, random: Random, y: number, reach: number, colour: string): void {
  // The start is a fixed 30 pixels outside the left edge, which hides the cut end. There is no `x`
  // to pass: the bough grows from the pen's origin, and `reach` is where its tip lies.
  const trunk: Line = [
    -30,
    y + reach * 0.5,
    reach * 0.16,
    y + reach * 0.22,
    reach * 0.34,
    y + reach * 0.2,
    reach * 0.6,
    y - reach * 0.02,
    reach,
    y + reach * 0.06,
  ];
  stroke(pen, trunk, reach * 0.085, darken(colour, 0.2), 'start');
  stroke(pen, shifted(trunk, 2, -4), reach * 0.014, fade(lighten(colour, 0.5), 0.4), 'start');
  // Flat pairs of x and y as shares of `reach`, measured from the origin and `y`. With a reach of
  // 500 the pair 0.5, 0.12 lands at 250 across and 60 below `y`. They follow the bends of `trunk`,
  // so change both together.
  const spots: Line = [
    0.3, 0.08, 0.5, 0.12, 0.46, -0.08, 0.66, -0.1, 0.76, 0.06, 0.9, -0.02, 1.02, 0.06, 0.2, 0.3, 0.62, 0.14,
  ];
  for (const [sx, sy] of pointsOf(spots)) {
    stroke(pen, [sx * reach * 0.92, y + (sy + 0.08) * reach, sx * reach, y + sy * reach], reach * 0.02, colour);
    drawNeedles(pen, random, sx * reach, y + sy * reach, reach * random.between(0.11, 0.16), colour);
  }
}

function drawNeedles(pen: Pen, random: Random, x: number, y: number, size: number, colour: string): void {
  pen.beginPath();
  pen.ellipse(x, y - size * 0.22, size * 1.02, size * 0.4, 0, 0, Math.PI * 2);
  pen.fillStyle = fade(lighten(colour, 0.16), 0.75);
  pen.fill();
  // A new path, otherwise the outline of the ellipse would be drawn along with the needles.
  pen.beginPath();
  for (let index = 0; index < 34; index++) {
    const start = x + random.between(-0.75, 0.75) * size;
    // The needles fan out: one in the middle points straight up, and one at 0.75 sizes to the side
    // leans outwards by 0.75 * 1.25, about 0.94 radians or 54 degrees.
    const angle = -Math.PI / 2 + ((start - x) / size) * 1.25;
    pen.moveTo(start, y);
    pen.lineTo(start + Math.cos(angle) * size * 0.62, y + Math.sin(angle) * size * 0.62);
  }
  // One call draws all the needles at once. They never get thinner than a pixel, which matters for
  // sizes below about 36.
  contour(pen, Math.max(1, size * 0.028), fade(darken(colour, 0.25), 0.85));
}

/** A branch of plum blossom from the left edge. */
export function drawBlossom(pen: Pen, random: Random, y: number, reach: number, bark: string, petals: string): void {
  // The first twig carries the other two, which start close to its inner points. Index 0 is
  // therefore the one drawn at double thickness.
  const twigs: Line[] = [
    [-20, y + reach * 0.3, reach * 0.3, y + reach * 0.1, reach * 0.62, y + reach * 0.12, reach, y - reach * 0.12],
    [reach * 0.28, y + reach * 0.11, reach * 0.46, y - reach * 0.12, reach * 0.6, y - reach * 0.3],
    [reach * 0.6, y + reach * 0.12, reach * 0.78, y + reach * 0.2, reach * 0.94, y + reach * 0.18],
  ];
  twigs.forEach((twig, index) => {
    stroke(pen, twig, reach * (index ? 0.025 : 0.05), bark, 'start');
  });
  for (let index = 0; index < 46; index++) {
    const twig = pointsOf(random.pick(twigs));
    // The whole part picks a piece between two points, the fraction the place along it: with four
    // points, 2.4 lies 40% of the way from the third to the last. Starting at 0.35 keeps the
    // blossoms off the first third.
    const place = random.between(0.35, 1) * (twig.length - 1);
    const from = twig[Math.floor(place)] as Point;
    // At the very last point there is no next one, so the piece shrinks to that point.
    const to = twig[Math.min(Math.floor(place) + 1, twig.length - 1)] as Point;
    const way = place % 1;
    const [x, cy] = [
      from[0] + (to[0] - from[0]) * way + random.between(-9, 9),
      from[1] + (to[1] - from[1]) * way + random.between(-9, 9),
    ];
    const size = reach * random.between(0.012, 0.024);
    for (let petal = 0; petal < 5; petal++) {
      // Five petals 72 degrees apart; adding `index` turns each blossom by another radian, so that
      // they don't all look the same way.
      const angle = (petal / 5) * Math.PI * 2 + index;
      pen.beginPath();
      pen.arc(x + Math.cos(angle) * size * 0.75, cy + Math.sin(angle) * size * 0.75, size * 0.66, 0, Math.PI * 2);
      pen.fillStyle = fade(lighten(petals, petal * 0.1), 0.9);
      pen.fill();
    }
  }
}

/** A distant pagoda or pavilion in one tone. */
export function drawPagoda(pen: Pen, x: number, foot: number, size: number, floors: number, colour: string): void {
  pen.fillStyle = colour;
  let width = size;
  let y = foot;
  for (let floor = 0; floor < floors; floor++) {
    // Taken from `size` and not from `width`, so the floors keep their height while they get
    // narrower.
    const height = size * 0.36;
    pen.fillRect(x - width * 0.3, y - height, width * 0.6, height);
    pen.beginPath();
    pen.moveTo(x - width * 0.62, y - height * 0.84);
    pen.quadraticCurveTo(x - width * 0.3, y - height * 0.92, x - width * 0.2, y - height * 1.42);
    pen.lineTo(x + width * 0.2, y - height * 1.42);
    pen.quadraticCurveTo(x + width * 0.3, y - height * 0.92, x + width * 0.62, y - height * 0.84);
    pen.quadraticCurveTo(x, y - height * 0.72, x - width * 0.62, y - height * 0.84);
    pen.fill();
    // The roof reaches 1.42 heights up but the next floor starts at 1.28, and the overlap closes
    // the gap. With a size of 100 the floors stand 46 pixels apart, and the widths run 100, 83,
    // 69.
    y -= height * 1.28;
    width *= 0.83;
  }
  // By now `y` lies within the topmost roof, so the spire begins inside it and seems to grow out
  // of it.
  stroke(pen, [x, y + size * 0.1, x, y - size * 0.12, x, y - size * 0.34], size * 0.07, colour, 'start');
}
