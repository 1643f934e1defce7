/*
 * Paints the neck and the clothes of a figure in fixed coordinates, with y growing downwards and
 * the body spread to both sides of x = 0. Depth comes from the order of painting: the robe, its
 * light and folds, the lapels, the sash, and last the sleeves, each covering part of what came
 * before. Lines are flat lists of x and y in turn. Several steps reuse the path that the step
 * before left on the pen, so a drawing call put between them can break clipping or outlines.
 */
import { blob, contour, curve, glow, inked, type Line, mirrored, type Pen, shifted, stroke, vertical } from '../brush';
import { darken, fade, lighten, mix } from '../colour';
import type { Person } from './person';

export function drawNeck(pen: Pen, { skin, build }: Person): void {
  const shadow = mix(skin, '#a2543c', 0.5);
  // Widens only the upper part of the neck for these two builds. At the top the sides move from
  // -15 and 27 to -20 and 32, while the points from y 96 down stay put, so the neck still meets
  // the same collar.
  const wide = build === 'man' || build === 'beast' ? 5 : 0;
  const shape: Line = [
    -15 - wide,
    40,
    -13 - wide,
    78,
    -36,
    98,
    -12,
    152,
    12,
    152,
    46,
    96,
    25 + wide,
    76,
    27 + wide,
    36,
  ];
  blob(pen, shape, vertical(pen, 50, 130, shadow, mix(skin, shadow, 0.3), skin));
  glow(pen, 6, 60, 30, fade(shadow, 0.8), fade(shadow, 0));
  stroke(pen, [-28, 106, -12, 111, -2, 120], 1.5, fade(shadow, 0.7));
  stroke(pen, [38, 104, 20, 111, 8, 120], 1.5, fade(shadow, 0.7));
}

const outline: Line = [
  -24, 84, -46, 99, -72, 114, -88, 136, -94, 190, -98, 270, -112, 360, -128, 470, 136, 470, 120, 360, 104, 270, 100,
  190, 94, 134, 78, 112, 52, 97, 33, 82, 6, 150,
];

/** A crossed robe; the hands rest in wide sleeves that hang before the body. A bust ends above them. */
export function drawRobe(pen: Pen, person: Person, bust = false): void {
  const { cloth, lining, trim } = person;
  // The outline is a dark shade of the cloth itself, so it suits any wardrobe colour.
  const ink = fade(darken(cloth, 0.75), 0.8);
  inked(pen, outline, vertical(pen, 90, 470, lighten(cloth, 0.2), cloth, darken(cloth, 0.3)), ink);
  pen.save();
  // clip takes the current path, so the robe's outline must still be on the pen after inked. It
  // keeps the sideways light and the folds inside the robe.
  pen.clip();
  const light = pen.createLinearGradient(-100, 0, 110, 0);
  light.addColorStop(0, fade(lighten(cloth, 0.6), 0.35));
  light.addColorStop(0.45, fade(cloth, 0));
  light.addColorStop(1, fade(darken(cloth, 0.7), 0.45));
  pen.fillStyle = light;
  // Larger than the robe on purpose: x from -160 to 170 and y from 70 to 480 enclose an outline
  // that runs from -128 to 136 and ends at 470. The clip does the trimming.
  pen.fillRect(-160, 70, 330, 410);
  if (!bust) folds(pen, cloth);
  // The clip must end here, since the sleeves reach x 118 near y 286, beyond the side of the robe.
  pen.restore();
  lapels(pen, lining, trim);
  // A bust keeps the robe's full outline and its lapels; folds, sash and sleeves are left out.
  if (bust) return;
  sash(pen, person);
  sleeves(pen, person);
}

function folds(pen: Pen, cloth: string): void {
  const lines: Line[] = [
    [-60, 112, -46, 160, -44, 230],
    [-76, 124, -66, 180, -70, 240],
    [66, 112, 54, 160, 52, 230],
    [82, 124, 74, 180, 78, 240],
    [-30, 196, -34, 226, -28, 256],
    [28, 176, 36, 220, 30, 256],
    [-60, 300, -74, 380, -84, 470],
    [64, 300, 80, 380, 92, 470],
    [-20, 380, -24, 420, -30, 470],
    [30, 380, 34, 420, 40, 470],
  ];
  for (const line of lines) foldLine(pen, cloth, line, 3.4);
}

/**
 * Builds one crease from three strokes, back to front: a wide faint shade, a narrow dark core and
 * a light edge moved sideways. With width 3.4 they are 10.2, 2.04 and 1.7 wide, and the light edge
 * lies 3.4 to the right and 2 down.
 */
function foldLine(pen: Pen, cloth: string, line: Line, width: number): void {
  stroke(pen, line, width * 3, fade(darken(cloth, 0.5), 0.14));
  stroke(pen, line, width * 0.6, fade(darken(cloth, 0.7), 0.55));
  stroke(pen, shifted(line, width, 2), width * 0.5, fade(lighten(cloth, 0.7), 0.5));
}

/**
 * Each lining goes down before its trim, moved 9 towards the opening, so the trim covers its near
 * edge and leaves a strip showing. The second pair is painted over the first, which makes the robe
 * cross.
 */
function lapels(pen: Pen, lining: string, trim: string): void {
  const under: Line = [-25, 80, -14, 112, 4, 142, 24, 172];
  const over: Line = [34, 78, 24, 112, 0, 150, -30, 208, -40, 258];
  ribbon(pen, shifted(under, 9, 1), 8, lining);
  ribbon(pen, under, 12, trim);
  ribbon(pen, shifted(over, -9, 0), 8, lining);
  ribbon(pen, over, 13, trim);
}

/**
 * Paints a band along a line: first a dark one 2 wider, which leaves a rim of 1 on each side, then
 * the colour. The two light threads are moved only in x, 3.6 each way for a width of 12, so they
 * suit lines that run mostly downwards.
 */
export function ribbon(pen: Pen, line: Line, width: number, colour: string): void {
  for (const [size, tone] of [
    [width + 2, darken(colour, 0.6)],
    [width, colour],
  ] as const) {
    pen.beginPath();
    curve(pen, line);
    pen.lineWidth = size;
    pen.strokeStyle = tone;
    pen.lineCap = 'butt';
    pen.stroke();
  }
  for (const edge of [-0.3, 0.3]) {
    pen.beginPath();
    curve(pen, shifted(line, width * edge, 0));
    contour(pen, 1, fade(lighten(colour, 0.65), 0.6));
  }
}

/**
 * Must follow the lapels: the upper one ends at y 258 near x -40, and the sash covers that cut
 * end.
 */
function sash(pen: Pen, { trim }: Person): void {
  const fill = vertical(pen, 246, 290, lighten(trim, 0.25), trim, darken(trim, 0.3));
  inked(pen, [-70, 246, 0, 256, 76, 244, 78, 276, 0, 290, -72, 280], fill, darken(trim, 0.7));
  stroke(pen, [-68, 252, 0, 262, 74, 250], 1.6, fade(lighten(trim, 0.8), 0.7));
  stroke(pen, [-70, 274, 0, 284, 76, 270], 1.6, fade(lighten(trim, 0.8), 0.7));
}

function sleeves(pen: Pen, { cloth, lining, trim }: Person): void {
  for (const side of [-1, 1]) {
    // The points are written for one side only and mirrored for the other, so a change here alters
    // both sleeves.
    const mirror = (line: Line) => mirrored(line, side, 3);
    const shape = mirror([
      80, 124, 100, 160, 114, 220, 118, 286, 100, 348, 66, 392, 40, 396, 22, 350, 4, 300, 0, 272, 34, 264, 60, 236, 70,
      190,
    ]);
    pen.save();
    pen.shadowColor = 'rgba(20,10,5,.45)';
    pen.shadowBlur = 9;
    blob(pen, shape, vertical(pen, 124, 396, lighten(cloth, 0.18), cloth, darken(cloth, 0.28)));
    // Ends the shadow before the outline and folds are drawn. The path is not part of the saved
    // state, so contour still finds the sleeve's shape.
    pen.restore();
    contour(pen, 1.4, fade(darken(cloth, 0.75), 0.8));
    const lines: Line[] = [
      [92, 160, 102, 214, 84, 258],
      [106, 210, 100, 256, 60, 284],
      [112, 262, 92, 300, 44, 306],
      [112, 300, 86, 336, 50, 340],
      [60, 380, 64, 340, 84, 300],
    ];
    for (const line of lines) foldLine(pen, cloth, mirror(line), 3);
    ribbon(pen, mirror([3, 274, 9, 304, 25, 348, 42, 392]), 11, trim);
    stroke(pen, mirror([-2, 276, 3, 306, 19, 350, 36, 394]), 5, lining);
  }
}
