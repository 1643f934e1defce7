import type { Texture } from 'pixi.js';
import { textures } from './textures';

/** A picture's path whose texture comes when it comes: a late one never replaces that of a newer path. */
export class Skin {
  texture: Texture | undefined;
  private currentPath = '';
  private cancel: (() => void) | undefined;

  /** `changed` runs whenever there is another texture to show, or none any more. */
  constructor(private readonly changed: () => void) {}

  get path() {
    return this.currentPath;
  }
  set path(path: string) {
    if (path === this.currentPath) return;
    this.currentPath = path;
    this.cancel?.();
    this.cancel = undefined;
    const ready = path ? textures.get(path) : undefined;
    this.show(ready);
    if (path && !ready) this.cancel = textures.use(path, (texture) => texture && this.show(texture));
  }

  /** Shows a texture that has no path. */
  take(texture: Texture | undefined) {
    this.path = '';
    this.show(texture);
  }

  release() {
    this.cancel?.();
    this.cancel = undefined;
  }

  private show(texture: Texture | undefined) {
    if (texture === this.texture) return;
    this.texture = texture;
    this.changed();
  }
}
