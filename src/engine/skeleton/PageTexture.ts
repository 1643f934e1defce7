import { Texture as SpineTexture } from '@esotericsoftware/spine-core';
import { Texture } from 'pixi.js';

/** One page of a skeleton's atlas, as the skeleton's runtime sees it. */
export class PageTexture extends SpineTexture {
  readonly texture: Texture;

  constructor(size: { width: number; height: number }, texture: Texture | undefined) {
    super({ width: size.width, height: size.height } as ImageBitmap);
    this.texture = texture ?? Texture.EMPTY;
  }

  override setFilters() {}
  override setWraps() {}
  override dispose() {}
}
