import type { Rect } from '../../engine/geometry';
import { Node } from '../../engine/ui';

/** How the things of a map are made and drawn. */
export interface PointKind<Data, Point extends Node> {
  /** What a thing is known by from one answer to the next. */
  key(data: Data): number | string;
  make(data: Data): Point;
  /** Shows what the thing is now. `before` is what it was, unless it is new. */
  draw(point: Point, data: Data, before: Data | undefined): void;
  /** The last show of a thing that has gone, which ends with `done`; without one it is gone at once. */
  leave?(point: Point, done: () => void): void;
}

/** What stands on a map, known by its records: a new list keeps what is still there, so that nothing begins anew. */
export class PointLayer<Data, Point extends Node> extends Node {
  private readonly points = new Map<number | string, { point: Point; data: Data }>();
  private area: Rect | undefined;

  constructor(private readonly kind: PointKind<Data, Point>) {
    super();
    this.mouseThrough = true;
  }

  /** All there is, from the back to the front. */
  show(records: readonly Data[]) {
    const keys = new Set(records.map(this.kind.key));
    for (const key of [...this.points.keys()]) if (!keys.has(key)) this.remove(key);
    // Whatever is named twice stands there once.
    this.arrange([...new Set(records.map((data) => this.put(data)))]);
  }

  /** One of them has changed. Records of what isn't there are none of the map's. */
  update(data: Data) {
    if (this.points.has(this.kind.key(data))) this.put(data);
  }

  /** Only what stands in this part of the map is shown; the rest costs nothing. */
  showWithin(area: Rect) {
    this.area = area;
    for (const { point } of this.points.values()) this.cull(point);
  }

  get(key: number | string): Point | undefined {
    return this.points.get(key)?.point;
  }

  /** Something still has its last show. */
  get isLeaving() {
    return this.children.length > this.points.size;
  }

  /** Takes all away without a last show. */
  clear() {
    this.points.clear();
    for (const child of [...this.children]) child.destroy();
  }

  private put(data: Data): Point {
    const { kind, points } = this;
    const key = kind.key(data);
    const there = points.get(key);
    const point = there?.point ?? this.make(data);
    points.set(key, { point, data });
    kind.draw(point, data, there?.data);
    this.cull(point);
    return point;
  }

  private cull(point: Point) {
    if (this.area) point.visible = this.area.contains(point.x, point.y);
  }

  private make(data: Data) {
    const point = this.addChild(this.kind.make(data));
    // The tutorial finds it by that.
    point.name = String(this.kind.key(data));
    return point;
  }

  private remove(key: number | string) {
    const { point } = this.points.get(key)!;
    this.points.delete(key);
    if (this.kind.leave) this.kind.leave(point, () => point.destroy());
    else point.destroy();
  }
}
