/*
 * Supplies the parts from which buildings are put together: floors, roofs, columns, beams and
 * smaller fittings such as lanterns and banners. Terrace and storey are centred on x 0, and the
 * roof is too unless given another x, so the caller first moves the pen to the middle of the
 * building. Heights are counted upwards from a foot, which means subtracting from y. A storey
 * brings its own columns and beam, while roofs and ornaments are added by the caller, who paints
 * them later to have them in front.
 */
import { contour, glow, type Line, type Pen, shifted, stroke, vertical } from '../brush';
import { darken, fade, lighten } from '../colour';
import { drawSign } from '../icons';
import { gold, goldInk } from '../style';

/** Colours of tiles and timber. */
export interface Paint {
  roof: string;
  wood: string;
  wall: string;
}

/**
 * Stacks steps from the ground up, each 9 narrower than the one below: a height of 44 gives four
 * steps of 11. A ramp, 52 wide above and 80 at the foot, is then laid over their middle.
 */
export function terrace(pen: Pen, width: number, height: number): void {
  const steps = Math.max(2, Math.round(height / 11));
  for (let step = 0; step < steps; step++) {
    const wide = width - step * 9;
    const top = -((step + 1) * height) / steps;
    pen.fillStyle = vertical(pen, top, top + height / steps, '#f1ead9', '#c3b89f');
    pen.fillRect(-wide / 2, top, wide, height / steps);
    pen.fillStyle = 'rgba(80,64,44,.45)';
    pen.fillRect(-wide / 2, top + height / steps - 1.5, wide, 1.5);
  }
  pen.fillStyle = vertical(pen, -height, 0, '#e4d9c0', '#b4a78c');
  pen.beginPath();
  pen.moveTo(-26, -height);
  pen.lineTo(26, -height);
  pen.lineTo(40, 0);
  pen.lineTo(-40, 0);
  pen.fill();
}

export function column(pen: Pen, { wood }: Paint, x: number, foot: number, height: number, width: number): void {
  const round = pen.createLinearGradient(x - width / 2, 0, x + width / 2, 0);
  // The light band sits left of the middle, at 0.35, between two dark sides, which makes the flat
  // bar look round and lit from the left.
  round.addColorStop(0, darken(wood, 0.35));
  round.addColorStop(0.35, lighten(wood, 0.3));
  round.addColorStop(1, darken(wood, 0.45));
  pen.fillStyle = round;
  pen.fillRect(x - width / 2, foot - height, width, height);
  pen.fillStyle = '#d8cdb6';
  pen.fillRect(x - width * 0.72, foot - 6, width * 1.44, 6);
}

export function beam(pen: Pen, x: number, y: number, width: number, height: number): void {
  pen.fillStyle = vertical(pen, y, y + height, '#4f7f78', '#2f5551');
  pen.fillRect(x, y, width, height);
  pen.fillStyle = gold.main;
  pen.fillRect(x, y, width, 2);
  pen.fillRect(x, y + height - 2, width, 2);
  // Studs begin 12 from the left and stop more than 6 before the right end; a width of 412 gets 20
  // of them.
  for (let step = 12; step < width - 6; step += 20) {
    pen.beginPath();
    pen.arc(x + step, y + height / 2, height * 0.2, 0, Math.PI * 2);
    pen.fillStyle = '#d9825c';
    pen.fill();
  }
}

/** A floor with columns and lit paper windows. */
export function storey(pen: Pen, paint: Paint, foot: number, width: number, height: number, bays: number): void {
  pen.fillStyle = vertical(pen, foot - height, foot, darken(paint.wall, 0.25), paint.wall);
  pen.fillRect(-width / 2, foot - height, width, height);
  const bay = width / bays;
  for (let index = 0; index < bays; index++) {
    // Margins of 0.18 on both sides of a window 0.64 wide fill one bay. In a bay of 50 the window
    // starts 9 in and is 32 wide.
    const x = -width / 2 + index * bay + bay * 0.18;
    const [wide, top, high] = [bay * 0.64, foot - height * 0.78, height * 0.66];
    pen.fillStyle = vertical(pen, top, top + high, '#ffdf9a', '#eeb468');
    pen.fillRect(x, top, wide, high);
    pen.beginPath();
    // Four lines each way, with the frame included, make three by three panes.
    for (let line = 0; line <= 3; line++) {
      pen.moveTo(x + (wide * line) / 3, top);
      pen.lineTo(x + (wide * line) / 3, top + high);
      pen.moveTo(x, top + (high * line) / 3);
      pen.lineTo(x + wide, top + (high * line) / 3);
    }
    contour(pen, 1.6, darken(paint.wood, 0.35));
  }
  // One more column than bays, as both ends have one. At most 0.2 of a bay wide, a column reaches
  // 0.1 into it and stays clear of the windows. The beam comes last to cover the column heads.
  for (let index = 0; index <= bays; index++)
    column(pen, paint, -width / 2 + index * bay, foot, height, Math.min(10, bay * 0.2));
  beam(pen, -width / 2 - 4, foot - height - 2, width + 8, Math.max(8, height * 0.14));
}

/** A curved roof; `y` is the line of its eaves. */
export function roof(pen: Pen, { roof: colour }: Paint, y: number, width: number, height: number, x = 0): void {
  const half = width / 2;
  const ridge = half * 0.56;
  const curl = height * 0.22;
  pen.save();
  pen.translate(x, y);
  // Kept as a function because the outline is needed twice: for the fill and clip, and again for
  // the border after the rows of tiles have been drawn.
  const shape = () => {
    pen.beginPath();
    pen.moveTo(-half - 6, -curl - 4);
    pen.quadraticCurveTo(-half * 0.74, -height * 0.24, -ridge, -height);
    pen.lineTo(ridge, -height);
    pen.quadraticCurveTo(half * 0.74, -height * 0.24, half + 6, -curl - 4);
    pen.quadraticCurveTo(half * 0.82, height * 0.08, half * 0.5, height * 0.08);
    pen.lineTo(-half * 0.5, height * 0.08);
    pen.quadraticCurveTo(-half * 0.82, height * 0.08, -half - 6, -curl - 4);
    pen.closePath();
  };
  shape();
  pen.fillStyle = vertical(pen, -height, height * 0.08, lighten(colour, 0.32), colour, darken(colour, 0.42));
  pen.fill();
  // A second save, so that the clip can be dropped while the shift to the roof's place stays.
  pen.save();
  pen.clip();
  const rows = Math.round(width / 9);
  for (let row = 0; row <= rows; row++) {
    // Runs from -1 to 1. Each row starts within the short ridge and ends across the full width, so
    // the rows fan out. For a width of 470 the ridge reaches 131.6 to either side and the eaves
    // 235, with 53 rows between.
    const way = (row / rows) * 2 - 1;
    const line: Line = [way * ridge, -height, way * half * 0.74, -height * 0.3, way * half, height * 0.1];
    stroke(pen, line, 2.6, fade(darken(colour, 0.6), 0.6), 'end');
    stroke(pen, shifted(line, 2.4, 0), 1.6, fade(lighten(colour, 0.5), 0.4), 'end');
  }
  pen.restore();
  shape();
  contour(pen, 1.8, darken(colour, 0.7));
  // Follows the eaves from one raised corner to the other. It is drawn twice, broad and dark, then
  // thin and light, to look like a rounded gold edge.
  const eaves: Line = [
    -half - 6,
    -curl - 4,
    -half * 0.74,
    height * 0.03,
    0,
    height * 0.08,
    half * 0.74,
    height * 0.03,
    half + 6,
    -curl - 4,
  ];
  stroke(pen, eaves, 5, gold.dark);
  stroke(pen, eaves, 2.4, gold.light);
  pen.fillStyle = vertical(pen, -height - 7, -height + 3, lighten(colour, 0.4), darken(colour, 0.4));
  pen.fillRect(-ridge - 4, -height - 6, ridge * 2 + 8, 8);
  // One horn at each end of the ridge: it bends outwards by 6 and back in while it climbs 20. The
  // factor `side` mirrors the left one.
  for (const side of [-1, 1])
    stroke(
      pen,
      [side * (ridge - 4), -height, side * (ridge + 6), -height - 10, side * (ridge - 2), -height - 20],
      9,
      gold.main,
      'start',
    );
  pen.restore();
}

export function spire(pen: Pen, x: number, y: number, height: number): void {
  // Starts 6 below y, so that the rod is rooted in the roof and no gap shows. The balls sit at
  // shares of the height, but their sizes are fixed.
  stroke(pen, [x, y + 6, x, y - height], 6, gold.dark, 'start');
  for (const [way, size] of [
    [0.15, 8],
    [0.42, 6],
    [0.66, 4],
  ] as const) {
    pen.beginPath();
    pen.arc(x, y - height * way, size, 0, Math.PI * 2);
    pen.fillStyle = gold.main;
    pen.fill();
    contour(pen, 1.2, goldInk);
  }
}

/**
 * x and y are the middle of the board. Its height and its three signs follow from the width: 76
 * gives a height of 27.4, signs of 15.3 and a spacing of 21.3.
 */
export function board(pen: Pen, x: number, y: number, width: number): void {
  const height = width * 0.36;
  pen.fillStyle = '#26323c';
  pen.fillRect(x - width / 2, y - height / 2, width, height);
  pen.lineWidth = 3;
  pen.strokeStyle = gold.main;
  pen.strokeRect(x - width / 2, y - height / 2, width, height);
  for (const side of [-0.28, 0, 0.28]) drawSign(pen, 'sparkles', x + side * width, y, height * 0.56, gold.light);
}

/**
 * x is the left end. Posts stand every 16, so the right end gets one only when the width is a
 * multiple of 16, as with 64.
 */
export function railing(pen: Pen, { wood }: Paint, x: number, foot: number, width: number): void {
  pen.fillStyle = wood;
  for (const y of [-24, -8]) pen.fillRect(x, foot + y, width, 4);
  for (let step = 0; step <= width; step += 16) pen.fillRect(x + step - 1.5, foot - 28, 3, 28);
}

export function chimney(pen: Pen, x: number, foot: number, height: number): void {
  pen.fillStyle = vertical(pen, foot - height, foot, '#8a7a68', '#5c4e42');
  pen.fillRect(x - 17, foot - height, 34, height);
  pen.fillStyle = '#4a3d33';
  pen.fillRect(x - 21, foot - height - 6, 42, 9);
  // The puffs of smoke grow as they climb and drift to the right.
  for (const [dx, dy, size] of [
    [4, -22, 16],
    [16, -46, 22],
    [34, -74, 28],
  ] as const)
    glow(pen, x + dx, foot - height + dy, size, 'rgba(240,232,218,.75)', 'rgba(240,232,218,0)');
}

export function furnaceMouth(pen: Pen, x: number, foot: number, size: number): void {
  pen.beginPath();
  // Runs over the top from left to right. With size 100 the opening is 100 wide and its arch peaks
  // 92 above the foot.
  pen.arc(x, foot - size * 0.42, size / 2, Math.PI, 0);
  pen.lineTo(x + size / 2, foot);
  pen.lineTo(x - size / 2, foot);
  pen.closePath();
  pen.fillStyle = '#3a2620';
  pen.fill();
  // Laid over the dark opening and wider than it, so the light spills onto the wall; the flame
  // sign then goes on top.
  glow(pen, x, foot - size * 0.3, size * 0.75, 'rgba(255,196,96,.95)', 'rgba(226,84,30,0)');
  drawSign(pen, 'small-fire', x, foot - size * 0.36, size * 0.6, '#ffe7a6', '#e2703a');
}

export function awning(pen: Pen, { roof: colour }: Paint, x: number, y: number, width: number): void {
  const flaps = 12;
  const each = width / flaps;
  for (let flap = 0; flap < flaps; flap++) {
    pen.beginPath();
    pen.moveTo(x + flap * each + 6, y - 16);
    pen.lineTo(x + (flap + 1) * each + 6, y - 16);
    pen.lineTo(x + (flap + 1) * each, y + 8);
    // Continues from the lower right corner through a half circle below it to the left one, which
    // rounds the flap. At a width of 240 each flap is 20 wide and hangs down to y + 18. The upper
    // edge is shifted by 6 to give the cloth a slant.
    pen.arc(x + (flap + 0.5) * each, y + 8, each / 2, 0, Math.PI);
    pen.closePath();
    pen.fillStyle = flap % 2 ? '#f1e4c6' : lighten(colour, 0.15);
    pen.fill();
  }
}

/**
 * y is the line from which the lanterns hang. The body spans y + 5 to y + 27, the caps overlap
 * both of its ends, and the tassel reaches y + 38.
 */
export function lanterns(pen: Pen, places: readonly number[], y: number): void {
  for (const x of places) {
    glow(pen, x, y + 16, 26, 'rgba(255,186,96,.6)', 'rgba(255,150,60,0)');
    pen.beginPath();
    pen.ellipse(x, y + 16, 9, 11, 0, 0, Math.PI * 2);
    pen.fillStyle = vertical(pen, y + 5, y + 27, '#f08a5c', '#b23a30');
    pen.fill();
    pen.fillStyle = gold.main;
    pen.fillRect(x - 5, y + 3, 10, 3);
    pen.fillRect(x - 5, y + 26, 10, 3);
    pen.fillRect(x - 1, y + 29, 2, 9);
  }
}

export function banner(pen: Pen, x: number, foot: number, height: number, colour: string, letter: string): void {
  pen.fillStyle = '#5b4028';
  pen.fillRect(x - 2.5, foot - height - 14, 5, height + 14);
  pen.beginPath();
  pen.moveTo(x - 17, foot - height);
  pen.lineTo(x + 17, foot - height);
  pen.lineTo(x + 17, foot - height * 0.38);
  // The middle hangs lower than the sides and forms a point: at height 100 the cloth's sides end
  // 38 above the foot and its tip 28 above.
  pen.lineTo(x, foot - height * 0.28);
  pen.lineTo(x - 17, foot - height * 0.38);
  pen.closePath();
  pen.fillStyle = vertical(pen, foot - height, foot - height * 0.3, lighten(colour, 0.2), darken(colour, 0.25));
  pen.fill();
  contour(pen, 2, gold.main);
  // The letter itself isn't written but only selects a sign: none gives the flame, '市' the two
  // coins and any other letter the bottle.
  if (!letter) drawSign(pen, 'flame', x, foot - height * 0.68, 24, gold.light);
  else drawSign(pen, letter === '市' ? 'two-coins' : 'sake-bottle', x, foot - height * 0.68, 26, gold.light);
}
