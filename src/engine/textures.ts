import { type Container, ExtensionType, extensions, Texture, type WebGLRenderer } from 'pixi.js';
import './atlas';
import { surplus } from './budget';
import { clock } from './clock';
import { host } from './host';
import { loader } from './loader';
import { PassingSource, sourcesIn } from './pixi';
import { timers } from './timers';

type Picture = ImageBitmap | HTMLImageElement;

const BYTES_PER_PIXEL = 4;
/** A picture that can't be decoded for want of memory may well be a moment later. */
const PAUSES = [500, 2000, 10_000];
/** In ms a frame, for pictures on their way to the graphics card; of slow frames they get half the time. */
const COPYING_MS = 8;

/** The browsers of iPhones convert a whole picture for each piece of it. */
const CAN_CUT = host.system !== 2;

/** Decoded pictures that the graphics card has no copy of yet. */
const waiting = new Set<PictureSource>();
let hasRenderer = false;

async function decode(file: Blob): Promise<Picture> {
  if (typeof createImageBitmap === 'function') return createImageBitmap(file);
  const image = new Image();
  const address = URL.createObjectURL(file);
  image.src = address;
  await image.decode().finally(() => URL.revokeObjectURL(address));
  return image;
}

function drop(picture: unknown) {
  if (typeof ImageBitmap === 'function' && picture instanceof ImageBitmap) picture.close();
}

/**
 * A picture file. Only the graphics card keeps it decoded, and when it is released nobody does: the compressed file
 * stays, and is decoded again when the picture is next drawn.
 */
class PictureSource extends PassingSource {
  /** The frame in which it was drawn last. */
  lastUse = clock.frame;
  /** It goes to the graphics card before it is drawn. */
  isPatient = false;
  /** The graphics card has a clear picture in its place. */
  private isClear = false;
  private isDecoding = false;
  private failures = 0;
  private whenCopied: (() => void) | undefined;

  constructor(
    readonly path: string,
    private file: Blob,
    picture: Picture,
  ) {
    super(path, picture.width, picture.height);
    this.resource = picture;
  }

  /** There is only the file, or its content is on its way. */
  get isAway() {
    return this.isClear || !(this.resource || this.isOnCard);
  }

  /** What it takes decoded; 0 when there is only the file. */
  get bytes() {
    return this.isOnCard || this.resource ? this.pixelWidth * this.pixelHeight * BYTES_PER_PIXEL : 0;
  }

  /** Sends it to the graphics card, in its turn, so that its first frame needn't. */
  copy() {
    if (!hasRenderer) return undefined;
    waiting.add(this);
    return new Promise<void>((resolve) => {
      this.whenCopied = resolve;
    });
  }

  release() {
    this.unload();
    this.dropPicture();
  }

  onBound() {
    this.lastUse = clock.frame;
  }

  onCopied() {
    this.isClear = false;
    this.dropPicture();
  }

  onMissed() {
    this.isClear = true;
    if (!this.isDecoding) void this.decodeAgain();
  }

  private dropPicture() {
    waiting.delete(this);
    drop(this.resource);
    this.resource = null;
    this.whenCopied?.();
    this.whenCopied = undefined;
  }

  private async decodeAgain() {
    this.isDecoding = true;
    const picture = await decode(this.file).catch((fault: unknown) => this.fail(fault));
    this.isDecoding = false;
    if (!picture) return;
    this.failures = 0;
    // Nobody waits for it any more.
    if (!this.isOnCard) return drop(picture);
    this.resource = picture;
    waiting.add(this);
  }

  /** Tries again with a fresh file: browsers may have given up the one that they kept. */
  private fail(fault: unknown) {
    const pause = PAUSES[this.failures++];
    if (pause === undefined) {
      console.warn(`Could not decode ${this.path} again:`, fault);
      this.failures = 0;
      return;
    }
    timers.once(pause, this, async () => {
      this.file = (await loader.readPicture(this.path).catch(() => undefined)) ?? this.file;
      if (this.isOnCard && !this.isDecoding) void this.decodeAgain();
    });
  }
}

/** Gives the graphics card its copies before each frame, a few at a time: many at once would hold the frame up. */
class Copier {
  static extension = { type: [ExtensionType.WebGLSystem], name: 'pictures' } as const;

  private lastStart = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  prerender() {
    hasRenderer = true;
    const start = performance.now();
    const end = start + Math.max(COPYING_MS, (start - this.lastStart) / 2);
    this.lastStart = start;
    for (const source of waiting) {
      source.isPatient = CAN_CUT;
      while (waiting.has(source)) {
        // What has a place there already is not looked at again by itself.
        if (source.isOnCard) source.update();
        else this.renderer.texture.initSource(source);
        if (performance.now() > end) return;
      }
    }
  }

  destroy() {
    hasRenderer = false;
  }
}

extensions.add(Copier);

loader.decode('image', async (content, path) => {
  const file = content instanceof Blob ? content : new Blob([content]);
  const source = new PictureSource(path, file, await decode(file));
  await source.copy();
  return new Texture({ source });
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

  /** Every loaded picture file, with what it takes decoded: nothing while there is only the file. */
  list() {
    return [...loader.entries()].flatMap(([path, texture]) => {
      const file = fileOf(path, texture);
      return file ? [{ path, lastUse: file.lastUse, bytes: file.bytes }] : [];
    });
  },

  /** Whether a picture that was released is still to come back: that begins when it is drawn. */
  isAway: (texture: Texture) => texture.source instanceof PictureSource && texture.source.isAway,

  /** Leaves only the compressed file of a picture. Drawn again, it is back after a few frames. */
  release(path: string) {
    fileOf(path, loader.get(path))?.release();
  },

  /**
   * Releases the pictures drawn longest ago until the rest fits into `budget` bytes. Those of a container's nodes stay,
   * also of hidden ones, as do those that `isKept` names.
   */
  trim(budget: number, shown: Container, isKept: (file: { path: string; lastUse: number }) => boolean) {
    let inUse: Set<unknown> | undefined;
    const isHeld = (file: { path: string; lastUse: number }) => {
      inUse ??= sourcesIn(shown);
      return isKept(file) || inUse.has(fileOf(file.path, loader.get(file.path)));
    };
    for (const { path } of surplus(textures.list(), budget, isHeld)) textures.release(path);
  },
};
