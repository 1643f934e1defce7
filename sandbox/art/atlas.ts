import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { drawn, packed } from './drawing';
import { drawingOf, type PictureSize, shaped } from './paint';
import { layOut } from './sheets';

const LARGEST_PAGE = 2048;

/** A picture that is larger than a page stays a file of its own. */
export function fitsPage(path: string, wanted: PictureSize) {
  const { width, height } = shaped(drawingOf(path), wanted);
  return Math.max(width, height) < LARGEST_PAGE;
}

/**
 * Packs pictures of a folder ("ui/com/common/") onto pages. Gives the file `atlas`, which tells where each lies, and
 * the pages beside it: `common.png`, `2.common.png` ...
 */
export function packAtlas(prefix: string, pictures: readonly (readonly [name: string, size: PictureSize])[]) {
  const canvases = new Map<string, Canvas>();
  for (const [name, wanted] of pictures) {
    const { drawing, ...size } = shaped(drawingOf(prefix + name), wanted);
    if (fitsPage(prefix + name, wanted)) canvases.set(name, drawn(drawing, size));
  }
  const items = [...canvases].map(([name, { width, height }]) => ({ name, width, height }));
  const sheets = layOut(items, LARGEST_PAGE);
  // Code may ask for an atlas of which nothing is used yet.
  if (!sheets.length) sheets.push({ width: 1, height: 1, items: [] });
  const folder = prefix.split('/').at(-2);
  const names = sheets.map((_, index) => (index ? `${index + 1}.${folder}.png` : `${folder}.png`));
  const frames: Record<string, object> = {};
  const files: Record<string, string | Uint8Array> = {};
  for (const [idx, { width, height, items }] of sheets.entries()) {
    const page = createCanvas(width, height);
    for (const { name, x, y, width: w, height: h } of items) {
      page.getContext('2d').drawImage(canvases.get(name)!, x, y);
      frames[name] = { frame: { x, y, w, h, idx } };
    }
    files[names[idx]] = packed(page);
  }
  files.atlas = JSON.stringify({ meta: { image: names.join(','), prefix }, frames });
  return files;
}
