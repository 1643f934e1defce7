/*
 * Describes small pictures without painting them: every maker returns a record with a box, a
 * density and a `paint` closure, and no pen is touched until that closure is called. All makers
 * end in `matter` or `light`, which build the record and differ in the `light` mark. Paintings are
 * laid out around 0,0 with y growing downwards, so a flame, bolt or pillar that stands on the
 * origin fills only the upper half of a box twice its height. Where a shape is built in layers of
 * light, the wide, faint ones come first and the narrow, bright ones cover them.
 */
import { contour, inked, type Pen, type Point, glow as spot, stroke, vertical } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import { gold, goldInk } from '../../art/style';
import type { Sprite } from './effect';

/** Small pictures that effects are put together from, each in the colour asked for. */

export function glow(tone: string, size = 120, strength = 0.9): Sprite {
  return light(size, size, 0.4, (pen) => {
    // The rim is the same tone at opacity 0 and lies on the edge of the box, so the light has run
    // out before the box could cut it.
    spot(pen, 0, 0, size / 2, fade(lighten(tone, 0.55), strength), fade(tone, 0));
  });
}

/** A star of four thin rays, as light glints on metal. */
export function spark(tone: string, size = 44): Sprite {
  return light(size, size, 1, (pen) => {
    const half = size / 2;
    spot(pen, 0, 0, half * 0.5, fade(tone, 0.9), fade(tone, 0));
    // Each pass strokes one line right through the middle, from -x,-y to x,y, so two passes make
    // the four rays.
    for (const [x, y] of [
      [half, 0],
      [0, half],
    ])
      stroke(
        pen,
        [
          [-x, -y],
          [0, 0],
          [x, y],
        ],
        size * 0.09,
        '#fffdf2',
      );
  });
}

/** A bright drop with a tail; it flies to the right. */
export function streak(tone: string, length = 120, width = 16): Sprite {
  // The box leaves room for the halo: with length 120 and width 16 its centre is at 40.8 and its
  // radius is 22.4, so it ends at 63.2, inside the half box of 64. This holds up to a width of 20.
  return light(length + 8, width * 3, 0.7, (pen) => {
    const half = length / 2;
    // Runs from the tip of the tail along the upper edge, round the head in a half circle and back
    // below. `inset` moves the tip forward by its full value and the head back by 0.3 of it, which
    // keeps the pale core within the tail.
    const drop = (thick: number, inset: number, colour: string) => {
      const tail = pen.createLinearGradient(-half, 0, half, 0);
      tail.addColorStop(0, fade(colour, 0));
      tail.addColorStop(0.8, colour);
      pen.beginPath();
      pen.moveTo(-half + inset, 0);
      pen.quadraticCurveTo(0, -thick * 0.4, half - thick - inset * 0.3, -thick / 2);
      pen.arc(half - thick - inset * 0.3, 0, thick / 2, -Math.PI / 2, Math.PI / 2);
      pen.quadraticCurveTo(0, thick * 0.4, -half + inset, 0);
      pen.fillStyle = tail;
      pen.fill();
    };
    spot(pen, half - width * 1.2, 0, width * 1.4, fade(tone, 0.6), fade(tone, 0));
    drop(width, 0, tone);
    drop(width * 0.5, length * 0.1, lighten(tone, 0.8));
  });
}

/** A thread of light, thin at both ends. */
export function thread(tone: string, length = 200, width = 24): Sprite {
  return light(length, width * 2, 0.7, (pen) => {
    const half = length / 2;
    // The widest stroke, 1.7 * 24 = 40.8, fits the box height of 48. The near-white core has to
    // come last, or the tinted strokes would dull it.
    for (const [size, colour] of [
      [1.7, fade(tone, 0.25)],
      [0.8, fade(tone, 0.7)],
      [0.36, '#fffef6'],
    ] as const) {
      stroke(
        pen,
        [
          [-half, 0],
          [0, 0],
          [half, 0],
        ],
        width * size,
        colour,
      );
    }
  });
}

export function ring(tone: string, radius = 100, width = 10): Sprite {
  // Two widths are added on each side because the widest line, three widths thick, reaches one and
  // a half beyond the radius: 115 of 120 by default.
  const size = (radius + width * 2) * 2;
  return light(size, size, 0.7, (pen) => {
    for (const [line, colour] of [
      [width * 3, fade(tone, 0.18)],
      [width, fade(tone, 0.75)],
      [width * 0.35, '#fffdf0'],
    ] as const) {
      pen.beginPath();
      pen.arc(0, 0, radius, 0, Math.PI * 2);
      contour(pen, line, colour);
    }
  });
}

/** A ring written with signs, to lie on the ground or turn behind a figure. */
export function seal(tone: string, radius = 130): Sprite {
  return light(radius * 2 + 16, radius * 2 + 16, 0.8, (pen) => {
    // Strokes in whatever `strokeStyle` is set, so the colour has to be chosen before the first
    // circle.
    const circle = (size: number, width: number) => {
      pen.beginPath();
      pen.arc(0, 0, radius * size, 0, Math.PI * 2);
      pen.lineWidth = width;
      pen.stroke();
    };
    spot(pen, 0, 0, radius, fade(tone, 0.28), fade(tone, 0));
    pen.strokeStyle = lighten(tone, 0.35);
    circle(0.98, 4);
    circle(0.9, 1.6);
    circle(0.62, 2.4);
    circle(0.2, 2);
    for (let sign = 0; sign < 8; sign++) {
      // Without save and restore the turns would add up, and the signs would not sit 45 degrees
      // apart.
      pen.save();
      pen.rotate((sign * Math.PI) / 4);
      pen.fillStyle = lighten(tone, 0.5);
      for (let row = 0; row < 3; row++) {
        // Bit `row` of `sign` chooses an unbroken bar or two short ones, so the eight signs all
        // differ: 5 is binary 101, with rows 0 and 2 whole and row 1 broken. The rows end at 0.855
        // of the radius, between the circles at 0.62 and 0.9.
        const [y, half] = [radius * (0.68 + row * 0.07), radius * 0.14];
        if ((sign >> row) & 1) pen.fillRect(-half, y, half * 2, radius * 0.035);
        else for (const x of [-half, half * 0.2]) pen.fillRect(x, y, half * 0.8, radius * 0.035);
      }
      stroke(
        pen,
        [
          [0, radius * 0.22],
          [radius * 0.06, radius * 0.4],
          [0, radius * 0.6],
        ],
        3,
        fade(tone, 0.8),
      );
      pen.restore();
    }
  });
}

export function petal(tone: string, size = 30): Sprite {
  return matter(size, size, (pen) => {
    const half = size * 0.44;
    const shape: Point[] = [
      [-half, 0],
      [-half * 0.3, -half * 0.7],
      [half * 0.7, -half * 0.55],
      [half, -half * 0.05],
      [half * 0.6, half * 0.5],
      [-half * 0.3, half * 0.55],
    ];
    inked(pen, shape, vertical(pen, -half, half, lighten(tone, 0.55), tone), fade(darken(tone, 0.4), 0.6), 1);
    stroke(
      pen,
      [
        [-half * 0.8, 0],
        [0, -half * 0.1],
        [half * 0.6, 0],
      ],
      1.4,
      fade(darken(tone, 0.3), 0.5),
    );
  });
}

export function leaf(tone: string, size = 40): Sprite {
  return matter(size, size, (pen) => {
    const half = size * 0.46;
    inked(
      pen,
      [
        [-half, 0],
        [-half * 0.2, -half * 0.42],
        [half, 0],
        [-half * 0.2, half * 0.42],
      ],
      tone,
      darken(tone, 0.5),
      1.2,
    );
    stroke(
      pen,
      [
        [-half, 0],
        [0, 0],
        [half, 0],
      ],
      1.6,
      lighten(tone, 0.5),
    );
  });
}

export function coin(size = 34): Sprite {
  return matter(size, size, (pen) => {
    const half = size * 0.44;
    pen.beginPath();
    pen.arc(0, 0, half, 0, Math.PI * 2);
    pen.fillStyle = vertical(pen, -half, half, gold.light, gold.main, gold.dark);
    pen.fill();
    contour(pen, 2, goldInk);
    pen.fillStyle = goldInk;
    pen.fillRect(-half * 0.28, -half * 0.28, half * 0.56, half * 0.56);
  });
}

/** A ball of smoke or cloud with a brushed edge. */
export function puff(tone: string, size = 120, curls = true): Sprite {
  return matter(
    size,
    size,
    (pen) => {
      const half = size / 2;
      // Middle and radius of each ball as shares of half the box. The soft spots reach 1.5 times
      // the radius; the farthest ends at 0.36 + 0.57 = 0.93, so none is cut off.
      const balls = [
        [0, 0.05, 0.52],
        [-0.36, 0.14, 0.36],
        [0.36, 0.12, 0.38],
        [-0.12, -0.3, 0.38],
        [0.24, -0.24, 0.34],
      ] as const;
      for (const [x, y, radius] of balls)
        spot(pen, x * half, y * half, radius * half * 1.5, fade(tone, 0.95), fade(tone, 0));
      if (!curls) return;
      for (const [x, y, radius] of balls) {
        // A spiral of nine points: it starts at the left of the ball, runs over the top and round
        // by about 274 degrees, while its reach shrinks from 0.8 to 0.24 of the ball's radius.
        const curl = Array.from({ length: 9 }, (_, step): Point => {
          const angle = Math.PI * (1 + step * 0.19);
          const reach = radius * half * (0.8 - step * 0.07);
          return [x * half + Math.cos(angle) * reach, y * half + Math.sin(angle) * reach];
        });
        stroke(pen, curl, size * 0.028, fade(darken(tone, 0.45), 0.4), 'start');
      }
    },
    0.6,
  );
}

/** A tongue of flame that stands on the origin. */
export function flame(tone: string, height = 130): Sprite {
  return light(height, height * 2, 0.6, (pen) => {
    const tongue = (size: number, colour: string) => {
      const h = height * size;
      const w = height * 0.3 * size;
      pen.beginPath();
      pen.moveTo(0, 0);
      pen.bezierCurveTo(-w * 1.5, -h * 0.08, -w, -h * 0.52, -w * 0.1, -h);
      pen.bezierCurveTo(w * 0.2, -h * 0.62, w * 1.6, -h * 0.34, 0, 0);
      pen.fillStyle = colour;
      pen.fill();
    };
    // The blur softens all three tongues and is taken off the pen again at the end. The largest is
    // painted first, as all share one foot and would hide smaller ones beneath them.
    pen.filter = `blur(${Math.round(height * 0.03)}px)`;
    tongue(0.98, fade(tone, 0.55));
    tongue(0.74, fade(lighten(tone, 0.35), 0.7));
    tongue(0.46, fade('#fff6cf', 0.9));
    pen.filter = 'none';
  });
}

/** The trail of a blade, open to the right. */
export function crescent(tone: string, size = 320): Sprite {
  return light(size, size, 0.6, (pen) => {
    const outer = size * 0.44;
    // The arc runs round the left side and a curve leads back inside it. A larger `inset` pulls
    // that curve towards the arc and makes the sickle thinner: at size 320 the middle is about 56,
    // 38 and 19 thick.
    for (const [inset, colour] of [
      [1.36, fade(tone, 0.35)],
      [1.62, fade(tone, 0.6)],
      [1.88, '#fffdf0'],
    ] as const) {
      pen.beginPath();
      pen.arc(0, 0, outer, Math.PI * 1.55, Math.PI * 0.45, true);
      pen.quadraticCurveTo(-outer * inset, 0, Math.cos(Math.PI * 1.55) * outer, Math.sin(Math.PI * 1.55) * outer);
      pen.fillStyle = colour;
      pen.fill();
    }
  });
}

/** A bolt from its top to the origin; `kink` tells one from another. */
export function bolt(tone: string, height = 420, kink = 0): Sprite {
  return light(160, height * 2, 0.6, (pen) => {
    const line = Array.from({ length: 8 }, (_, step): Point => {
      // The last point is forced to 0 so that every bolt strikes the origin whatever its `kink`;
      // the other points, the top included, sway by up to 34.
      const reach = step === 7 ? 0 : Math.sin(step * 2.4 + kink * 1.7) * 34;
      return [reach, -height + (height * step) / 7];
    });
    for (const [width, colour] of [
      [26, fade(tone, 0.3)],
      [11, fade(tone, 0.85)],
      [4.5, '#ffffff'],
    ] as const) {
      pen.beginPath();
      // On an empty path the first `lineTo` only sets the starting point, so no `moveTo` is
      // needed.
      for (const [x, y] of line) pen.lineTo(x, y);
      pen.lineWidth = width;
      pen.lineJoin = 'round';
      pen.lineCap = 'round';
      pen.strokeStyle = colour;
      pen.stroke();
    }
    stroke(
      pen,
      [line[3], [line[3][0] + 40, line[3][1] + 36], [line[3][0] + 52, line[3][1] + 84]],
      9,
      fade(lighten(tone, 0.5), 0.9),
      'start',
    );
  });
}

/** Rays that fan out from the middle, for celebrations. */
export function rays(tone: string, radius = 300, count = 14): Sprite {
  return light(radius * 2, radius * 2, 0.4, (pen) => {
    for (let ray = 0; ray < count; ray++) {
      const angle = (ray / count) * Math.PI * 2;
      // Broad and narrow rays take turns, so `count` should be even, or two broad ones meet where
      // the circle closes. Dividing by `count` keeps the lit share the same: 10 rays or 16 cover
      // 2.8 radians in all.
      const half = (ray % 2 ? 0.05 : 0.09) * (20 / count);
      const fill = pen.createRadialGradient(0, 0, 0, 0, 0, radius);
      fill.addColorStop(0, fade(lighten(tone, 0.5), 0.7));
      fill.addColorStop(1, fade(tone, 0));
      pen.beginPath();
      pen.moveTo(0, 0);
      pen.lineTo(Math.cos(angle - half) * radius, Math.sin(angle - half) * radius);
      pen.lineTo(Math.cos(angle + half) * radius, Math.sin(angle + half) * radius);
      pen.fillStyle = fill;
      pen.fill();
    }
  });
}

/** A column of light that stands on the origin. */
export function pillar(tone: string, width = 200, height = 520): Sprite {
  return light(width, height * 2, 0.4, (pen) => {
    const across = pen.createLinearGradient(-width / 2, 0, width / 2, 0);
    for (const [at, strength] of [
      [0, 0],
      [0.3, 0.5],
      [0.5, 0.85],
      [0.7, 0.5],
      [1, 0],
    ] as const)
      across.addColorStop(at, fade(lighten(tone, strength * 0.6), strength));
    pen.fillStyle = across;
    pen.fillRect(-width / 2, -height, width, height);
    // From here on a fill only keeps what is already there, by its own opacity, which fades the
    // top and foot of the column. The mode stays on, so any further layer has to be painted before
    // this line.
    pen.globalCompositeOperation = 'destination-in';
    pen.fillStyle = vertical(pen, -height, 10, 'rgba(0,0,0,0)', 'rgba(0,0,0,.8)', 'rgba(0,0,0,1)', 'rgba(0,0,0,0)');
    pen.fillRect(-width / 2, -height, width, height + 10);
  });
}

/** Any painting as it is, without a light of its own. */
export function matter(width: number, height: number, paint: (pen: Pen) => void, density = 1): Sprite {
  return { width, height, paint, density };
}

export function light(width: number, height: number, density: number, paint: (pen: Pen) => void): Sprite {
  // Here `density` is required and stands before the painting; in `matter` it comes last and is 1
  // when left out.
  return { width, height, paint, density, light: true };
}
