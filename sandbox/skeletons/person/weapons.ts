/*
 * Paints the weapons, each around a grip at the origin with up as negative y, so that a caller
 * only has to place and turn the pen. A table leads from the name to its drawing, and the drawings
 * share helpers for round shafts, steel, gold and tassels. Within a weapon the order of painting
 * is the order of depth: fittings come after the parts whose ends they cover.
 */
import { blob, contour, inked, type Pen, type Point, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import { gold, goldInk } from '../../art/style';

export type Weapon =
  'none' | 'sword' | 'sabre' | 'spear' | 'trident' | 'cudgel' | 'maces' | 'fan' | 'whisk' | 'cane' | 'bow' | 'rod';

type Draw = (pen: Pen, colour: string) => void;

/** Each stands upright with its grip at the origin, as tall as one who is 470 pixels high would carry it. */
const weapons: Record<Weapon, Draw> = {
  // An empty hand has a drawing that does nothing, so drawWeapon needs no special case.
  none: () => undefined,
  sword: drawSword,
  sabre: drawSabre,
  spear: drawSpear,
  trident: drawTrident,
  cudgel: drawCudgel,
  maces: drawMace,
  fan: drawFan,
  whisk: drawWhisk,
  cane: drawCane,
  bow: drawBow,
  rod: drawRod,
};

export function drawWeapon(pen: Pen, weapon: Weapon, colour: string): void {
  weapons[weapon](pen, colour);
}

/** Room that the tallest weapons need above and below the grip. */
export const weaponReach = { up: 250, down: 170, side: 70 };

const steel = { light: '#f4f6f5', main: '#b9c4c8', dark: '#66757e' };
const edge = '#2b3238';

/**
 * The colours run across the width, light on the left and dark on the right, which makes a flat
 * bar look round. `top` must be the smaller number: -12 to 30 gives a grip 42 long. The contour
 * gets no points, so it has to follow while the bar is still the current path.
 */
function shaft(pen: Pen, top: number, bottom: number, width: number, colour: string): void {
  const fill = pen.createLinearGradient(-width / 2, 0, width / 2, 0);
  fill.addColorStop(0, lighten(colour, 0.35));
  fill.addColorStop(0.5, colour);
  fill.addColorStop(1, darken(colour, 0.5));
  pen.beginPath();
  pen.roundRect(-width / 2, top, width, bottom - top, width / 2);
  pen.fillStyle = fill;
  pen.fill();
  contour(pen, 2.6, darken(colour, 0.8));
}

/**
 * The tone jumps from main to dark within 4% of the width, which draws a ridge along x 0: for a
 * width of 40 it lies between -0.8 and 0.8. Points outside the width keep the light tone of the
 * ends. The first lineTo on an empty path only sets the start.
 */
function metal(pen: Pen, points: Point[], width = 40): void {
  const fill = pen.createLinearGradient(-width / 2, 0, width / 2, 0);
  for (const [at, tone] of [
    [0, steel.light],
    [0.48, steel.main],
    [0.52, steel.dark],
    [1, steel.light],
  ] as const)
    fill.addColorStop(at, tone);
  pen.beginPath();
  for (const [x, y] of points) pen.lineTo(x, y);
  pen.closePath();
  pen.fillStyle = fill;
  pen.fill();
  pen.lineWidth = 2.6;
  pen.lineJoin = 'round';
  pen.strokeStyle = edge;
  pen.stroke();
}

/**
 * `top` and `bottom` only span the shading and do not move the shape, so they should match the
 * heights of the points.
 */
function golden(pen: Pen, points: Point[], top: number, bottom: number): void {
  inked(pen, points, vertical(pen, top, bottom, gold.light, gold.main, gold.dark), goldInk, 2.6);
}

function tassel(pen: Pen, y: number, colour: string, length = 46): void {
  // Strands go from the outside in, so the middle one lies on top. The remainder by 12 is zero for
  // -12, 0 and 12, which get the darker tone, while -6 and 6 keep the plain colour.
  for (const x of [-12, 12, -6, 6, 0]) {
    stroke(
      pen,
      [
        [0, y],
        [x * 0.8, y + length * 0.5],
        [x, y + length],
      ],
      11,
      x % 12 ? colour : darken(colour, 0.3),
      'end',
    );
  }
}

/**
 * The guard covers the foot of the blade, the grip starts at -12 inside the guard, and the pommel
 * closes over the grip's lower end at 28.
 */
function drawSword(pen: Pen, colour: string): void {
  metal(
    pen,
    [
      [-8, -20],
      [-7, -176],
      [0, -206],
      [7, -176],
      [8, -20],
    ],
    16,
  );
  golden(
    pen,
    [
      [-26, -26],
      [-10, -20],
      [0, -24],
      [10, -20],
      [26, -26],
      [18, -10],
      [-18, -10],
    ],
    -26,
    -10,
  );
  shaft(pen, -12, 30, 10, darken(colour, 0.2));
  golden(
    pen,
    [
      [-8, 28],
      [8, 28],
      [6, 40],
      [-6, 40],
    ],
    28,
    40,
  );
  // Here the points are a flat row of x and y: three of them, from the pommel down to 86.
  stroke(pen, [0, 38, 10, 58, 6, 86], 7, colour);
}

/**
 * The blade bends to the left, with its tip at -46, far outside the 44 wide shading, so the tip is
 * plain light steel.
 */
function drawSabre(pen: Pen, colour: string): void {
  metal(
    pen,
    [
      [-7, -18],
      [-12, -90],
      [-24, -160],
      [-46, -200],
      [6, -172],
      [18, -110],
      [12, -18],
    ],
    44,
  );
  golden(
    pen,
    [
      [-20, -22],
      [20, -22],
      [22, -10],
      [-22, -10],
    ],
    -22,
    -10,
  );
  shaft(pen, -12, 34, 11, colour);
  stroke(pen, [0, 34, 16, 56, 10, 90], 16, '#b5483f', 'end');
}

/**
 * The tassel starts where the shaft ends and hangs over it. The head stands just above, from -178
 * up.
 */
function drawSpear(pen: Pen, colour: string): void {
  shaft(pen, -176, 164, 9, darken(colour, 0.15));
  tassel(pen, -176, '#b5402f');
  metal(
    pen,
    [
      [0, -246],
      [13, -206],
      [7, -178],
      [-7, -178],
      [-13, -206],
    ],
    26,
  );
}

function drawTrident(pen: Pen, colour: string): void {
  shaft(pen, -170, 164, 9, darken(colour, 0.2));
  // The middle prong at -248 nearly uses up the 250 that weaponReach grants above the grip; a
  // taller one needs more room there.
  metal(
    pen,
    [
      [-6, -170],
      [-32, -190],
      [-28, -232],
      [-14, -200],
      [0, -248],
      [14, -200],
      [28, -232],
      [32, -190],
      [6, -170],
    ],
    60,
  );
  golden(
    pen,
    [
      [-12, -176],
      [12, -176],
      [9, -156],
      [-9, -156],
    ],
    -176,
    -156,
  );
}

/**
 * Takes no colour: the cudgel is the same red for everyone, whatever drawWeapon passes.
 */
function drawCudgel(pen: Pen): void {
  shaft(pen, -170, 160, 13, '#8e2f28');
  for (const end of [-1, 1]) {
    // The caps reach 6 beyond the shaft at both ends, to -176 and 166, and so hide its round tips.
    const [top, bottom] = end < 0 ? [-176, -118] : [106, 166];
    golden(
      pen,
      [
        [-9, top],
        [9, top],
        [10, bottom],
        [-10, bottom],
      ],
      top,
      bottom,
    );
    stroke(
      pen,
      [
        [-8, (top + bottom) / 2],
        [8, (top + bottom) / 2],
      ],
      5,
      gold.light,
    );
  }
}

function drawMace(pen: Pen, colour: string): void {
  shaft(pen, -96, 34, 11, darken(colour, 0.3));
  // The inner circle sits up and to the left of the ball's middle and places the gleam there. The
  // outer radius of 50 exceeds the ball's 42, so the rim stays a little lighter than the full dark
  // gold.
  const fill = pen.createRadialGradient(-14, -136, 6, 0, -122, 50);
  for (const [at, tone] of [
    [0, gold.light],
    [0.5, gold.main],
    [1, gold.dark],
  ] as const)
    fill.addColorStop(at, tone);
  pen.beginPath();
  pen.arc(0, -122, 42, 0, Math.PI * 2);
  pen.fillStyle = fill;
  pen.fill();
  contour(pen, 3, goldInk);
  // The outer ribs start lower and end higher than the middle one, by 7.2 at x 18, and bulge to
  // 23.4, which follows the round of the ball.
  for (const x of [-18, 0, 18])
    stroke(
      pen,
      [
        [x, -160 + Math.abs(x) * 0.4],
        [x * 1.3, -122],
        [x, -84 - Math.abs(x) * 0.4],
      ],
      3.4,
      fade(goldInk, 0.75),
    );
}

function drawFan(pen: Pen, colour: string): void {
  // Seven feathers spread 0.27 radians apart, up to 0.81 on either side. They are laid from left
  // to right, each over its left neighbour.
  for (let feather = -3; feather <= 3; feather++) {
    const angle = feather * 0.27;
    // Turns a length along the feather and an offset across it into a point, counted from the
    // common root at y -16. For the middle feather a length of 112 gives (0, -128).
    const at = (length: number, off: number): Point => [
      Math.sin(angle) * length + Math.cos(angle) * off,
      -16 - Math.cos(angle) * length + Math.sin(angle) * off,
    ];
    // Odd negative numbers leave -1, which also counts as true, so the tones alternate on both
    // sides.
    const tone = feather % 2 ? '#efe8d8' : '#fbf7ec';
    inked(
      pen,
      [at(10, -4), at(60, -15), at(102, -9), at(112, 0), at(102, 9), at(60, 15), at(10, 4)],
      vertical(pen, -120, -16, tone, lighten(colour, 0.55)),
      darken(colour, 0.5),
      2.2,
    );
    stroke(pen, [at(14, 0), at(60, 0), at(100, 0)], 2.6, fade(darken(colour, 0.4), 0.6));
  }
  // Comes after the feathers to cover the place where they meet.
  golden(
    pen,
    [
      [-16, -22],
      [0, -34],
      [16, -22],
      [10, -6],
      [-10, -6],
    ],
    -34,
    -6,
  );
  shaft(pen, -8, 26, 8, darken(colour, 0.3));
}

function drawWhisk(pen: Pen, colour: string): void {
  for (let hair = -6; hair <= 6; hair++) {
    // The bow runs from 5.6 to 46.4 and is never negative, so the whole tuft falls to the right of
    // the handle.
    const bow = 26 + hair * 3.4;
    stroke(
      pen,
      [
        [0, -74],
        [bow * 0.5, -104],
        [bow, -78],
        [bow * 1.15, -10 + Math.abs(hair) * 2],
      ],
      6,
      hair % 2 ? '#f6f1e4' : '#d8d0bf',
      'middle',
    );
  }
  // Handle and collar follow the hair, since its roots at -74 must vanish under the collar between
  // -80 and -62.
  shaft(pen, -78, 36, 9, darken(colour, 0.35));
  golden(
    pen,
    [
      [-8, -80],
      [8, -80],
      [7, -62],
      [-7, -62],
    ],
    -80,
    -62,
  );
}

function drawCane(pen: Pen): void {
  shaft(pen, -150, 160, 9, '#9b7136');
  pen.lineWidth = 8;
  // The same outline is drawn three times, from broad and dark to narrow and light, which makes
  // the hoop look like a round golden rod.
  for (const [tone, width] of [
    [goldInk, 11],
    [gold.main, 7],
    [gold.light, 2],
  ] as const) {
    pen.beginPath();
    pen.ellipse(0, -186, 28, 34, 0, 0, Math.PI * 2);
    contour(pen, width, tone);
    for (const side of [-1, 1]) {
      // Each ring begins a path of its own; otherwise its stroke would go over the hoop again. It
      // takes the stroke style the pen holds after the contour.
      pen.beginPath();
      pen.arc(side * 27, -166, 10, 0, Math.PI * 2);
      pen.stroke();
    }
  }
  golden(
    pen,
    [
      [-6, -150],
      [-9, -186],
      [0, -214],
      [9, -186],
      [6, -150],
    ],
    -214,
    -150,
  );
}

function drawBow(pen: Pen, colour: string): void {
  const limb: Point[] = [
    [30, -136],
    [10, -112],
    [-12, -64],
    [-8, 0],
    [-12, 64],
    [10, 112],
    [30, 136],
  ];
  // The string comes first so that the limb covers its ends.
  stroke(pen, [30, -134, 30, 0, 30, 134], 2.4, '#f0e7d2');
  // The dark stroke is 5 wider than the coloured one and remains as an outline of 2.5.
  stroke(pen, limb, 17, darken(colour, 0.8));
  stroke(pen, limb, 12, colour);
  stroke(
    pen,
    limb.map(([x, y]): Point => [x - 2, y]),
    3,
    lighten(colour, 0.6),
  );
  blob(pen, [-16, -20, -2, -20, 0, 20, -15, 20], gold.main);
}

function drawRod(pen: Pen): void {
  stroke(pen, [0, 60, 0, -60, -4, -150, -30, -240], 9, '#6b4a26', 'start');
  // The line starts at (-30, -240), the very tip of the rod, so the two have to move together.
  stroke(pen, [-30, -240, -44, -120, -40, 60], 2, '#f3ecd8');
  stroke(pen, [-44, 56, -40, 66, -34, 60], 4, '#b5483f');
}
