import type { Texture } from 'pixi.js';
import type { Size } from './node';
import { PictureNode } from './PictureNode';

/** A picture of the resource tree. It has the picture's size unless one is set, and none until it is loaded. */
export class Image extends PictureNode {
  constructor(skin = '') {
    super();
    if (skin) this.skin = skin;
  }

  get texture() {
    return this.source.texture;
  }
  set texture(texture: Texture | undefined) {
    this.source.take(texture);
  }

  protected override measure(): Size | undefined {
    return this.texture;
  }
}
