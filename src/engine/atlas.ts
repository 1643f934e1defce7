import { Rectangle, Texture } from 'pixi.js';
import { loader } from './loader';

interface Size {
  w: number;
  h: number;
}

interface Frame {
  /** `idx` names the page. */
  frame: Size & { x: number; y: number; idx?: number };
  /** Where the cut-out lies in the whole picture, whose clear edges are not stored. */
  spriteSourceSize?: { x: number; y: number };
  sourceSize?: Size;
}

interface AtlasFile {
  meta: {
    /** The page beside this file; several are parted by commas. */
    image: string;
    prefix?: string;
  };
  frames: Record<string, Frame>;
}

const folderOf = (path: string) => path.slice(0, path.lastIndexOf('/') + 1);

function cut(page: Texture, { frame, spriteSourceSize: offset, sourceSize: size }: Frame) {
  const { x, y, w, h } = frame;
  const trimmed = offset && size && (size.w !== w || size.h !== h);
  return new Texture({
    source: page.source,
    frame: new Rectangle(x, y, w, h),
    orig: trimmed ? new Rectangle(0, 0, size.w, size.h) : undefined,
    trim: trimmed ? new Rectangle(offset.x, offset.y, w, h) : undefined,
  });
}

/** Many pictures on few pages. Each is then found under its own path, as if it had been loaded by itself. */
loader.decode('atlas', async (bytes, path) => {
  const { meta, frames } = JSON.parse(new TextDecoder().decode(bytes)) as AtlasFile;
  const images = meta.image.split(',').map((name) => folderOf(path) + name.trim());
  const pages = await Promise.all(images.map((image) => loader.request(image, { kind: 'image', isLoose: true })));
  // A page that is nowhere holds nothing: what should lie on it may be files of its own.
  const lost = images.find((image, index) => !pages[index] && !loader.has(image));
  if (lost) throw new Error(`The page ${lost} could not be had.`);
  return Object.entries(frames).flatMap(([name, frame]) => {
    const page = pages[frame.frame.idx ?? 0];
    if (!page) return [];
    const path = (meta.prefix ?? '') + name;
    if (!loader.get(path)) loader.keep(path, cut(page, frame));
    return [path];
  });
});
