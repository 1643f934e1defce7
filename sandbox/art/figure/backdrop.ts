/*
 * Paints the decoration behind a standing figure: a pale glow, then the motif picked by the
 * person's backdrop. Coordinates are the figure's own, with the origin between the eyes and y
 * growing downwards, so a negative y lies above the eyes. The caller has to scale the pen to the
 * figure first and paint the person afterwards, or the motif would cover the face.
 */
import { contour, glow, inked, type Line, type Pen, shifted, stroke, vertical } from '../brush';
import { fade, lighten } from '../colour';
import { gold } from '../style';
import type { Backdrop, Person } from './person';

type Draw = (pen: Pen, person: Person) => void;

/**
 * The functions named here stand further down; that works because function declarations are
 * hoisted.
 */
const backdrops: Record<Backdrop, Draw> = {
  halo: drawHalo,
  moon: drawMoon,
  flames: drawFlames,
  ribbons: drawRibbons,
  rays: drawRays,
  pennants: drawPennants,
};

/** What floats behind a figure: light enough to let the ground of the card show. */
export function drawBackdrop(pen: Pen, person: Person): void {
  glow(pen, 2, 0, 190, 'rgba(255,248,226,.6)', 'rgba(255,248,226,0)');
  backdrops[person.backdrop](pen, person);
}

function ring(pen: Pen, radius: number, width: number, colour: string): void {
  pen.beginPath();
  pen.arc(2, -8, radius, 0, Math.PI * 2);
  contour(pen, width, colour);
}

function drawHalo(pen: Pen): void {
  ring(pen, 104, 7, fade(gold.main, 0.65));
  ring(pen, 112, 1.6, fade(gold.light, 0.9));
  ring(pen, 92, 1.4, fade(gold.light, 0.8));
  for (let index = 0; index < 24; index++) {
    const angle = (index / 24) * Math.PI * 2;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    stroke(
      pen,
      [2 + x * 116, -8 + y * 116, 2 + x * 126, -8 + y * 126, 2 + x * 136, -8 + y * 136],
      7,
      fade(gold.light, 0.75),
      'start',
    );
  }
}

function drawMoon(pen: Pen): void {
  pen.beginPath();
  pen.arc(40, -42, 92, 0, Math.PI * 2);
  pen.fillStyle = 'rgba(255,250,232,.55)';
  pen.fill();
  for (const [y, length] of [
    [-20, 150],
    [6, 190],
    [22, 130],
  ] as const) {
    stroke(pen, [-length * 0.7, y, 0, y - 6, length, y + 4], 12, 'rgba(255,252,240,.5)');
  }
}

function drawFlames(pen: Pen): void {
  for (let index = -5; index <= 5; index++) {
    // Math.sign(0) is 0, which would leave the middle flame without a sway, so it takes 1 and
    // bends like those on the right.
    const side = Math.sign(index) || 1;
    const x = index * 25;
    // Tips drop by 15 per step from the middle: -150 at index 0, -75 at index 5 or -5.
    const tip = -150 + Math.abs(index) * 15;
    const line: Line = [x, 110, x + side * 22, 20, x - side * 6, tip + 60, x + side * 12, tip];
    stroke(pen, line, 34, 'rgba(214,96,54,.32)', 'start');
    stroke(pen, line, 15, 'rgba(246,190,104,.5)', 'start');
  }
}

function drawRibbons(pen: Pen, person: Person): void {
  const tone = lighten(person.trim, 0.55);
  for (const side of [-1, 1]) {
    const line: Line = [
      side * 70,
      210,
      side * 136,
      110,
      side * 104,
      10,
      side * 124,
      -80,
      side * 60,
      -150,
      side * 6,
      -136,
    ];
    stroke(pen, line, 22, fade(tone, 0.75));
    stroke(pen, shifted(line, 4, 3), 3, 'rgba(255,255,255,.7)');
  }
}

function drawRays(pen: Pen): void {
  for (let index = 0; index < 17; index++) {
    // Dividing by 16 lets the 17 rays reach both ends, 0.92π and 2.08π. As y grows downwards, this
    // is the upper half circle plus a little below the horizontal on each side.
    const angle = Math.PI * (0.92 + (index / 16) * 1.16);
    const length = index % 2 ? 205 : 165;
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    stroke(pen, [2 + x * 70, y * 70, 2 + x * 130, y * 130, 2 + x * length, y * length], 20, fade(gold.light, 0.5));
  }
}

/** The four flags that generals wear on their back. */
function drawPennants(pen: Pen, { trim, lining }: Person): void {
  for (const [side, lean, length] of [
    [-1, 0.36, 196],
    [1, 0.36, 196],
    [-1, 0.13, 236],
    [1, 0.13, 236],
  ] as const) {
    pen.save();
    pen.translate(2 + side * 34, 96);
    pen.rotate(side * lean);
    // Flipping x makes the cloth, drawn only at x 0 to 48, fly outwards on both sides; the pole
    // lies on x 0 and stays where it is.
    pen.scale(side, 1);
    stroke(pen, [0, 0, 0, -length * 0.5, 0, -length], 5, gold.dark);
    const cloth: Line = [0, -length + 8, 22, -length + 20, 48, -length + 52, 26, -length + 60, 0, -length + 82];
    inked(pen, cloth, vertical(pen, -length, -length + 82, lighten(trim, 0.25), trim), gold.light, 2.4);
    stroke(pen, [7, -length + 28, 18, -length + 38, 30, -length + 50], 4, fade(lining, 0.8));
    pen.restore();
  }
}
