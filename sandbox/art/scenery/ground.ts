/*
 * Builds ground that is seen from slightly above: paving, the wall under it, a railing, stairs,
 * hanging rock and whole floating islands. Paving, wall, railing and rock read the same platform
 * and ask its edge function for the front line, so they meet along one curve whatever its shape.
 * Larger y lies lower in the picture and nearer to the player. The pieces overlap, so the caller's
 * order of painting decides what hides what; an island, for example, paints its rock before its
 * meadow.
 */
import { contour, type Pen, type Point, stroke, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import type { Random } from '../random';
import { drawTuft } from './greenery';

export const stone = '#d6cebb';
const rock = '#74897f';

/** Ground that ends towards the player in a curve. */
export interface Platform {
  /**
   * Has to be smaller than `right`, since the cliff divides by the distance between them.
   */
  left: number;
  right: number;
  /** Where it begins. */
  back: number;
  /** The height of its front edge at x. */
  edge(x: number): number;
}

/** A front edge that comes forward in its middle. */
export const bow =
  (middle: number, y: number, half: number, depth: number) =>
  (x: number): number =>
    y - depth * ((x - middle) / half) ** 2;

/**
 * Samples the edge from left to right and then adds the exact right end, which the loop leaves
 * out. Without that last point a width that is no multiple of the step would be cut short.
 */
function points({ left, right, edge }: Platform, step = 20): Point[] {
  const line: Point[] = [];
  for (let x = left; x < right; x += step) line.push([x, edge(x)]);
  line.push([right, edge(right)]);
  return line;
}

/** A paved surface: its joints run towards a point far behind the city. `wear` is how much the weather has stained it. */
export function drawPaving(pen: Pen, random: Random, platform: Platform, tone = stone, wear = 1): void {
  const { left, right, back, edge } = platform;
  const front = Math.max(...points(platform).map(([, y]) => y));
  pen.save();
  pen.beginPath();
  pen.moveTo(right, back);
  pen.lineTo(left, back);
  for (const [x, y] of points(platform)) pen.lineTo(x, y);
  pen.closePath();
  pen.fillStyle = vertical(pen, back, front, lighten(tone, 0.28), lighten(tone, 0.12), tone);
  pen.fill();
  // Stains and joints are drawn well past the platform and rely on this clip to end at its
  // outline.
  pen.clip();
  for (let patch = 0; patch < ((right - left) / 9) * wear; patch++) {
    const [x, y] = [random.between(left, right), random.between(back, front)];
    const half = random.between(20, 90);
    const wash = random.pick([fade('#8ea37c', 0.13), fade('#fff8e6', 0.24), fade('#a8916c', 0.1)]);
    stroke(pen, [x - half, y, x, y - 3, x + half, y + 2], random.between(8, 26), wash);
  }
  const vanish = { x: 600, y: back - 900 };
  pen.beginPath();
  // Starts and ends 400 outside the platform because the joints draw together towards the back,
  // which would leave its rear corners bare. With back 690 and front 1010, way is 900 / 1220,
  // about 0.74, so a joint at x 1000 in front reaches the back at about 895.
  for (let x = left - 400; x < right + 400; x += 62) {
    const way = (back - vanish.y) / (front - vanish.y);
    pen.moveTo(vanish.x + (x - vanish.x) * way, back);
    pen.lineTo(x, front);
  }
  const rows = Math.round((front - back) / 30);
  for (let row = 1; row < rows; row++) {
    // The power packs the rows more closely at the back. With 11 rows over a depth of 320 the
    // first lies about 14 from the back, while the last gap is about 37. Scaling by the depth at
    // each x bends the rows along with the edge.
    const way = (row / rows) ** 1.3;
    for (let x = left; x <= right; x += 40) {
      const y = back + (edge(x) - back) * way;
      if (x === left) pen.moveTo(x, y);
      else pen.lineTo(x, y);
    }
  }
  // All joints form one path, so the translucent line doesn't darken where they cross.
  contour(pen, 1.4, fade(darken(tone, 0.5), 0.2));
  pen.restore();
}

/** The wall beneath a platform's edge, built of large stones. */
export function drawWall(pen: Pen, random: Random, platform: Platform, height: number, tone = stone): void {
  const line = points(platform);
  pen.save();
  pen.beginPath();
  for (const [x, y] of line) pen.lineTo(x, y);
  for (const [x, y] of line.slice().reverse()) pen.lineTo(x, y + height);
  pen.closePath();
  const top = Math.min(...line.map(([, y]) => y));
  const low = Math.max(...line.map(([, y]) => y)) + height;
  pen.fillStyle = vertical(pen, top, low, darken(tone, 0.12), darken(tone, 0.34), darken(tone, 0.5));
  pen.fill();
  pen.clip();
  const course = height / 2;
  for (let row = 0; row < 2; row++) {
    // The second course starts 22 further right, so that its joints don't begin under those of the
    // first.
    for (let x = platform.left + row * 22; x < platform.right; x += random.between(36, 54)) {
      const y = platform.edge(x) + row * course;
      pen.fillStyle = fade(random.chance(0.5) ? '#fff4dc' : '#4a4234', random.between(0.03, 0.13));
      pen.fillRect(x, y, 44, course);
      pen.fillStyle = fade('#3d352a', 0.36);
      pen.fillRect(x, y, 1.6, course);
    }
  }
  pen.restore();
  // The bright rim follows the edge itself, so it is drawn after the clip is gone; inside it, the
  // upper half of the line would be cut away.
  pen.beginPath();
  for (const [x, y] of line) pen.lineTo(x, y);
  contour(pen, 5, lighten(tone, 0.55));
}

/** A marble railing along an edge, open where stairs begin. */
export function drawBalustrade(
  pen: Pen,
  platform: Platform,
  openings: readonly (readonly [from: number, to: number])[] = [],
): void {
  const isOpen = (x: number) => openings.some(([from, to]) => x > from && x < to);
  const spacing = 42;
  const pale = '#f6f0df';
  for (let x = platform.left + 6; x < platform.right; x += spacing) {
    const next = Math.min(x + spacing, platform.right);
    const [y, nextY] = [platform.edge(x), platform.edge(next)];
    // A rail needs both of its posts, while a post depends only on its own place. With posts at
    // 26, 68, 110 and 152, an opening from 60 to 120 removes the posts at 68 and 110 and the three
    // rails that touch them; those at 26 and 152 remain as its ends.
    if (!isOpen(x) && !isOpen(next)) {
      for (const [up, wide] of [
        [19, 5],
        [5, 5],
      ] as const) {
        pen.beginPath();
        pen.moveTo(x, y - up);
        pen.lineTo(next, nextY - up);
        contour(pen, wide, up > 10 ? pale : darken(pale, 0.14));
      }
      for (const way of [0.3, 0.5, 0.7]) {
        pen.fillStyle = darken(pale, 0.1);
        pen.fillRect(x + (next - x) * way - 1.5, y + (nextY - y) * way - 18, 3, 13);
      }
    }
    if (isOpen(x)) continue;
    pen.fillStyle = vertical(pen, y - 28, y, '#ffffff', darken(pale, 0.24));
    pen.fillRect(x - 4.5, y - 27, 9, 28);
    pen.beginPath();
    pen.arc(x, y - 30, 5.6, 0, Math.PI * 2);
    pen.fill();
  }
}

/** Broad steps that lead down from an edge. */
export function drawStairs(pen: Pen, x: number, top: number, width: number, height: number): void {
  // About 8 per step, but at least 4: a height of 48 gives 6 steps.
  const steps = Math.max(4, Math.round(height / 8));
  const widen = 1.5;
  for (let step = 0; step < steps; step++) {
    const half = width / 2 + step * widen;
    const y = top + (step * height) / steps;
    pen.fillStyle = vertical(pen, y, y + height / steps, '#fbf5e4', '#c9bda0');
    // The extra 0.5 runs under the next step and prevents a hairline gap between the two.
    pen.fillRect(x - half, y, half * 2, height / steps + 0.5);
    pen.fillStyle = 'rgba(84,70,50,.34)';
    pen.fillRect(x - half, y + height / steps - 1.6, half * 2, 1.6);
  }
  for (const side of [-1, 1]) {
    const [upper, lower] = [x + side * (width / 2 + 7), x + side * (width / 2 + steps * widen + 9)];
    pen.beginPath();
    pen.moveTo(upper, top - 6);
    pen.lineTo(lower, top + height);
    contour(pen, 11, '#e9dfc8');
    contour(pen, 2, 'rgba(96,80,56,.4)');
  }
}

/** Rock that hangs beneath an edge and dissolves in mist. */
export function drawCliff(pen: Pen, random: Random, platform: Platform, depth: number): void {
  const line = points(platform, 16);
  const { left, right } = platform;
  const phase = random.between(0, 9);
  const low = line.map(([x, y]): Point => {
    // Zero at both sides and full in the middle; the small power makes the rock drop quickly near
    // the sides. Rounding can turn the sine slightly negative at the right end, where the power
    // gives NaN, and `|| 0` catches that.
    const hang = Math.sin((Math.PI * (x - left)) / (right - left)) ** 0.45 || 0;
    // Stays between 0.6 and 1, so the rock hangs 0.12 of the depth at its sides and at most 1.12
    // of it in the middle.
    const uneven = 0.8 + 0.12 * Math.sin(x / 57 + phase) + 0.08 * Math.sin(x / 23 + phase * 2);
    return [x, y + depth * (0.12 + hang * uneven)];
  });
  const [top, bottom] = [Math.min(...line.map(([, y]) => y)), Math.max(...low.map(([, y]) => y))];
  pen.save();
  pen.beginPath();
  for (const [x, y] of line) pen.lineTo(x, y);
  for (const [x, y] of low.slice().reverse()) pen.lineTo(x, y);
  pen.closePath();
  const wash = pen.createLinearGradient(0, top, 0, bottom);
  wash.addColorStop(0, mix(rock, '#b7b38f', 0.35));
  wash.addColorStop(0.4, rock);
  wash.addColorStop(0.78, fade(lighten(rock, 0.3), 0.72));
  wash.addColorStop(1, fade(lighten(rock, 0.5), 0));
  pen.fillStyle = wash;
  pen.fill();
  pen.clip();
  for (let mark = 0; mark < (right - left) / 5; mark++) {
    const x = random.between(left, right);
    const y = platform.edge(x) + random.between(-0.05, 0.28) * depth;
    const length = depth * random.between(0.12, 0.34);
    // Marks on the left lean right and those on the right lean left, by up to 0.35 of their
    // length, so they gather towards the tip.
    const lean = ((x - left) / (right - left) - 0.5) * -length * 0.7 + random.between(-6, 6);
    const tone = random.chance(0.55) ? fade('#2f4642', 0.32) : fade('#f0eed8', 0.3);
    stroke(pen, [x, y, x + lean * 0.4, y + length * 0.5, x + lean, y + length], random.between(3, 11), tone, 'start');
  }
  pen.restore();
}

/** A piece of land that floats in the air: rock below, meadow above. */
export function drawIsland(pen: Pen, random: Random, x: number, y: number, half: number, depth: number): void {
  const flat = half * 0.24;
  const platform: Platform = {
    left: x - half,
    right: x + half,
    back: y,
    // The lower half of the meadow's ellipse, so rock and grass share one line. With half 100 it
    // lies 24 below y in the middle and 19.2 below at 60 from it. The lower bound of 0 keeps the
    // root real when rounding passes the ends.
    edge: (at) => y + flat * Math.sqrt(Math.max(0, 1 - ((at - x) / half) ** 2)),
  };
  drawCliff(pen, random, platform, depth);
  pen.beginPath();
  pen.ellipse(x, y, half, flat, 0, 0, Math.PI * 2);
  pen.fillStyle = vertical(pen, y - flat, y + flat, '#b9c69c', '#a3b685', '#8ca176');
  pen.fill();
  pen.beginPath();
  pen.ellipse(x, y - flat * 0.06, half * 0.86, flat * 0.8, 0, 0, Math.PI * 2);
  pen.fillStyle = vertical(pen, y - flat, y + flat, lighten(stone, 0.4), stone);
  pen.fill();
  for (let at = x - half * 0.97; at < x + half * 0.97; at += random.between(8, 17))
    drawTuft(pen, random, at, platform.edge(at) + 2, random.between(7, 13));
}
