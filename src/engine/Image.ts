import { NineSliceSprite, Sprite, type Texture } from 'pixi.js';
import { Node, type Size } from './node';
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
export function pictureOf(texture: Texture, edges: Edges | undefined) {
  if (!edges) return new Sprite(texture);
  return new NineSliceSprite({
    texture,
    topHeight: edges.top,
    rightWidth: edges.right,
    bottomHeight: edges.bottom,
    leftWidth: edges.left,
  });
}

/** A picture of the resource tree. It has the picture's size unless one is set, and none until it is loaded. */
export class Image extends Node {
  private readonly source = new Skin(() => this.redraw());
  private sprite: Sprite | NineSliceSprite | undefined;
  private grid = '';

  constructor(skin = '') {
    super();
    if (skin) this.skin = skin;
  }

  /** The picture's path; "" clears it, a missing file leaves the node empty. */
  get skin() {
    return this.source.path;
  }
  set skin(path: string) {
    this.source.path = path ?? '';
  }

  get texture() {
    return this.source.texture;
  }
  set texture(texture: Texture | undefined) {
    this.source.take(texture);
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

  protected override measure(): Size | undefined {
    return this.texture;
  }

  protected override onSized() {
    this.sprite?.setSize(this.width, this.height);
  }

  protected override onDestroy() {
    this.source.release();
  }

  private redraw() {
    const { texture } = this;
    if (!texture) this.sprite = undefined;
    else if (this.sprite) this.sprite.texture = texture;
    else this.sprite = pictureOf(texture, parseGrid(this.grid));
    this.setPicture(this.sprite ?? null);
    this.onSized();
    this.contentChanged();
    if (texture) this.emit('loaded');
  }
}
