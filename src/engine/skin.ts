import type { Texture } from 'pixi.js';
import { textures } from './textures';

/** Those whose picture could not be had. */
const lost = new Set<Skin>();

/** Pictures that could not be had are asked for again where somebody would see them: the line may be better now. */
export function askForLostPictures() {
  for (const skin of [...lost]) if (skin.owner.inSight) skin.ask();
}

/** A picture's path whose texture comes when it comes: a late one never replaces that of a newer path. */
export class Skin {
  texture: Texture | undefined;
  private currentPath = '';
  private cancel: (() => void) | undefined;

  /** `changed` runs whenever there is another texture to show, or none any more. */
  constructor(
    readonly owner: { readonly inSight: boolean },
    private readonly changed: () => void,
  ) {}

  get path() {
    return this.currentPath;
  }
  set path(path: string) {
    if (path === this.currentPath) return;
    this.currentPath = path;
    this.release();
    const ready = path ? textures.get(path) : undefined;
    this.show(ready);
    if (path && !ready) this.ask();
  }

  /** The picture is on its way: neither there nor known to be missing. */
  get isComing() {
    return this.cancel !== undefined || (this.texture !== undefined && textures.isAway(this.texture));
  }

  ask() {
    lost.delete(this);
    this.cancel = textures.use(this.currentPath, (texture) => {
      this.cancel = undefined;
      if (texture) this.show(texture);
      else lost.add(this);
    });
  }

  /** Shows a texture that has no path. */
  take(texture: Texture | undefined) {
    this.path = '';
    this.show(texture);
  }

  release() {
    this.cancel?.();
    this.cancel = undefined;
    lost.delete(this);
  }

  private show(texture: Texture | undefined) {
    if (texture === this.texture) return;
    this.texture = texture;
    this.changed();
  }
}
