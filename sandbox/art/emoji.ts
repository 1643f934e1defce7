import { contour, type Line, type Pen, stroke, vertical } from './brush';
import type { Drawing } from './drawing';

type Feature = (pen: Pen) => void;

const ink = '#4a2c20';
const line =
  (points: Line, width = 4, colour = ink): Feature =>
  (pen) =>
    stroke(pen, points, width, colour);
const spot =
  (x: number, y: number, size: number, colour = ink): Feature =>
  (pen) => {
    pen.beginPath();
    pen.arc(x, y, size, 0, Math.PI * 2);
    pen.fillStyle = colour;
    pen.fill();
  };
const both =
  (left: Feature, right: Feature): Feature =>
  (pen) => {
    left(pen);
    right(pen);
  };

/** Faces are drawn in a box of 72 x 72. */
const eyes: readonly Feature[] = [
  both(spot(25, 33, 4.2), spot(47, 33, 4.2)),
  both(line([18, 35, 25, 28, 32, 35]), line([40, 35, 47, 28, 54, 35])),
  both(line([18, 31, 25, 37, 32, 31]), line([40, 31, 47, 37, 54, 31])),
  both(line([19, 27, 31, 34], 5), line([53, 27, 41, 34], 5)),
  both(line([19, 33, 32, 33]), spot(47, 33, 4.2)),
  both(both(spot(25, 33, 7.5, '#fff'), spot(47, 33, 7.5, '#fff')), both(spot(25, 34, 3.2), spot(47, 34, 3.2))),
  both(line([19, 28, 31, 37, 26, 33], 4), line([53, 28, 41, 37, 46, 33], 4)),
];

const mouths: readonly Feature[] = [
  line([25, 46, 36, 54, 47, 46], 4.4),
  (pen) => {
    pen.beginPath();
    pen.moveTo(22, 43);
    pen.quadraticCurveTo(36, 66, 50, 43);
    pen.closePath();
    pen.fillStyle = '#8f3a32';
    pen.fill();
    pen.fillStyle = '#fff4e2';
    pen.fillRect(26, 43, 20, 4.4);
  },
  line([26, 53, 36, 45, 46, 53], 4.4),
  spot(36, 50, 6, '#8f3a32'),
  line([26, 50, 46, 49], 4),
  line([24, 50, 30, 46, 36, 51, 42, 46, 48, 50], 3.6),
];

const extras: readonly Feature[] = [
  both(spot(17, 44, 5.5, 'rgba(226,98,80,.45)'), spot(55, 44, 5.5, 'rgba(226,98,80,.45)')),
  both(line([20, 38, 19, 50, 21, 60], 5, '#7fb4cc'), line([52, 38, 53, 50, 51, 60], 5, '#7fb4cc')),
  () => undefined,
];

/** One of the small faces of the chat. */
export function emoji(code: number): Drawing {
  return {
    width: 72,
    height: 72,
    draw(pen, width, height) {
      pen.scale(width / 72, height / 72);
      pen.beginPath();
      pen.arc(36, 13, 9, 0, Math.PI * 2);
      pen.fillStyle = '#3a2d28';
      pen.fill();
      pen.beginPath();
      pen.arc(36, 40, 29, 0, Math.PI * 2);
      pen.fillStyle = vertical(pen, 11, 69, '#fff0c9', '#f6cf86', '#dc9b56');
      pen.fill();
      contour(pen, 2.4, '#8a5a34');
      stroke(pen, [10, 28, 36, 5, 62, 28], 11, '#3a2d28');
      stroke(pen, [24, 13, 36, 10, 48, 13], 4, '#c05a44');
      (extras[Math.floor(code / (eyes.length * 2)) % extras.length] as Feature)(pen);
      (eyes[code % eyes.length] as Feature)(pen);
      (mouths[(code + Math.floor(code / eyes.length)) % mouths.length] as Feature)(pen);
    },
  };
}
