/*
 * Draws small marks: beads, brushed signs, arrows, icons, stars, loading rings and a tick box.
 * Each function returns a drawing whose callback derives its geometry from the size it receives.
 * Pictures are built from back to front, with a dark or shadowed base, a shaded face and then
 * highlights. Most shades come from one colour by lightening and darkening it. The star plate and
 * the tick box reuse other drawings by calling their draw callbacks on the same pen.
 */
import { contour, type Line, type Point, stretched, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing } from './drawing';
import { drawSign, drawThing } from './icons';
import { disc, rounded } from './shapes';
import { gold, goldInk, type MaterialName, materials } from './style';

/** A polished bead: the red dot, the points of a pager, the stations of a bar. */
export function bead(colour: string, size = 28): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      // The 2 px margin leaves room for the shadow. A bead of 28 has radius 12, and its coloured
      // face of 10.08 leaves a pale ring nearly 2 px wide.
      const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2 - 2];
      pen.save();
      pen.shadowColor = 'rgba(20,8,4,.6)';
      pen.shadowBlur = 2.5;
      disc(pen, x, y, radius, '#fff1d2');
      pen.restore();
      disc(
        pen,
        x,
        y,
        radius * 0.84,
        vertical(pen, y - radius, y + radius, lighten(colour, 0.35), colour, darken(colour, 0.3)),
      );
      pen.beginPath();
      pen.ellipse(x - radius * 0.1, y - radius * 0.42, radius * 0.42, radius * 0.22, 0, 0, Math.PI * 2);
      pen.fillStyle = 'rgba(255,255,255,.6)';
      pen.fill();
    },
  };
}

/** Short signs made with the brush, in a box of 1 x 1. */
const brushed = {
  tick: [
    [0.12, 0.52, 0.36, 0.82, 0.44, 0.84],
    [0.4, 0.88, 0.56, 0.5, 0.9, 0.12],
  ],
  cross: [
    [0.16, 0.16, 0.5, 0.46, 0.86, 0.88],
    [0.86, 0.12, 0.54, 0.46, 0.14, 0.86],
  ],
  plus: [
    [0.5, 0.08, 0.51, 0.5, 0.5, 0.92],
    [0.08, 0.5, 0.5, 0.49, 0.92, 0.5],
  ],
  minus: [[0.08, 0.5, 0.5, 0.48, 0.92, 0.5]],
} satisfies Record<string, Line[]>;

/**
 * The lines are x, y pairs between 0 and 1, stretched here to the real size.
 */
export function brushSign(kind: keyof typeof brushed, colour: string, size = 36): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      // The whole sign is painted dark and wide first, then in colour and narrower. At 36 px the
      // strokes are 9.36 and 6.84 wide, leaving a rim of 1.26. Finishing one stroke before the
      // next would run a dark rim across the middle of a cross.
      for (const [extra, tone] of [
        [0.07, fade(darken(colour, 0.75), 0.9)],
        [0, vertical(pen, 0, height, lighten(colour, 0.35), colour)],
      ] as const) {
        for (const line of brushed[kind] as Line[]) {
          stroke(pen, stretched(line, width, height), width * (0.19 + extra), tone, kind === 'tick' ? 'end' : 'middle');
        }
      }
    },
  };
}

/** An arrow head with golden rims; `turns` are quarter turns from pointing right. */
export function arrow(turns: number, colour: string = gold.main, size = 44): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      pen.translate(width / 2, height / 2);
      // Canvas y points down, so 1 turn points down, 2 left and 3 up.
      pen.rotate((turns * Math.PI) / 2);
      // The path below is written for a box of 44 x 44 around the origin, and the scale carries
      // its rim and gradient along.
      pen.scale(width / 44, height / 44);
      pen.beginPath();
      pen.moveTo(-10, -17);
      pen.quadraticCurveTo(8, -8, 16, 0);
      pen.quadraticCurveTo(8, 8, -10, 17);
      pen.quadraticCurveTo(-2, 8, -1, 0);
      pen.quadraticCurveTo(-2, -8, -10, -17);
      pen.closePath();
      pen.lineJoin = 'round';
      // Stroked before the fill, which covers the inner half and leaves 2 of the 4 units showing.
      contour(pen, 4, darken(colour, 0.65));
      // Laid out in the turned coordinates, so the light side moves with the arrow instead of
      // staying at the top left.
      const metal = pen.createLinearGradient(-10, -17, 10, 17);
      metal.addColorStop(0, lighten(colour, 0.7));
      metal.addColorStop(0.5, colour);
      metal.addColorStop(1, darken(colour, 0.3));
      pen.fillStyle = metal;
      pen.fill();
    },
  };
}

/** A sign of the icon set by itself, as metal or jade. */
export function sign(icon: string, colour: string = gold.main, size = 48): Drawing {
  return {
    width: size,
    height: size,
    draw: (pen, width, height) => drawThing(pen, icon, width / 2, height / 2, Math.min(width, height) * 0.84, colour),
  };
}

/** A flat sign in one colour with a thin rim, for very small places. */
export function plainSign(icon: string, colour: string, rim: string, size = 32): Drawing {
  return {
    width: size,
    height: size,
    draw: (pen, width, height) =>
      drawSign(pen, icon, width / 2, height / 2, Math.min(width, height) * 0.84, colour, rim),
  };
}

/** A thing on a round medallion: entries of menus and activities. */
export function emblem(icon: string, material: MaterialName, thing: string = gold.main, size = 88): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      const { light, main, dark } = materials[material];
      const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2 - 3];
      pen.save();
      pen.shadowColor = 'rgba(20,10,4,.5)';
      pen.shadowBlur = 4;
      pen.shadowOffsetY = 2;
      disc(pen, x, y, radius, goldInk);
      pen.restore();
      // Three discs make the frame. At size 88 their radii are 41, 40 and 36.49: a dark edge of 1
      // px, a gold ring of about 3.5 px and the coloured face.
      disc(pen, x, y, radius - 1, vertical(pen, 0, height, gold.light, gold.main, gold.dark));
      disc(pen, x, y, radius * 0.89, vertical(pen, 0, height, light, main, dark));
      // One curved reflection is mirrored by the sign of `side` to both lower flanks.
      for (const side of [-1, 1]) {
        const line: Line = [
          x + side * radius * 0.2,
          y + radius * 0.72,
          x + side * radius * 0.6,
          y + radius * 0.5,
          x + side * radius * 0.78,
          y + radius * 0.06,
        ];
        stroke(pen, line, radius * 0.07, fade(lighten(light, 0.5), 0.5));
      }
      drawThing(pen, icon, x, y, radius * 1.42, thing);
    },
  };
}

/** A five-pointed star with cut faces. */
export function star(colour: string, size = 36): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      // The centre lies below the middle because the lower points reach down only 81% of the
      // radius. At 36 px the star spans about 1.8 to 33.1.
      const [x, y, radius] = [width / 2, height * 0.53, Math.min(width, height) * 0.48];
      const corner = (index: number): Point => {
        // Even corners are the tips and odd ones the notches between them. The quarter turn taken
        // off the angle puts corner 0 straight up.
        const reach = index % 2 ? radius * 0.46 : radius;
        const angle = (index / 10) * Math.PI * 2 - Math.PI / 2;
        return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
      };
      const outline = () => {
        pen.beginPath();
        // On an empty path the first lineTo only sets the starting point, so no moveTo is needed.
        for (let index = 0; index < 10; index++) pen.lineTo(...corner(index));
        pen.closePath();
      };
      outline();
      pen.lineJoin = 'round';
      contour(pen, radius * 0.2, darken(colour, 0.7));
      for (let index = 0; index < 10; index++) {
        pen.beginPath();
        pen.moveTo(x, y);
        pen.lineTo(...corner(index));
        // The remainder joins the last face back to corner 0.
        pen.lineTo(...corner((index + 1) % 10));
        pen.closePath();
        // Each point has one light and one dark half, which makes it look folded. Faces 0 and 8,
        // beside the upper points, are the brightest, so light seems to fall from above.
        pen.fillStyle = index % 2 ? darken(colour, 0.16) : lighten(colour, index < 2 || index > 6 ? 0.62 : 0.32);
        pen.fill();
      }
    },
  };
}

/** The plate of the highest heroes: before its star there is room for a number. */
export function starPlate(colour: string): Drawing {
  const mark = star(colour, 38);
  return {
    width: 141,
    height: 40,
    draw(pen, width, height) {
      const end = width * 0.74;
      rounded(pen, 8, height * 0.2, end - 8, height * 0.64, height * 0.3);
      const ground = pen.createLinearGradient(0, 0, end, 0);
      ground.addColorStop(0, fade(darken(colour, 0.7), 0));
      ground.addColorStop(0.3, fade(darken(colour, 0.7), 0.85));
      ground.addColorStop(1, fade(darken(colour, 0.4), 0.95));
      pen.fillStyle = ground;
      pen.fill();
      const rim = pen.createLinearGradient(0, 0, end, 0);
      rim.addColorStop(0.1, fade(gold.main, 0));
      rim.addColorStop(0.6, gold.light);
      contour(pen, 1.6, rim);
      // Moves the origin so that the star is centred at 58% of the width. At 141 px it covers
      // about 63 to 101, inside the plate's end at 104, and leaves the left side for the number.
      pen.translate(width * 0.58 - mark.width / 2, 0);
      mark.draw(pen, mark.width, height * 0.95);
    },
  };
}

/** A ring of brushed ink; `dark` and light rings turn against each other while something loads. */
export function inkRing(dark: boolean): Drawing {
  return {
    width: 162,
    height: 162,
    draw(pen, width, height) {
      // The radii keep the rings apart: at 162 px the dark one is 64.8 and the light one 51.84,
      // with hairs spread up to 4.86 to either side.
      const radius = width * (dark ? 0.4 : 0.32);
      const tone = dark ? '#2e2824' : '#f0e3bd';
      for (let hair = 0; hair < 9; hair++) {
        const line: Point[] = [];
        const reach = radius + (hair - 4) * width * 0.0075;
        const start = hair * 0.09 + (dark ? 0 : 2);
        for (let step = 0; step <= 20; step++) {
          // Later hairs start further on and sweep less, from 1.62π for the first to 1.38π for the
          // last, so the starting end looks frayed while the other ends almost together.
          const angle = start + (step / 20) * Math.PI * (1.62 - hair * 0.03);
          line.push([width / 2 + Math.cos(angle) * reach, height / 2 + Math.sin(angle) * reach]);
        }
        stroke(pen, line, width * 0.03, fade(tone, 0.5), 'start');
      }
    },
  };
}

/** A small box that can be ticked. */
export function tickBox(): Drawing {
  const box = (tick?: Drawing): Drawing => ({
    width: 38,
    height: 38,
    draw(pen, width, height) {
      rounded(pen, 3, 3, width - 6, height - 6, 6);
      pen.fillStyle = vertical(pen, 0, height, '#cfc19f', '#f2ead6');
      pen.fill();
      contour(pen, 2.4, gold.dark);
      tick?.draw(pen, width, height);
    },
  });
  // The plain box is the normal look and `chosen` the same box with a tick, both of one size, so
  // switching doesn't shift anything.
  return { ...box(), chosen: box(brushSign('tick', '#4f8a66')) };
}
