/*
 * Holds basic shapes for frames and ornaments. Two of the functions only leave a path on the pen,
 * for the caller to fill, draw or clip; the others paint at once. Corner ornaments are written for
 * the top left corner alone, with the origin in the corner, and the mirroring helper carries them
 * to the other three.
 */
import { type Line, type Pen, stretched, stroke } from './brush';

/** A box whose corners are bitten out in a quarter circle. */
export function notched(pen: Pen, x: number, y: number, width: number, height: number, bite: number): void {
  const [right, bottom] = [x + width, y + height];
  pen.beginPath();
  pen.moveTo(x + bite, y);
  pen.lineTo(right - bite, y);
  // Each arc is centred on the corner itself and runs anticlockwise, so it bows into the box;
  // clockwise it would go three quarters round the outside. For a 100 wide box at 0, 0 with a bite
  // of 10, this one leads from 90, 0 to 100, 10.
  pen.arc(right, y, bite, Math.PI, Math.PI / 2, true);
  pen.lineTo(right, bottom - bite);
  pen.arc(right, bottom, bite, -Math.PI / 2, Math.PI, true);
  pen.lineTo(x + bite, bottom);
  pen.arc(x, bottom, bite, 0, -Math.PI / 2, true);
  pen.lineTo(x, y + bite);
  pen.arc(x, y, bite, Math.PI / 2, 0, true);
  pen.closePath();
}

export function rounded(pen: Pen, x: number, y: number, width: number, height: number, radius: number): void {
  pen.beginPath();
  // The radius is held to half the shorter side: a box of 40 by 20 asked for 15 gets 10.
  pen.roundRect(x, y, Math.max(width, 0), Math.max(height, 0), Math.min(radius, width / 2, height / 2));
}

/** Runs `draw` in all four corners; the origin is the corner and the axes point inwards. */
export function inCorners(pen: Pen, width: number, height: number, inset: number, draw: () => void): void {
  for (const [x, y] of [
    [0, 0],
    [1, 0],
    [1, 1],
    [0, 1],
  ] as const) {
    pen.save();
    // Moved before it is flipped, so `inset` counts from the picture's edge. At a width of 110 and
    // an inset of 5 the right corners have their origin at 105, and a point at 10 lands on 95.
    pen.translate(x ? width - inset : inset, y ? height - inset : inset);
    pen.scale(x ? -1 : 1, y ? -1 : 1);
    draw();
    pen.restore();
  }
}

/** The squared spiral of old bronze vessels. */
export function meander(pen: Pen, size: number, colour: string, width = 1.6): void {
  const step = size / 5;
  const steps = [
    [5, 0],
    [0, 0],
    [0, 5],
    [3, 5],
    [3, 2],
    [1.5, 2],
    [1.5, 3.5],
  ] as const;
  pen.beginPath();
  // On an empty path the first `lineTo` acts as a `moveTo`, so no separate start is needed.
  for (const [x, y] of steps) pen.lineTo(x * step, y * step);
  pen.lineWidth = width;
  pen.strokeStyle = colour;
  pen.lineJoin = 'miter';
  pen.stroke();
}

/** A curl of cloud, for softer corners. */
export function cloudCurl(pen: Pen, size: number, colour: string): void {
  const at = (line: Line) => stretched(line, size, size);
  const width = size * 0.11;
  stroke(pen, at([1.25, 0.06, 0.6, 0.04, 0.16, 0.2, 0.2, 0.56, 0.5, 0.6, 0.56, 0.38, 0.4, 0.32]), width, colour);
  // The first five points of the curl above with x and y swapped, which makes the ornament run
  // alike along both edges, 1.25 sizes each way. Change the two together.
  stroke(pen, at([0.06, 1.25, 0.04, 0.6, 0.2, 0.16, 0.56, 0.2, 0.6, 0.5]), width, colour);
}

export function disc(pen: Pen, x: number, y: number, radius: number, fill: string | CanvasGradient): void {
  pen.beginPath();
  // `arc` throws on a negative radius; zero paints nothing.
  pen.arc(x, y, Math.max(radius, 0), 0, Math.PI * 2);
  pen.fillStyle = fill;
  pen.fill();
}
