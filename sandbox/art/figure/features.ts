/*
 * Paints the parts that not everybody has: ears, horns, a forehead mark, a beard, fur and fangs.
 * Each function reads its own fields from the person and draws nothing when they don't call for
 * it, so the caller can run them all for anyone. The order of calls counts: horns go before the
 * back hair and fur before the face, so that these cover the roots, while fangs, mark and beard
 * follow the face.
 */
import { blob, glow, inked, type Line, mirrored, type Pen, type Point, shifted, stroke, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import { gold } from '../style';
import type { Person } from './person';

/** Ears and horns that stand behind the front hair. */
export function drawBeastEars(pen: Pen, { ears, hair, skin }: Person): void {
  if (ears === 'none') return;
  for (const side of [-1, 1]) {
    const at = (line: Line) => mirrored(line, side, 2);
    if (ears === 'pointed') {
      inked(pen, at([39, 14, 44, -8, 66, -30, 58, 4, 44, 22]), skin, fade(darken(skin, 0.7), 0.8));
      stroke(pen, at([44, 10, 50, -4, 60, -22]), 3, fade(mix(skin, '#8a3a2a', 0.6), 0.6));
      continue;
    }
    const tall = ears === 'fox';
    const shape: Line = tall
      ? [16, -72, 26, -108, 46, -138, 56, -96, 50, -54]
      : [22, -74, 26, -100, 46, -108, 62, -90, 54, -62];
    const inside: Line = tall
      ? [27, -76, 33, -104, 45, -124, 50, -94, 45, -66]
      : [32, -76, 36, -92, 46, -96, 54, -86, 48, -70];
    // Both shapes share one gradient from -138 to -54. The shorter ears start at -108, about a
    // third of the way down it, so their tips are less light than a fox's.
    inked(pen, at(shape), vertical(pen, -138, -54, lighten(hair, 0.3), hair), darken(hair, 0.7));
    blob(pen, at(inside), mix(hair, '#e8b7a4', 0.7));
  }
}

export function drawHorns(pen: Pen, { horns }: Person): void {
  if (horns === 'none') return;
  const bone = horns === 'dragon' ? gold.light : '#b7a58c';
  for (const side of [-1, 1]) {
    const at = (line: Line) => mirrored(line, side, 2);
    const main: Line =
      horns === 'dragon' ? [24, -70, 34, -104, 58, -128, 66, -160] : [28, -70, 58, -88, 78, -112, 74, -142];
    const branches: Line[] =
      horns === 'dragon'
        ? [
            [40, -112, 38, -134, 44, -150],
            [56, -126, 76, -132, 86, -146],
          ]
        : [];
    // The dark pass covers the main horn and its branches before the bone pass starts; done piece
    // by piece, a branch's dark rim would cut across the main horn.
    for (const [extra, tone] of [
      [2.5, '#3a2a1c'],
      [0, bone],
    ] as const) {
      stroke(pen, at(main), 12 + extra, tone, 'start');
      for (const branch of branches) stroke(pen, at(branch), 7 + extra, tone, 'start');
    }
    stroke(pen, at(shifted(main, -2, 0)), 2.5, fade('#ffffff', 0.6), 'start');
  }
}

export function drawMark(pen: Pen, { mark, trim }: Person): void {
  const [x, y] = [-4, -27];
  if (mark === 'petal') {
    for (const angle of [-0.9, 0, 0.9]) {
      // Angle 0 points straight up because the cosine is subtracted: that tip is (-4, -38). At 0.9
      // the tip is near (3, -33.8).
      const tip: Point = [x + Math.sin(angle) * 9, y - Math.cos(angle) * 11];
      stroke(pen, [[x, y + 2], [(x + tip[0]) / 2, (y + tip[1]) / 2], tip], 5, '#b83c36');
    }
    blob(pen, [x - 1.5, y + 4, x, y + 2.5, x + 1.5, y + 4, x, y + 5.5], '#b83c36');
  }
  if (mark === 'flame') {
    // The tall middle tongue comes last so that it lies over the two short ones.
    for (const [shift, height] of [
      [-4, 9],
      [4, 9],
      [0, 16],
    ] as const) {
      stroke(
        pen,
        [x + shift * 0.4, y + 6, x + shift * 1.5, y - height * 0.4, x + shift * 0.5, y - height],
        5,
        '#c2402f',
        'start',
      );
    }
  }
  if (mark === 'eye') {
    inked(pen, [x, y - 11, x + 4, y - 1, x, y + 9, x - 4, y - 1], '#f7efdc', '#6a3a20', 1.4);
    blob(pen, [x, y - 5, x + 2.2, y - 1, x, y + 3, x - 2.2, y - 1], trim);
  }
  if (mark === 'stripes') {
    const ink = 'rgba(50,28,18,.75)';
    for (const line of [
      [-14, -40, -4, -36, 8, -41],
      [-11, -32, -4, -29, 4, -33],
      [-4, -42, -4, -32, -4, -22],
    ] as Line[])
      stroke(pen, line, 4, ink);
    for (const side of [-1, 1]) {
      for (const [start, end] of [
        [14, 12],
        [22, 23],
        [30, 34],
      ] as const) {
        stroke(pen, [2 + side * 42, start, 2 + side * 34, (start + end) / 2, 2 + side * 27, end], 3.6, ink, 'start');
      }
    }
  }
}

export function drawBeard(pen: Pen, person: Person): void {
  if (!person.beard) return;
  const { hair, build } = person;
  const long = build === 'elder' || build === 'beast';
  const end = long ? 176 : 96;
  if (long) {
    const shape: Line = [
      -35,
      30,
      -27,
      47,
      -17,
      53,
      -7,
      55,
      8,
      53,
      26,
      44,
      40,
      22,
      37,
      66,
      22,
      118,
      2,
      end,
      -16,
      120,
      -32,
      72,
    ];
    inked(
      pen,
      shape,
      vertical(pen, 40, end, hair, lighten(hair, 0.3), darken(hair, 0.12)),
      fade(darken(hair, 0.6), 0.6),
    );
  }
  for (let index = 0; index < (long ? 13 : 5); index++) {
    // A long beard has 13 strands from x -30 to 30, a short one 5 from -13 to -1. The lower end is
    // at x * 0.35, which draws them together: -30 at the top becomes -10.5 at the tip.
    const x = long ? -30 + index * 5 : -13 + index * 3;
    const tone = index % 2 ? fade(darken(hair, 0.45), 0.55) : fade(lighten(hair, 0.5), 0.6);
    // Light and dark tones alternate only on a long beard, over its filled shape. A short one has
    // no such shape, so thicker strokes in the plain hair colour have to make it up.
    stroke(
      pen,
      [x, long ? 58 : 58, x * 0.8, (58 + end) / 2, x * 0.35, end - 8],
      long ? 2 : 3.4,
      long ? tone : hair,
      long ? 'middle' : 'start',
    );
  }
  for (const side of [-1, 1]) {
    const tip = long ? 112 : 62;
    stroke(
      pen,
      [-7 + side * 2, 39, -7 + side * 17, 43, -7 + side * 25, (43 + tip) / 2, -7 + side * 24, tip],
      long ? 7 : 4.4,
      darken(hair, 0.08),
      'start',
    );
    if (build === 'elder')
      stroke(pen, [-4 + side * 10, -10, -4 + side * 30, -14, -4 + side * 42, 12, -4 + side * 42, 40], 6, hair, 'start');
  }
}

/** Fur round the cheeks of beast folk, and the dark tip of their nose. */
export function drawFur(pen: Pen, { build, hair }: Person): void {
  if (build !== 'beast') return;
  for (const side of [-1, 1]) {
    for (let index = 0; index < 9; index++) {
      const y = -24 + index * 10;
      // The sine makes the tufts longest at cheek height: 24 at the top, about 35.7 at index 3 and
      // 4, about 18.7 at index 8.
      const reach = 24 + Math.sin(index * 0.45) * 12;
      // Down to index 5 the roots stay 40 from the axis at x 2; below that they move in by 6 a
      // step with the jaw, to 22 at index 8.
      const root: Point = [2 + side * (40 - Math.max(index - 5, 0) * 6), y];
      const tip: Point = [root[0] + side * reach, y + 16];
      // The wider dark stroke goes directly before its lit one, so it also falls on the tuft above
      // and parts the two.
      stroke(pen, [root, [(root[0] + tip[0]) / 2, y + 2], tip], 15, darken(hair, 0.6), 'start');
      stroke(pen, [root, [(root[0] + tip[0]) / 2, y + 2], tip], 12.5, index % 2 ? hair : lighten(hair, 0.14), 'start');
    }
  }
  glow(pen, -9, 26, 9, 'rgba(60,28,20,.5)', 'rgba(60,28,20,0)');
}

/** The tips of two fangs over the lower lip. */
export function drawFangs(pen: Pen, { build }: Person): void {
  if (build !== 'beast') return;
  for (const x of [-14, 0]) inked(pen, [x - 2, 46.6, x + 2, 46.6, x, 53], '#fffaf0', 'rgba(70,36,24,.7)', 0.8);
}
