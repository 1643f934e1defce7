import { Container, Sprite } from 'pixi.js';
import { Node } from './node';
import { textures } from './textures';

/** Small pictures that make up one thing and change together, like a number in painted digits. Cheap to redraw. */
export class PictureRow extends Node {
  private readonly row = new Container();
  private used = 0;

  constructor() {
    super();
    this.setPicture(this.row);
  }

  clear() {
    for (const sprite of this.row.children) sprite.visible = false;
    this.used = 0;
    return this;
  }

  /** Adds a loaded picture with its upper left corner at a point; one that isn't loaded is left out. */
  add(path: string, x: number, y: number) {
    const texture = textures.get(path);
    if (!texture) return;
    const known = this.row.children[this.used] as Sprite | undefined;
    const sprite = known ?? this.row.addChild(new Sprite());
    sprite.texture = texture;
    sprite.position.set(x, y);
    sprite.visible = true;
    this.used++;
  }

  /** The width of a picture; 0 for one that isn't loaded. */
  static widthOf(path: string) {
    return textures.get(path)?.width ?? 0;
  }

  protected override onDestroy() {
    for (const sprite of this.row.removeChildren()) sprite.destroy();
  }
}
