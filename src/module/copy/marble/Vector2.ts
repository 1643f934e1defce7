/** A point or a direction; whatever is done with it gives a new one. */
export class Vector2 {
  static readonly ZERO = new Vector2(0, 0);

  constructor(
    readonly x: number,
    readonly y: number,
  ) {}

  add({ x, y }: Vector2) {
    return new Vector2(this.x + x, this.y + y);
  }

  subtract({ x, y }: Vector2) {
    return new Vector2(this.x - x, this.y - y);
  }

  multiply(factor: number) {
    return new Vector2(this.x * factor, this.y * factor);
  }

  dot({ x, y }: Vector2) {
    return this.x * x + this.y * y;
  }

  magnitude() {
    return Math.hypot(this.x, this.y);
  }

  normalize() {
    const length = this.magnitude();
    return length ? this.multiply(1 / length) : Vector2.ZERO;
  }

  /** Thrown back by a surface that looks along `normal`. */
  reflect(normal: Vector2) {
    return this.subtract(normal.multiply(2 * this.dot(normal)));
  }
}
