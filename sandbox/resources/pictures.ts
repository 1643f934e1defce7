import { setImmediate as breathe } from 'node:timers/promises';
import { createCanvas, type Image, loadImage } from '@napi-rs/canvas';
import { type PictureSize, paint } from '../art/paint';
import { layOut } from '../skeletons/format/shelves';
import { type Files, hash, kept } from './cache';
import type { Pictures } from './usage';

const LARGEST_PAGE = 2048;
const sources = ['sandbox/art', 'sandbox/maps'];

/** Scenes and code use the pictures of every language under their Chinese path. */
const usedPath = (path: string) =>
  path.replace(/^(ui\/|res\/image\/)(?!com\/|panel\/)\w+\//, (_, folder) => `${folder}cn/`);

/** A picture by itself. */
export function picture(path: string, used: Pictures) {
  const size = used.get(usedPath(path)) ?? {};
  return kept(sources, `${path} ${hash(JSON.stringify(size))}`, 'picture', () => ({ picture: paint(path, size) }));
}

/** A file of the atlas that holds a folder's pictures: `atlas` itself, or one of its pages, `common.png`. */
export async function atlas(folder: string, name: string, used: Pictures) {
  const prefix = `${folder}/`;
  const length = usedPath(prefix).length;
  const pictures = [...used]
    .filter(([path]) => path.startsWith(usedPath(prefix)) && /^[^/]+\.png$/.test(path.slice(length)))
    .map(([path, size]): Entry => [path.slice(length), size]);
  if (!pictures.length && !used.has(usedPath(`${folder}.atlas`))) return undefined;
  return kept(sources, `${folder} ${hash(JSON.stringify(pictures))}`, name, () => pack(prefix, pictures));
}

type Entry = [name: string, size: PictureSize];

async function pack(prefix: string, pictures: Entry[]): Promise<Files> {
  const images = new Map<string, Image>();
  for (const [name, size] of pictures) {
    images.set(name, await loadImage(paint(prefix + name, size)));
    // Whoever else waits for the server gets his turn.
    await breathe();
  }
  const sheets = layOut(
    [...images].map(([name, { width, height }]) => ({ name, width, height })),
    LARGEST_PAGE,
  );
  // Code may ask for an atlas of which nothing is used yet.
  if (!sheets.length) sheets.push({ width: 1, height: 1, items: [] });
  const folder = prefix.split('/').at(-2);
  const pages = sheets.map((_, index) => (index ? `${index + 1}.${folder}.png` : `${folder}.png`));
  const frames: Record<string, object> = {};
  const files: Files = {};
  for (const [idx, { width, height, items }] of sheets.entries()) {
    const page = createCanvas(width, height);
    for (const { name, x, y, width: w, height: h } of items) {
      page.getContext('2d').drawImage(images.get(name)!, x, y);
      frames[name] = { frame: { x, y, w, h, idx } };
    }
    files[pages[idx]] = await page.encode('png');
  }
  files.atlas = JSON.stringify({ meta: { image: pages.join(','), prefix }, frames });
  return files;
}
