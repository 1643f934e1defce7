export interface Point {
  x: number;
  y: number;
}

/** A part of a node's area that takes presses. */
export interface HitArea {
  contains(x: number, y: number): boolean;
}

export class Rect implements HitArea {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  get right() {
    return this.x + this.width;
  }

  get bottom() {
    return this.y + this.height;
  }

  contains(x: number, y: number) {
    return x >= this.x && y >= this.y && x < this.right && y < this.bottom;
  }

  /** The point itself, or the one on the edge that is closest to it. */
  nearest({ x, y }: Point): Point {
    return {
      x: Math.max(this.x, Math.min(x, this.right)),
      y: Math.max(this.y, Math.min(y, this.bottom)),
    };
  }
}

export class Circle implements HitArea {
  constructor(
    public x: number,
    public y: number,
    public radius: number,
  ) {}

  contains(x: number, y: number) {
    return (x - this.x) ** 2 + (y - this.y) ** 2 <= this.radius ** 2;
  }
}

/** Everything within `outer` but the hole: a cover that lets one control be pressed. */
export class Hole implements HitArea {
  constructor(
    public outer: HitArea,
    public hole: HitArea,
  ) {}

  contains(x: number, y: number) {
    return this.outer.contains(x, y) && !this.hole.contains(x, y);
  }
}

export const nowhere: HitArea = { contains: () => false };
