import {
  type Animation,
  AtlasAttachmentLoader,
  SkeletonBinary,
  type SkeletonData,
  TextureAtlas,
} from '@esotericsoftware/spine-core';
import type { Texture } from 'pixi.js';
import { PageTexture } from './PageTexture';
import { readInParts } from './readInParts';

/** A body as it is loaded: shared by all figures that show it, and destroyed by whoever loaded it. */
export class SkeletonTemplate {
  destroyed = false;

  /** `release` gives the pictures back when the template is destroyed. */
  constructor(
    readonly data: SkeletonData,
    private readonly release?: () => void,
  ) {}

  get width() {
    return this.data.width;
  }

  get height() {
    return this.data.height;
  }

  get actions(): string[] {
    return this.data.animations.map((animation) => animation.name);
  }

  get skins(): string[] {
    return this.data.skins.map((skin) => skin.name);
  }

  /** By name or by place in the file. */
  animation(action: string | number): Animation | undefined {
    const { animations } = this.data;
    return typeof action === 'number' ? animations[action] : animations.find(({ name }) => name === action);
  }

  destroy() {
    if (this.destroyed) return;
    this.destroyed = true;
    this.release?.();
  }
}

/**
 * Reads a skeleton whose parts lie on the pages of an atlas, with pauses. `pageOf` gives a page's picture; where it is
 * missing, its parts of the body stay unseen.
 */
export function readSkeleton(bytes: Uint8Array, atlas: string, pageOf: (name: string) => Texture | undefined) {
  const regions = new TextureAtlas(atlas);
  // Meshes read the size of their page while the skeleton is parsed.
  for (const page of regions.pages) page.setTexture(new PageTexture(page, pageOf(page.name)));
  // The format's reader takes the whole buffer beneath the bytes.
  return readInParts(new SkeletonBinary(new AtlasAttachmentLoader(regions)), bytes.slice());
}

/** The names of an atlas's pictures; they lie in the folder of the skeleton file. */
export function pageNames(atlas: string): string[] {
  return new TextureAtlas(atlas).pages.map((page) => page.name);
}
