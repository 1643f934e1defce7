import { Image, Node } from '../../../engine/ui';
import type { AimLine } from './aim';
import type { Vector2 } from './Vector2';

const DOT_SPACING = 25;
const DOT = 'ui/com/copy/marble/frame_yuandian.png';
const RING = 'ui/com/copy/marble/image_yuanquan.png';

/** Pictures of one kind, used again and again. */
class Marks extends Node {
  private readonly marks: Image[] = [];

  constructor(private readonly skin: string) {
    super();
  }

  show(places: readonly Vector2[]) {
    places.forEach(({ x, y }, index) => {
      this.marks[index] ??= this.addChild(new Image(this.skin)).setAnchor(0.5, 0.5);
      this.marks[index].setPos(x, y).visible = true;
    });
    for (const spare of this.marks.slice(places.length)) spare.visible = false;
  }
}

/** Dots from `start` on, but none at the end. */
function dotsBetween(start: Vector2, end: Vector2) {
  const way = end.subtract(start);
  const count = Math.ceil(way.magnitude() / DOT_SPACING);
  const stride = way.normalize().multiply(DOT_SPACING);
  return Array.from({ length: count }, (_, index) => start.add(stride.multiply(index)));
}

/** The way that the ball would take, up to where it is thrown back for the second time. */
export class MarbleAimLine extends Node {
  private readonly dots = this.addChild(new Marks(DOT));
  private readonly rings = this.addChild(new Marks(RING));

  draw({ start, bounces }: AimLine) {
    const points = [start, ...bounces];
    this.dots.show(bounces.flatMap((end, index) => dotsBetween(points[index], end)));
    this.rings.show(bounces.slice(0, -1));
  }

  clear() {
    this.dots.show([]);
    this.rings.show([]);
  }
}
