/*
 * Describes the pictures of the tower and the night sky as drawings: a size together with a
 * function that paints on demand. Where chance is involved, the random source is made from a fixed
 * or numbered seed while painting, so a repeated draw gives the same picture. The number of a sign
 * fixes the places of its stars, and therefore the small sign and the round medal show the same
 * figure. Light and colour are chosen apart from those places.
 */
import { contour, glow, type Pen, type Point, vertical } from '../brush';
import { darken, fade } from '../colour';
import type { Drawing } from '../drawing';
import { Random } from '../random';
import { disc } from '../shapes';
import { gold } from '../style';
import { bow, drawBalustrade, drawCliff, drawPaving, drawWall, type Platform } from './ground';
import { beam, board, column, lanterns, type Paint, roof, spire, storey } from './masonry';
import { drawMist, drawPine } from './sights';

/** One terrace of the endless tower: as far to the right, and higher, begins the next one. */
export const terraceStep = { x: 1456, y: -513 };

const timber: Paint = { roof: '#3f6b66', wood: '#8e3f34', wall: '#e9dcc0' };

/** A floor of the tower high above the clouds, with its hall behind and a marble edge in front. */
export function towerTerrace(): Drawing {
  return {
    width: terraceStep.x,
    height: 1500,
    draw(pen, width) {
      const random = new Random('terrace');
      const middle = width / 2;
      // The front edge lies at 1010 in the middle and rises to about 944 at the sides, as bow
      // takes off 70 times the squared distance.
      const floor: Platform = { left: 20, right: width - 20, back: 690, edge: bow(middle, 1010, middle, 70) };
      // The hall comes first: its foot at 700 lies below the back of the floor at 690, so the
      // paving covers its base. The wall likewise has to follow the cliff to hide the rock's upper
      // rim.
      drawHall(pen, middle, 700);
      drawCliff(pen, random, floor, 470);
      drawPaving(pen, random, floor);
      drawWall(pen, random, floor, 54);
      drawBalustrade(pen, floor);
      for (const side of [-1, 1]) drawLampPost(pen, middle + side * 470, 742);
    },
  };
}

/** The tower itself, three storeys high. */
function drawHall(pen: Pen, x: number, foot: number): void {
  pen.save();
  pen.translate(x, foot);
  pen.scale(1.62, 1.62);
  // Works from the top down, with y 0 at the ground and negative values above it. Each lower roof
  // hides the foot of the storey above: the roof at -176 is 62 high, so its ridge at -238 covers
  // the foot at -232. Moving a storey means moving the roof beneath it too.
  storey(pen, timber, -232, 160, 44, 4);
  roof(pen, timber, -270, 250, 56);
  spire(pen, 0, -326, 44);
  storey(pen, timber, -128, 250, 54, 5);
  roof(pen, timber, -176, 350, 62);
  storey(pen, timber, 0, 350, 96, 7);
  for (const side of [-1, 1]) column(pen, timber, side * 192, 0, 104, 13);
  beam(pen, -206, -112, 412, 15);
  roof(pen, timber, -106, 470, 58);
  board(pen, 0, -98, 76);
  lanterns(pen, [-150, -75, 75, 150], -96);
  pen.restore();
}

function drawLampPost(pen: Pen, x: number, foot: number): void {
  pen.fillStyle = vertical(pen, foot - 150, foot, '#f6f0df', '#a89c84');
  pen.fillRect(x - 8, foot - 130, 16, 130);
  pen.fillRect(x - 20, foot - 8, 40, 10);
  pen.save();
  // At 2.2 times its size the lantern's lower cap ends at about foot - 126, just over the head of
  // the post at foot - 130.
  pen.translate(x, foot - 190);
  pen.scale(2.2, 2.2);
  lanterns(pen, [0], 0);
  pen.restore();
}

/** The night above the nine heavens. */
export function starSky(): Drawing {
  return {
    width: 720,
    height: 1680,
    draw(pen, width, height) {
      const random = new Random('nine heavens');
      pen.fillStyle = vertical(pen, 0, height, '#0d1a2b', '#17324a', '#2b5468', '#1a3345');
      pen.fillRect(0, 0, width, height);
      for (let cloud = 0; cloud < 46; cloud++) {
        const way = random.next();
        // One share drives both coordinates, so the clouds form a band that climbs to the right:
        // 0.5 gives the middle of the width at 0.41 of the height, give or take 0.07.
        const [x, y] = [width * (way * 1.3 - 0.15), height * (0.62 - way * 0.42 + random.between(-0.07, 0.07))];
        glow(
          pen,
          x,
          y,
          random.between(70, 210),
          fade(random.pick(['#7fb4c6', '#a9a3d6', '#e6d6b0']), 0.075),
          'rgba(120,150,170,0)',
        );
      }
      for (let count = 0; count < 620; count++) {
        // Cubing makes small stars common and large ones rare: a draw of 0.5 gives a size of 0.66,
        // and only draws above about 0.89 pass 1.9 and earn a glow.
        const size = random.next() ** 3 * 2.1 + 0.4;
        const [x, y] = [random.between(0, width), random.between(0, height * 0.9)];
        if (size > 1.9) glow(pen, x, y, size * 6, fade('#dcefff', 0.35), 'rgba(120,150,170,0)');
        disc(pen, x, y, size, fade(random.pick(['#ffffff', '#cfe4f2', '#f6e3b4']), random.between(0.35, 0.95)));
      }
      drawMist(pen, random, width, height * 0.8, 240, '#8fb9c4', 0.35);
      drawMist(pen, random, width, height * 0.95, 260, '#c8dcdc', 0.4);
      drawPine(pen, random, height * 0.93, width * 0.42, '#0f2029');
    },
  };
}

/** Where the stars of a sign stand, in a square of 1 x 1, in the order in which they are joined. */
function starsOf(number: number): Point[] {
  // Seeded by the number alone, so that a sign keeps its shape wherever and however often it is
  // drawn.
  const random = new Random(`sign ${number}`);
  const count = 5 + (number % 3);
  return Array.from({ length: count }, (_, index) => {
    // The shift of 0.35 is less than half the gap between neighbours, which is about 0.9 even with
    // seven stars. The stars thus keep their order round the centre and the joining line doesn't
    // cross itself.
    const angle = (index / count) * Math.PI * 2 + random.between(-0.35, 0.35);
    const reach = random.between(0.2, 0.36);
    return [0.5 + Math.cos(angle) * reach, 0.5 + Math.sin(angle) * reach];
  });
}

/**
 * Scales the unit square to the given size; being lit changes tone and glow but not the figure. It
 * is separate from the icon function of the same name that masonry.ts imports.
 */
function drawSign(pen: Pen, number: number, size: number, isLit: boolean): void {
  const stars = starsOf(number).map(([x, y]): Point => [x * size, y * size]);
  const tone = isLit ? '#ffe9ae' : '#9cc3d4';
  pen.beginPath();
  for (const [x, y] of stars) pen.lineTo(x, y);
  // Odd numbers give a closed ring, even ones an open chain.
  if (number % 2) pen.closePath();
  contour(pen, size * 0.012, fade(tone, 0.6));
  stars.forEach(([x, y], index) => {
    const radius = size * (index % 3 ? 0.026 : 0.042);
    glow(pen, x, y, radius * 4.5, fade(tone, isLit ? 0.75 : 0.4), 'rgba(120,150,170,0)');
    disc(pen, x, y, radius, isLit ? '#fffdf2' : '#dcecf3');
  });
}

/** A sign of the star map, asleep or lit up. */
export function constellation(number: number, isLit: boolean): Drawing {
  return {
    width: 150,
    height: 150,
    draw(pen, width) {
      const half = width / 2;
      glow(pen, half, half, half, fade(isLit ? '#f0c668' : '#5f9db5', isLit ? 0.42 : 0.25), 'rgba(120,150,170,0)');
      drawSign(pen, number, width, isLit);
    },
  };
}

/** The light behind the sign that the player looks at. */
export function halo(): Drawing {
  return {
    width: 150,
    height: 150,
    draw(pen, width) {
      const half = width / 2;
      glow(pen, half, half, half, fade('#ffdf96', 0.6), fade('#ffdf96', 0));
      // The inner ring has the same radius, 0.36 of the width, as the farthest place a star can
      // take.
      for (const reach of [0.46, 0.36]) {
        pen.beginPath();
        pen.arc(half, half, width * reach, 0, Math.PI * 2);
        contour(pen, 1.6, fade('#fff1c8', 0.7));
      }
    },
  };
}

/** A heaven as a round window onto its sign. */
export function heavenMedal(number: number): Drawing {
  return {
    width: 320,
    height: 320,
    draw(pen, width) {
      const half = width / 2;
      const tones = ['#2b5468', '#3a4a7a', '#5a4470', '#6a5a3a', '#2f5f52'] as const;
      // Painted from large to small, so each disc leaves only a rim of the one before: at width
      // 320 the radii are 157, 152 and 140.
      disc(pen, half, half, half - 3, darken(gold.main, 0.45));
      disc(pen, half, half, half - 8, gold.main);
      disc(pen, half, half, half - 20, '#14222f');
      pen.save();
      pen.beginPath();
      pen.arc(half, half, half - 24, 0, Math.PI * 2);
      pen.clip();
      // Numbers beyond the list start again: 7 takes the third tone. The fallback covers an index
      // the list doesn't hold, as a negative number would give.
      pen.fillStyle = vertical(pen, 0, width, '#101c2c', tones[number % tones.length] ?? tones[0]);
      pen.fillRect(0, 0, width, width);
      const random = new Random(`heaven ${number}`);
      for (let count = 0; count < 90; count++)
        disc(pen, random.between(0, width), random.between(0, width), random.between(0.5, 1.6), fade('#eef6ff', 0.6));
      drawSign(pen, number, width, true);
      drawMist(pen, random, width, width * 0.86, 70, '#b9d2d8', 0.5);
      // The clip has to end here, because the light ring at half - 14 lies outside its radius of
      // half - 24, midway on the gold rim.
      pen.restore();
      pen.beginPath();
      pen.arc(half, half, half - 14, 0, Math.PI * 2);
      contour(pen, 2, gold.light);
    },
  };
}

/** Light that runs from one star to the next. */
export function starLine(isOpen: boolean): Drawing {
  return {
    width: 60,
    height: 12,
    draw(pen, width, height) {
      const tone = isOpen ? '#f2dfa8' : '#7ea4b6';
      // The light changes only across the line and not along it, so its two ends look alike.
      pen.fillStyle = vertical(pen, 0, height, fade(tone, 0), fade(tone, isOpen ? 0.5 : 0.28), fade(tone, 0));
      pen.fillRect(0, 0, width, height);
      pen.fillStyle = fade(tone, isOpen ? 0.95 : 0.5);
      pen.fillRect(0, height / 2 - 1, width, 2);
    },
  };
}
