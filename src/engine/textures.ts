import { ImageSource, Texture } from 'pixi.js';
import './atlas';
import { clock } from './clock';
import { loader } from './loader';

/**
 * A picture file. Its decoded pixels stay in memory; the graphics card's copy comes when it is drawn and goes when it
 * is released. It knows the frame in which it was drawn last.
 */
class PictureSource extends ImageSource {
  lastUse = clock.frame;

  constructor(
    readonly path: string,
    resource: ImageBitmap | HTMLImageElement,
  ) {
    super({ resource, label: path });
    this.autoGarbageCollect = false;
  }
}

/** The renderer writes the time into this field of every source that it binds; nothing else says that one is drawn. */
Object.defineProperty(PictureSource.prototype, '_gcLastUsed', {
  get(this: PictureSource) {
    return this.lastUse;
  },
  set(this: PictureSource) {
    this.lastUse = clock.frame;
  },
});

async function decodePicture(content: Uint8Array<ArrayBuffer> | Blob) {
  const file = content instanceof Blob ? content : new Blob([content]);
  if (typeof createImageBitmap === 'function') return createImageBitmap(file);
  const image = new Image();
  const address = URL.createObjectURL(file);
  image.src = address;
  await image.decode().finally(() => URL.revokeObjectURL(address));
  return image;
}

loader.decode('image', async (content, path) => {
  return new Texture({ source: new PictureSource(path, await decodePicture(content)) });
});

const fileOf = (path: string, texture: unknown) =>
  texture instanceof Texture && texture.source instanceof PictureSource && texture.source.path === path
    ? texture.source
    : undefined;

/** Pictures by their path, whether they are files of their own or lie in an atlas. */
export const textures = {
  /** The picture, if it is loaded. */
  get(path: string): Texture | undefined {
    const texture = loader.get(path);
    return texture instanceof Texture ? texture : undefined;
  },

  /** Loads the picture if need be; the answer always comes later. The returned function cancels. */
  use(path: string, done: (texture: Texture | undefined) => void) {
    return loader.load(path, done, { kind: 'image' }).cancel;
  },

  /** Every loaded picture file. "destroyed": the graphics card has no copy of it now. */
  list() {
    const files: { path: string; lastUse: number; destroyed: boolean }[] = [];
    for (const [path, texture] of loader.entries()) {
      const file = fileOf(path, texture);
      if (file) files.push({ path, lastUse: file.lastUse, destroyed: !Object.values(file._gpuData).some(Boolean) });
    }
    return files;
  },

  /** Frees the graphics card's copy of a picture file; drawing it brings it back in the same frame. */
  release(path: string) {
    fileOf(path, loader.get(path))?.unload();
  },
};
