import { contour, curve, inked, type Line, mirrored, type Pen, stroke, vertical } from '../brush';
import { darken, fade, lighten } from '../colour';
import { gold, goldInk } from '../style';
import type { Person } from './person';

/** Scaled shoulder guards, a breast mirror and a scarf, worn over the robe. */
export function drawArmour(pen: Pen, person: Person, bust = false): void {
  if (!bust) drawBreastPlate(pen, person);
  drawShoulder(pen, person, -1);
  drawShoulder(pen, person, 1);
  drawScarf(pen, person);
}

function scales(pen: Pen, colour: string, left: number, top: number, right: number, bottom: number): void {
  for (let row = 0, y = top; y < bottom; row++, y += 9) {
    pen.fillStyle = vertical(pen, y, y + 8, darken(colour, 0.3), lighten(colour, 0.25));
    pen.lineWidth = 0.9;
    pen.strokeStyle = fade(darken(colour, 0.8), 0.8);
    for (let x = left + (row % 2) * 6; x < right; x += 12) {
      pen.beginPath();
      pen.arc(x, y, 7, 0, Math.PI);
      pen.fill();
      pen.stroke();
    }
  }
}

function drawBreastPlate(pen: Pen, { trim }: Person): void {
  const shape: Line = [-66, 116, -30, 126, 4, 150, 38, 126, 72, 114, 74, 180, 66, 252, 4, 262, -60, 252, -70, 180];
  inked(pen, shape, vertical(pen, 110, 262, lighten(trim, 0.25), darken(trim, 0.3)), goldInk);
  pen.save();
  pen.clip();
  scales(pen, trim, -74, 110, 80, 264);
  pen.restore();
  pen.beginPath();
  curve(pen, shape, true);
  contour(pen, 3.5, gold.main);
  for (const [radius, tone] of [
    [30, goldInk],
    [28, gold.main],
    [22, goldInk],
    [20, lighten(trim, 0.55)],
  ] as const) {
    pen.beginPath();
    pen.arc(3, 196, radius, 0, Math.PI * 2);
    pen.fillStyle = tone;
    pen.fill();
  }
  stroke(pen, [-9, 204, -8, 188, 6, 180], 5, 'rgba(255,255,255,.75)');
}

function drawShoulder(pen: Pen, { trim }: Person, side: number): void {
  const at = (line: Line) => mirrored(line, side, 3);
  for (const drop of [30, 14, 0]) {
    const shape = at([
      52,
      102 + drop,
      84,
      106 + drop,
      108,
      130 + drop,
      116,
      168 + drop,
      92,
      172 + drop,
      70,
      152 + drop,
    ]);
    inked(pen, shape, vertical(pen, 100 + drop, 172 + drop, lighten(trim, 0.4), trim, darken(trim, 0.45)), goldInk);
    stroke(pen, at([70, 150 + drop, 92, 169 + drop, 114, 165 + drop]), 4.5, gold.main);
  }
  const [x, y] = [3 + side * 84, 126];
  for (const [radius, tone] of [
    [13, goldInk],
    [11.5, gold.main],
    [6.5, goldInk],
    [5, '#b5483f'],
  ] as const) {
    pen.beginPath();
    pen.arc(x, y, radius, 0, Math.PI * 2);
    pen.fillStyle = tone;
    pen.fill();
  }
}

function drawScarf(pen: Pen, { lining }: Person): void {
  const cloth = lining;
  inked(
    pen,
    [-34, 84, -12, 96, 6, 104, 28, 94, 46, 80, 54, 104, 30, 126, 4, 136, -22, 126, -44, 106],
    vertical(pen, 80, 136, lighten(cloth, 0.2), darken(cloth, 0.25)),
    fade(darken(cloth, 0.7), 0.9),
  );
  for (const line of [
    [-32, 96, -6, 112, 30, 106],
    [-34, 106, 0, 126, 42, 102],
  ] as Line[])
    stroke(pen, line, 3, fade(darken(cloth, 0.6), 0.5));
}
