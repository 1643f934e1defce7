/*
 * Finds named shapes and paints them as flat signs or as lit, solid things. shape turns a name
 * into a path in a 512 square, reading the icon set on first use and keeping each finished path
 * for later calls. The two drawing functions fetch the path first and then paint it through
 * inIconSpace, so line widths and gradients inside them are in icon units and grow with the size.
 */
import { createRequire } from 'node:module';
import { Path2D } from '@napi-rs/canvas';
import type { Pen } from './brush';
import { darken, fade, lighten } from './colour';

interface IconSet {
  icons: Record<string, { body: string }>;
}

/** Side of the square in which every shape of the set is drawn. */
const side = 512;

/**
 * Stays empty until the first shape is asked for, so importing this module does not load the icon
 * data.
 */
let set: IconSet | undefined;
const shapes = new Map<string, Path2D>();

/** Things of this world that the icon set lacks, drawn in the same square. */
const ownShapes: Record<string, string> = {
  coin: 'M256 30a226 226 0 1 1 0 452a226 226 0 1 1 0-452zM256 68a188 188 0 1 0 0 376a188 188 0 1 0 0-376zM256 88a168 168 0 1 1 0 336a168 168 0 1 1 0-336zM196 196v120h120v-120z',
  ingot:
    'M26 216C60 250 108 268 150 268C156 186 200 128 256 128S356 186 362 268C404 268 452 250 486 216C482 338 408 418 256 418S30 338 26 216zM180 268C214 282 298 282 332 268C328 204 298 158 256 158S184 204 180 268z',
  gourd:
    'M232 26L288 40L276 98C332 108 354 152 342 198C336 222 322 236 320 248C384 278 408 332 400 388C390 454 332 488 256 488S122 454 112 388C104 332 128 278 192 248C190 236 176 222 170 198C158 152 180 108 236 98zM198 258C214 272 298 272 314 258L318 240C294 252 218 252 194 240z',
  'jade-ring':
    'M256 60a190 190 0 1 1 0 380a190 190 0 1 1 0-380zM256 170a80 80 0 1 0 0 160a80 80 0 1 0 0-160zM256 96a154 154 0 0 0-132 74l26 16a124 124 0 0 1 106-60zM388 330l-26-16a124 124 0 0 1-106 60v30a154 154 0 0 0 132-74z',
  talisman:
    'M150 24L176 44L202 24L228 44L256 24L284 44L310 24L336 44L362 24V488L336 468L310 488L284 468L256 488L228 468L202 488L176 468L150 488zM256 84a34 34 0 1 0 .1 0zM190 184v22h52v30h-66v22h66v34h-40v22h40c-4 52-30 84-60 104l14 20c44-24 68-66 72-124h46c0 50 10 84 40 110l16-18c-24-22-32-52-32-92h18v-22h-88v-34h68v-22h-68v-30h52v-22z',
  pill: 'M256 70a186 186 0 1 1 0 372a186 186 0 1 1 0-372zM178 190a104 104 0 0 0-22 98l30-8a74 74 0 0 1 16-70z',
};

/** A shape of the icon set, or one of ours, as one path of 512 x 512. */
export function shape(name: string): Path2D {
  // Returns the path for a name from the cache, or builds it. Our own shapes win over icons of the
  // same name. An unknown name throws before anything is stored, so a misspelt icon fails at once
  // instead of leaving a gap in the picture.
  let path = shapes.get(name);
  if (path) return path;
  set ??= createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as IconSet;
  // Our own path data is wrapped to look like an attribute, so the search below handles both
  // sources alike.
  const body = ownShapes[name] ? ` d="${ownShapes[name]}"` : set.icons[name]?.body;
  if (!body) throw new Error(`There is no icon "${name}".`);
  // An icon may consist of several path elements; their data is joined into one path. The space
  // before d in the pattern keeps it from matching inside a longer name such as id.
  path = new Path2D([...body.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]).join(' '));
  shapes.set(name, path);
  return path;
}

/**
 * Here x and y mark the centre. For size 66 at 60, 64 the origin moves to 27, 31 and the scale is
 * 66 / 512, about 0.13. The move must come before the scale, as it is in the caller's units.
 */
function inIconSpace(pen: Pen, x: number, y: number, size: number, draw: () => void): void {
  pen.save();
  pen.translate(x - size / 2, y - size / 2);
  pen.scale(size / side, size / side);
  draw();
  pen.restore();
}

/** A flat sign in one colour, with a dark rim when `rim` is given. */
export function drawSign(pen: Pen, name: string, x: number, y: number, size: number, fill: string, rim?: string): void {
  const path = shape(name);
  inIconSpace(pen, x, y, size, () => {
    // The rim is stroked first and the fill then covers its inner half, so about 17 of the 34
    // units show outside the shape.
    if (rim) {
      pen.lineWidth = 34;
      pen.lineJoin = 'round';
      pen.strokeStyle = rim;
      pen.stroke(path);
    }
    pen.fillStyle = fill;
    pen.fill(path);
  });
}

/** A thing with weight: lit from the upper left, dark at its lower edge, with a soft shadow. */
export function drawThing(pen: Pen, name: string, x: number, y: number, size: number, colour: string): void {
  const path = shape(name);
  inIconSpace(pen, x, y, size, () => {
    pen.save();
    pen.shadowColor = 'rgba(16,8,4,.65)';
    pen.shadowBlur = 9;
    pen.shadowOffsetY = 4;
    pen.lineJoin = 'round';
    pen.lineWidth = 22;
    pen.strokeStyle = darken(colour, 0.72);
    pen.stroke(path);
    // Only the dark rim casts the shadow; restoring here keeps it off the fill and the edges.
    pen.restore();
    const light = pen.createLinearGradient(60, 0, 330, 512);
    light.addColorStop(0, lighten(colour, 0.85));
    light.addColorStop(0.4, lighten(colour, 0.3));
    light.addColorStop(0.7, colour);
    light.addColorStop(1, darken(colour, 0.45));
    pen.fillStyle = light;
    pen.fill(path);
    pen.save();
    // Keeps the two shifted strokes inside the shape, where they read as bevelled edges.
    pen.clip(path);
    pen.lineWidth = 16;
    pen.translate(7, 9);
    pen.strokeStyle = fade(lighten(colour, 0.95), 0.6);
    pen.stroke(path);
    // The moves add up: 7, 9 and then -15, -19 leave the stroke at -8, -10. The light line
    // therefore shows along the upper left edges and the dark one along the lower right.
    pen.translate(-15, -19);
    pen.strokeStyle = fade(darken(colour, 0.7), 0.5);
    pen.stroke(path);
    pen.restore();
  });
}
