import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { packed } from '../../art/drawing';
import { layOut } from '../../art/sheets';

export interface Page {
  name: string;
  file: Buffer;
}

export interface Atlas {
  text: string;
  pages: Page[];
}

const LARGEST_PAGE = 2048;

/** Lays pictures out on as few pages as hold them. The first page is called `${name}.png`, the next `${name}_2.png`. */
export function packAtlas(name: string, pictures: ReadonlyMap<string, Canvas>, pageSize = LARGEST_PAGE): Atlas {
  const items = [...pictures].map(([picture, { width, height }]) => ({ name: picture, width, height }));
  const texts: string[] = [];
  const pages = layOut(items, pageSize).map((sheet, index): Page => {
    const pageName = index ? `${name}_${index + 1}.png` : `${name}.png`;
    const page = createCanvas(sheet.width, sheet.height);
    const pen = page.getContext('2d');
    const lines = [pageName, `size:${sheet.width},${sheet.height}`, 'filter:Linear,Linear'];
    for (const item of sheet.items) {
      pen.drawImage(pictures.get(item.name) as Canvas, item.x, item.y);
      lines.push(item.name, `bounds:${item.x},${item.y},${item.width},${item.height}`);
    }
    texts.push(`${lines.join('\n')}\n`);
    return { name: pageName, file: packed(page) };
  });
  return { text: texts.join('\n'), pages };
}

/** Puts the atlas text in front of the skeleton, so that one file and its pictures are a whole body. */
export function bundle(atlas: string, skeleton: Uint8Array): Uint8Array {
  const text = new TextEncoder().encode(atlas);
  const bytes = new Uint8Array(8 + text.length + skeleton.length);
  bytes.set(new TextEncoder().encode('SKA1'));
  new DataView(bytes.buffer).setUint32(4, text.length);
  bytes.set(text, 8);
  bytes.set(skeleton, 8 + text.length);
  return bytes;
}
