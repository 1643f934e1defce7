import { setImmediate as breathe } from 'node:timers/promises';
import { createCanvas } from '@napi-rs/canvas';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import type { Drawing, Size } from './drawing';
import { drawingOf, type PictureSize, shaped } from './paint';

export interface AtlasPicture extends PictureSize {
  path: string;
}

export interface AtlasFiles {
  /** Content of the `.atlas` file. */
  json: string;
  /** The pictures beside it, by file name. */
  pages: { name: string; png: Buffer }[];
  /** Paths that belong into files of their own: photographs, and pictures larger than a page. */
  loose: string[];
}

const pageSide = 2048;
/** Clear room round each picture, so that neighbours never bleed in when a page is drawn scaled. */
const gap = 2;

interface Placed extends Size {
  x: number;
  y: number;
  name: string;
  drawing: Drawing;
}

/** Packs pictures whose paths begin with `prefix` ("ui/com/common/") into pages named after its last folder. */
export async function packAtlas(prefix: string, pictures: readonly AtlasPicture[]): Promise<AtlasFiles> {
  const packer = new MaxRectsPacker<Placed>(pageSide, pageSide, gap, { smart: true, pot: false, square: false });
  const loose: string[] = [];
  for (const picture of largest(pictures)) {
    const { drawing, width, height } = shaped(drawingOf(picture.path), picture);
    if (!picture.path.endsWith('.png') || width > pageSide || height > pageSide) {
      loose.push(picture.path);
      continue;
    }
    packer.add({ x: 0, y: 0, width, height, name: picture.path.slice(prefix.length), drawing });
  }
  const folder = prefix.split('/').filter(Boolean).at(-1) ?? 'atlas';
  const pages: AtlasFiles['pages'] = [];
  for (const [index, { width, height, rects }] of packer.bins.entries()) {
    const name = index ? `${index + 1}.${folder}.png` : `${folder}.png`;
    pages.push({ name, png: await drawPage(width, height, rects) });
  }
  const frames = Object.fromEntries(
    packer.bins.flatMap((bin, idx) => bin.rects.map((placed) => [placed.name, frameOf(placed, idx)])),
  );
  const meta = { image: pages.map(({ name }) => name).join(','), prefix };
  return { json: JSON.stringify({ meta, frames }), pages, loose };
}

/** A path that several scenes use at different sizes is stored once, in the largest of them. */
function largest(pictures: readonly AtlasPicture[]): AtlasPicture[] {
  const byPath = new Map<string, AtlasPicture>();
  for (const picture of pictures) {
    const known = byPath.get(picture.path);
    if (!known || (picture.width ?? 0) > (known.width ?? 0)) byPath.set(picture.path, picture);
  }
  return [...byPath.values()];
}

function frameOf({ x, y, width, height }: Placed, idx: number) {
  return {
    frame: { x, y, w: width, h: height, idx },
    spriteSourceSize: { x: 0, y: 0 },
    sourceSize: { w: width, h: height },
  };
}

async function drawPage(width: number, height: number, pictures: readonly Placed[]): Promise<Buffer> {
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext('2d');
  for (const picture of pictures) {
    pen.save();
    pen.translate(picture.x, picture.y);
    pen.beginPath();
    pen.rect(0, 0, picture.width, picture.height);
    pen.clip();
    picture.drawing.draw(pen, picture.width, picture.height);
    pen.restore();
    // Whoever else waits for the server gets his turn.
    await breathe();
  }
  return canvas.encode('png');
}
