/*
 * Paints what a person wears on the head, chosen from a table by the `headdress` field. The pieces
 * are put together from a few shared parts: gold plates, round jewels and strings of beads. Later
 * strokes cover earlier ones, so plumes, wings and outer leaves come first and a front plate
 * follows, hiding the places where they join. The caller draws this after the front hair, in the
 * same head coordinates, with the middle near x 2.
 */
import { blob, contour, inked, type Line, type Pen, stroke, vertical } from '../brush';
import { darken, fade, lighten } from '../colour';
import { gold, goldInk } from '../style';
import type { Headdress, Person } from './person';

type Draw = (pen: Pen, person: Person) => void;

/**
 * Record makes the compiler ask for an entry for each Headdress value, so the lookup needs no
 * fallback; `none` is a function that does nothing.
 */
const headdresses: Record<Headdress, Draw> = {
  none: () => undefined,
  crown: drawCrown,
  pins: drawPins,
  phoenix: drawPhoenix,
  helmet: drawHelmet,
  feathers: drawFeathers,
  lotus: drawLotus,
  official: drawOfficialHat,
  flower: drawFlower,
  band: drawBand,
};

export function drawHeaddress(pen: Pen, person: Person): void {
  headdresses[person.headdress](pen, person);
}

/**
 * `top` and `bottom` are the ends of the gradient, light gold above and dark below. They aren't
 * worked out from the points, so a plate that is moved or resized needs new values for both.
 */
function plate(pen: Pen, points: Line, top: number, bottom: number): void {
  inked(pen, points, vertical(pen, top, bottom, gold.light, gold.main, gold.dark), goldInk, 1.2);
}

function jewel(pen: Pen, x: number, y: number, radius: number, colour: string): void {
  pen.beginPath();
  pen.arc(x, y, radius, 0, Math.PI * 2);
  pen.fillStyle = vertical(pen, y - radius, y + radius, lighten(colour, 0.5), colour, darken(colour, 0.4));
  pen.fill();
  contour(pen, 1.2, goldInk);
  pen.beginPath();
  // The glint is placed and sized in proportion to the radius, so it stays inside a jewel of
  // whatever size, up and to the left.
  pen.arc(x - radius * 0.3, y - radius * 0.35, radius * 0.25, 0, Math.PI * 2);
  pen.fillStyle = 'rgba(255,255,255,.85)';
  pen.fill();
}

function beads(pen: Pen, x: number, y: number, count: number, colour: string): void {
  // A bead takes 6 of height. For a count of 4 the cord runs 28 down, the beads sit at 5, 11, 17
  // and 23, and the tassel starts at 27, just over the end of the cord.
  stroke(pen, [x, y, x, y + count * 6 + 4], 1.2, gold.dark);
  for (let index = 0; index < count; index++) jewel(pen, x, y + 5 + index * 6, 2.3, colour);
  stroke(pen, [x, y + count * 6 + 3, x, y + count * 6 + 14], 3, gold.main, 'end');
}

function drawCrown(pen: Pen, person: Person): void {
  plate(pen, [-17, -78, -21, -94, -12, -98, -6, -112, 2, -120, 10, -112, 16, -98, 25, -94, 21, -78, 2, -74], -120, -74);
  stroke(pen, [-40, -88, 2, -92, 46, -90], 4.4, goldInk);
  stroke(pen, [-38, -88, 2, -92, 44, -90], 2.8, gold.light);
  stroke(pen, [-14, -84, 2, -81, 19, -84], 1.4, fade(goldInk, 0.7));
  jewel(pen, 2, -97, 4.6, person.trim);
  jewel(pen, 45, -90, 3, person.trim);
}

function drawPins(pen: Pen, person: Person): void {
  for (const [x, y, side] of [
    [36, -84, 1],
    [-30, -82, -1],
  ] as const) {
    for (let petal = 0; petal < 6; petal++) {
      const angle = (petal / 6) * Math.PI * 2;
      blob(
        pen,
        [
          x,
          y,
          x + Math.cos(angle - 0.4) * 8,
          y + Math.sin(angle - 0.4) * 8,
          x + Math.cos(angle) * 10,
          y + Math.sin(angle) * 10,
          x + Math.cos(angle + 0.4) * 8,
          y + Math.sin(angle + 0.4) * 8,
        ],
        petal % 2 ? gold.main : gold.light,
      );
    }
    jewel(pen, x, y, 3.4, '#b5483f');
    beads(pen, x + side * 9, y + 5, 4, lighten(person.trim, 0.3));
    beads(pen, x + side * 3, y + 8, 3, lighten(person.trim, 0.3));
  }
  plate(pen, [-9, -82, -4, -94, 3, -99, 10, -94, 15, -82, 3, -77], -99, -77);
  jewel(pen, 3, -87, 3.6, '#b5483f');
}

function drawPhoenix(pen: Pen, person: Person): void {
  // From the outside in, so that each plume overlaps the one further out and the middle one lies
  // on top.
  for (const ray of [-3, 3, -2, 2, -1, 1, 0]) {
    // Tips stand 14 apart but feet only 6, which opens the fan; the tops fall from -134 in the
    // middle to -107 at the ends.
    const x = 3 + ray * 14;
    const top = -134 + Math.abs(ray) * 9;
    const foot = 3 + ray * 6;
    plate(pen, [foot - 5, -76, x - 6, top + 18, x, top, x + 6, top + 18, foot + 5, -76], top, -76);
    // -3 % 2 is -1, which counts as true, so odd rays on the left get the same jewel as those on
    // the right.
    jewel(pen, x, top + 17, 3, ray % 2 ? '#3f7f78' : '#b5483f');
  }
  plate(pen, [-44, -62, -24, -80, 3, -88, 30, -80, 50, -60, 30, -68, 3, -74, -24, -70], -88, -60);
  jewel(pen, 3, -80, 5, '#b5483f');
  beads(pen, 49, -58, 6, lighten(person.trim, 0.35));
  beads(pen, -43, -60, 6, lighten(person.trim, 0.35));
}

function drawHelmet(pen: Pen, person: Person): void {
  const steel = person.trim;
  // The plume starts at (2, -108), where the spike drawn later covers its root.
  stroke(pen, [2, -108, 18, -132, 46, -126, 66, -100], 15, '#a33a32', 'end');
  stroke(pen, [2, -110, 18, -128, 44, -120], 5, '#d2685a');
  const dome: Line = [-51, -32, -53, -62, -32, -92, 2, -104, 36, -92, 56, -62, 54, -32, 30, -46, 2, -52, -28, -48];
  inked(pen, dome, vertical(pen, -104, -32, lighten(steel, 0.45), steel, darken(steel, 0.45)), goldInk);
  for (const x of [-28, 31]) stroke(pen, [x * 1.1, -50, x * 0.8, -80, 2, -102], 1.6, fade('#fff2d0', 0.45));
  plate(pen, [-56, -24, -42, -50, 2, -60, 46, -50, 60, -24, 44, -34, 2, -44, -40, -36], -60, -24);
  plate(pen, [-8, -44, -10, -66, 2, -82, 14, -66, 12, -44, 2, -38], -82, -38);
  jewel(pen, 2, -60, 5, '#b5483f');
  plate(pen, [-3, -102, 2, -126, 7, -102], -126, -102);
  for (const side of [-1, 1]) {
    // Offsets from this x are multiplied by `side` as well, which mirrors the cheek piece round
    // its own centre, 52 or -48.
    const x = 2 + side * 50;
    inked(
      pen,
      [x - 5 * side, -34, x + 8 * side, -20, x + 8 * side, 18, x - 4 * side, 38, x - 8 * side, 0],
      vertical(pen, -34, 38, lighten(steel, 0.3), darken(steel, 0.3)),
      goldInk,
    );
  }
}

function drawFeathers(pen: Pen, person: Person): void {
  for (const side of [-1, 1]) {
    const line: Line = [
      2 + side * 26,
      -72,
      2 + side * 44,
      -128,
      2 + side * 82,
      -168,
      2 + side * 128,
      -172,
      2 + side * 150,
      -140,
    ];
    // Three strokes on one path, each narrower than the last, leave a dark rim, a red vane and a
    // gold quill.
    stroke(pen, line, 9, goldInk, 'start');
    stroke(pen, line, 7, '#a8452f', 'start');
    stroke(pen, line, 2.4, gold.light, 'start');
  }
  plate(pen, [-51, -34, -40, -58, -14, -68, 2, -88, 18, -68, 44, -58, 55, -34, 34, -46, 2, -52, -30, -46], -88, -34);
  jewel(pen, 2, -64, 6, person.trim);
  for (const x of [-30, 34]) jewel(pen, x, -54, 3, person.trim);
}

function drawLotus(pen: Pen, person: Person): void {
  for (const leaf of [-2, 2, -1, 1, 0]) {
    const x = 2 + leaf * 21;
    // Outer leaves sit 6 lower per step, so the tops are at -108, -102 and -96.
    const y = Math.abs(leaf) * 6;
    plate(pen, [x - 11, -56 + y, x - 12, -80 + y, x, -108 + y, x + 12, -80 + y, x + 11, -56 + y], -108 + y, -50 + y);
    jewel(pen, x, -78 + y, 4, leaf % 2 ? '#3f7f78' : '#b5483f');
  }
  plate(pen, [-50, -30, -44, -48, 2, -60, 48, -48, 54, -30, 2, -46], -60, -30);
  stroke(pen, [49, -34, 56, 20, 52, 76], 7, person.trim);
  stroke(pen, [-47, -34, -52, 20, -48, 70], 6, person.trim);
}

function drawOfficialHat(pen: Pen, person: Person): void {
  const cloth = darken(person.trim, 0.5);
  // The wings come before the cap, which covers their inner ends at x 42 and -38.
  for (const side of [-1, 1])
    stroke(pen, [2 + side * 40, -66, 2 + side * 80, -72, 2 + side * 116, -62], 12, cloth, 'end');
  inked(
    pen,
    [-50, -30, -50, -66, -30, -88, 2, -92, 36, -88, 54, -66, 54, -30, 2, -48],
    vertical(pen, -92, -30, lighten(cloth, 0.2), cloth),
    goldInk,
  );
  inked(
    pen,
    [-30, -80, -26, -116, 2, -126, 32, -116, 36, -80, 2, -88],
    vertical(pen, -126, -80, lighten(cloth, 0.25), cloth),
    goldInk,
  );
  plate(pen, [-50, -32, -46, -46, 2, -60, 50, -46, 54, -32, 2, -48], -60, -32);
  jewel(pen, 2, -70, 6, '#6f9f8f');
}

function drawFlower(pen: Pen, person: Person): void {
  const colour = lighten(person.trim, 0.25);
  blob(pen, [40, -66, 64, -84, 70, -58, 52, -48], '#5d7f62');
  for (const [count, size] of [
    [8, 17],
    [6, 12],
    [5, 7],
  ] as const) {
    for (let petal = 0; petal < count; petal++) {
      // Adding `size` as an angle in radians turns each ring by a different amount, so the rings
      // don't all start at the same angle.
      const angle = (petal / count) * Math.PI * 2 + size;
      const [x, y] = [38 + Math.cos(angle) * size * 0.55, -64 + Math.sin(angle) * size * 0.55];
      pen.beginPath();
      pen.arc(x, y, size * 0.5, 0, Math.PI * 2);
      // Smaller rings are painted later and lighter: the amount is 0.155 for size 17, 0.33 for 12
      // and 0.505 for 7.
      pen.fillStyle = lighten(colour, 0.75 - size * 0.035);
      pen.fill();
      contour(pen, 0.8, fade(darken(colour, 0.5), 0.6));
    }
  }
  jewel(pen, 38, -64, 3, gold.main);
  beads(pen, 52, -52, 4, colour);
}

function drawBand(pen: Pen, person: Person): void {
  const line: Line = [-49, -22, -36, -40, -2, -49, 34, -42, 52, -22];
  // A stroke of 8 under one of 6 leaves an outline of 1 along both edges; the plate then covers
  // the middle of the band.
  stroke(pen, line, 8, goldInk);
  stroke(pen, line, 6, person.trim);
  plate(pen, [-9, -46, -2, -56, 5, -46, -2, -37], -56, -37);
  jewel(pen, -2, -46, 3, '#b5483f');
}
