import { NineSliceSprite, Sprite, type Texture } from 'pixi.js';
import { Node } from './node';
import { Skin } from './skin';

/** How far a frame's edges reach inward; they keep their size when the frame is stretched. */
export interface Edges {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** Reads a grid text: "top,right,bottom,left". */
export function parseGrid(text: string): Edges | undefined {
  if (!text) return undefined;
  const [top = 0, right = 0, bottom = 0, left = 0] = text.split(',').map((part) => Number(part) || 0);
  return { top, right, bottom, left };
}

/** The Pixi object that shows a texture whole, or as a frame with fixed edges. */
function spriteOf(texture: Texture, edges: Edges | undefined) {
  if (!edges) return new Sprite(texture);
  return new NineSliceSprite({
    texture,
    topHeight: edges.top,
    rightWidth: edges.right,
    bottomHeight: edges.bottom,
    leftWidth: edges.left,
  });
}

/** What images and buttons have in common: a picture of the resource tree, stretched to the node's size. */
export abstract class PictureNode extends Node {
  protected readonly source = new Skin(this, () => this.redraw());
  private sprite: Sprite | NineSliceSprite | undefined;
  private grid = '';

  /** The picture's path; "" clears it, a missing file leaves the node empty. */
  get skin() {
    return this.source.path;
  }
  set skin(path: string) {
    this.source.path = path ?? '';
  }

  /** The picture is on its way: neither there nor known to be missing. */
  get isComing() {
    return this.source.isComing;
  }

  /** It is to show a picture that isn't there, or not yet. */
  get isMissing() {
    return this.skin !== '' && !this.source.texture;
  }

  /** "top,right,bottom,left": what keeps its size when the picture is stretched. */
  get sizeGrid() {
    return this.grid;
  }
  set sizeGrid(grid: string) {
    if (grid === this.grid) return;
    this.grid = grid;
    this.sprite = undefined;
    this.redraw();
  }

  /** What is to be seen now, the whole picture or a part of it. */
  protected get shownTexture(): Texture | undefined {
    return this.source.texture;
  }

  protected fitPicture(sprite: Sprite | NineSliceSprite) {
    sprite.setSize(this.width, this.height);
  }

  protected showPicture() {
    const texture = this.shownTexture;
    if (!texture) this.sprite = undefined;
    else if (this.sprite) this.sprite.texture = texture;
    else this.sprite = spriteOf(texture, parseGrid(this.grid));
    this.setPicture(this.sprite ?? null);
    this.onSized();
  }

  /** To be called when there is another picture, which may be of another size. */
  protected redraw() {
    this.showPicture();
    this.contentChanged();
    if (this.source.texture) this.emit('loaded');
  }

  protected override onSized() {
    if (this.sprite) this.fitPicture(this.sprite);
  }

  protected override onDestroy() {
    this.source.release();
  }
}
