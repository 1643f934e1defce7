import { type Point, Rect } from '../../engine/geometry';
import { Node, type Size } from '../../engine/ui';
import { MapDrag, type Movable } from './MapDrag';

/** Where the view's upper left corner may lie on the map when it is wanted at `corner`. */
export type Limits = (corner: Point, view: Size) => Point;

/**
 * A map on a page, larger than what it lies in and moved by a finger; what stands on it are its children. Its parent is
 * the window that it is seen through.
 */
export class PanView extends Node implements Movable {
  /** The point of the map in the middle of the view. */
  tx = 0;
  ty = 0;
  private readonly drag = new MapDrag(this, () => this.window);
  private readonly limits: Limits;

  /** Without limits of its own the map ends at its edges. */
  constructor(width: number, height: number, limits?: Limits) {
    super();
    this.limits = limits ?? ((corner, view) => this.within(corner, view));
    this.setSize(width, height);
    this.canDrag = true;
  }

  /** Looks at a point, as far as the limits allow. */
  watch(x: number, y: number) {
    const { width, height } = this.window;
    const corner = this.limits({ x: x - width / 2, y: y - height / 2 }, { width, height });
    this.tx = corner.x + width / 2;
    this.ty = corner.y + height / 2;
    this.setPos(-corner.x, -corner.y);
  }

  /** The same, also while the view still glides after a flick. */
  lookAt({ x, y }: Point) {
    this.drag.halt();
    this.watch(x, y);
  }

  /** Whether a finger moves it. */
  set canDrag(wanted: boolean) {
    this.drag.listen(wanted);
  }

  protected override onLeave() {
    this.drag.halt();
  }

  protected override followRoom() {
    super.followRoom();
    if (this.parent) this.watch(this.tx, this.ty);
  }

  private get window(): Size {
    return this.parent ?? this;
  }

  private within(corner: Point, view: Size) {
    const room = new Rect(0, 0, Math.max(0, this.width - view.width), Math.max(0, this.height - view.height));
    return room.nearest(corner);
  }
}
