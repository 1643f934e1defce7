import { Graphics } from 'pixi.js';

type Color = string | number;

/** Plain shapes on a node; drawn anew after `clear`. */
export class Drawing {
  readonly view = new Graphics();

  clear() {
    this.view.clear();
    return this;
  }

  rect(x: number, y: number, width: number, height: number, color: Color, alpha = 1) {
    this.view.rect(x, y, width, height).fill({ color, alpha });
    return this;
  }

  circle(x: number, y: number, radius: number, color: Color, alpha = 1) {
    this.view.circle(x, y, radius).fill({ color, alpha });
    return this;
  }

  /** A part of a disc, clockwise between two angles in degrees; -90 is its top. */
  sector(x: number, y: number, radius: number, from: number, to: number, color: Color, alpha = 1) {
    const radians = Math.PI / 180;
    this.view
      .moveTo(x, y)
      .arc(x, y, radius, from * radians, to * radians)
      .closePath()
      .fill({ color, alpha });
    return this;
  }

  line(fromX: number, fromY: number, toX: number, toY: number, color: Color, width = 1, alpha = 1) {
    this.view.moveTo(fromX, fromY).lineTo(toX, toY).stroke({ color, alpha, width });
    return this;
  }
}
