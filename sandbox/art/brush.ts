import type { SKRSContext2D } from '@napi-rs/canvas';

export type Pen = SKRSContext2D;
export type Point = readonly [x: number, y: number];

/** A line through points: a list of them, or simply all their numbers in a row. */
export type Line = readonly Point[] | readonly number[];

export function pointsOf(line: Line): readonly Point[] {
  if (typeof line[0] !== 'number') return line as readonly Point[];
  const numbers = line as readonly number[];
  const points: Point[] = [];
  for (let index = 0; index < numbers.length; index += 2) points.push([numbers[index]!, numbers[index + 1]!]);
  return points;
}

/** Adds a smooth curve through all points to the current path. */
export function curve(pen: Pen, line: Line, closed = false): void {
  const points = pointsOf(line);
  const count = points.length;
  const at = (index: number): Point => {
    const inside = closed ? (index + count) % count : Math.min(Math.max(index, 0), count - 1);
    return points[inside] as Point;
  };
  const [startX, startY] = at(0);
  pen.moveTo(startX, startY);
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    pen.bezierCurveTo(
      from[0] + (to[0] - before[0]) / 6,
      from[1] + (to[1] - before[1]) / 6,
      to[0] - (after[0] - from[0]) / 6,
      to[1] - (after[1] - from[1]) / 6,
      to[0],
      to[1],
    );
  }
  if (closed) pen.closePath();
}

/** Fills the smooth closed shape through all points. */
export function blob(pen: Pen, line: Line, fill: string | CanvasGradient): void {
  pen.beginPath();
  curve(pen, line, true);
  pen.fillStyle = fill;
  pen.fill();
}

/** A line along the current path. */
export function contour(pen: Pen, width: number, colour: string | CanvasGradient): void {
  pen.lineWidth = width;
  pen.strokeStyle = colour;
  pen.stroke();
}

/** A washed shape with a fine ink line round it, as in court painting. */
export function inked(pen: Pen, line: Line, fill: string | CanvasGradient, ink: string, width = 1.3): void {
  blob(pen, line, fill);
  pen.lineWidth = width;
  pen.strokeStyle = ink;
  pen.lineJoin = 'round';
  pen.stroke();
}

/** Where the stroke is thickest: in its middle, at its start (a drop) or at its end. */
export type Pressure = 'middle' | 'start' | 'end';

const pressures: Record<Pressure, (way: number) => number> = {
  middle: (way) => Math.sin(Math.PI * way) ** 0.7,
  start: (way) => (1 - way) ** 0.8 * Math.min(1, way * 12 + 0.25),
  end: (way) => way ** 0.8 * Math.min(1, (1 - way) * 12 + 0.25),
};

/** One stroke of a soft brush through the points: it swells and thins as a hand would draw it. */
export function stroke(
  pen: Pen,
  through: Line,
  width: number,
  colour: string | CanvasGradient,
  pressure: Pressure = 'middle',
): void {
  const line = samples(pointsOf(through));
  const left: Point[] = [];
  const right: Point[] = [];
  line.forEach(([x, y], index) => {
    const before = line[Math.max(index - 1, 0)] as Point;
    const after = line[Math.min(index + 1, line.length - 1)] as Point;
    const length = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
    const half = (width / 2) * pressures[pressure](index / (line.length - 1));
    const across: Point = [(-(after[1] - before[1]) / length) * half, ((after[0] - before[0]) / length) * half];
    left.push([x + across[0], y + across[1]]);
    right.unshift([x - across[0], y - across[1]]);
  });
  pen.beginPath();
  for (const [x, y] of [...left, ...right]) pen.lineTo(x, y);
  pen.closePath();
  pen.fillStyle = colour;
  pen.fill();
}

const stepsPerPart = 7;

function samples(points: readonly Point[]): Point[] {
  const line: Point[] = [];
  const at = (index: number) => points[Math.min(Math.max(index, 0), points.length - 1)] as Point;
  for (let index = 0; index < points.length - 1; index++) {
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    for (let step = 0; step < stepsPerPart; step++) {
      const t = step / stepsPerPart;
      line.push([between(a[0], b[0], c[0], d[0], t), between(a[1], b[1], c[1], d[1], t)]);
    }
  }
  line.push(at(points.length - 1));
  return line;
}

function between(a: number, b: number, c: number, d: number, t: number): number {
  return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
}

/** The same line beside itself; handy for strands and lights that run along. */
export function shifted(line: Line, x: number, y: number): Point[] {
  return pointsOf(line).map((point) => [point[0] + x, point[1] + y]);
}

/** A line drawn for the right of an axis, on the right (`side` 1) or on the left of it (`side` -1). */
export function mirrored(line: Line, side: number, axis: number): Point[] {
  return pointsOf(line).map((point) => [axis + side * point[0], point[1]]);
}

/** A line drawn in a box of 1 x 1, stretched to a larger one. */
export function stretched(line: Line, width: number, height: number): Point[] {
  return pointsOf(line).map((point) => [point[0] * width, point[1] * height]);
}

/** A soft round spot of light, blush or mist. */
export function glow(pen: Pen, x: number, y: number, radius: number, inner: string, outer: string): void {
  const gradient = pen.createRadialGradient(x, y, 0, x, y, radius);
  gradient.addColorStop(0, inner);
  gradient.addColorStop(1, outer);
  pen.fillStyle = gradient;
  pen.fillRect(x - radius, y - radius, radius * 2, radius * 2);
}

export function vertical(pen: Pen, top: number, bottom: number, ...colours: string[]): CanvasGradient {
  const gradient = pen.createLinearGradient(0, top, 0, bottom);
  colours.forEach((colour, index) => {
    gradient.addColorStop(index / Math.max(colours.length - 1, 1), colour);
  });
  return gradient;
}
