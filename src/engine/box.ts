import type { Container } from 'pixi.js';
import type { Point } from './geometry';
import { place, type Relative } from './relative';

export interface Size {
  width: number;
  height: number;
}

/**
 * Where something stands in its parent, how large it is, and what ties it to the parent's edges. All of it holds in the
 * call that changes it.
 */
export abstract class Box {
  abstract readonly view: Container;

  private ownWidth: number | undefined;
  private ownHeight: number | undefined;
  private laidWidth = 0;
  private laidHeight = 0;
  private anchor: Point | undefined;
  private relative: Relative | undefined;
  private isGathering = false;

  /** Lays out once for all that `change` sets, not for each property. */
  atOnce(change: () => void) {
    if (this.isGathering) {
      change();
      return;
    }
    this.isGathering = true;
    try {
      change();
    } finally {
      this.isGathering = false;
      this.sized();
    }
  }

  // Place

  get x() {
    return this.view.x;
  }
  set x(value: number) {
    this.view.x = value;
  }

  get y() {
    return this.view.y;
  }
  set y(value: number) {
    this.view.y = value;
  }

  setPos(x: number, y: number) {
    this.view.position.set(x, y);
    return this;
  }

  get scaleX() {
    return this.view.scale.x;
  }
  set scaleX(value: number) {
    this.view.scale.x = value;
    this.followRoom();
  }

  get scaleY() {
    return this.view.scale.y;
  }
  set scaleY(value: number) {
    this.view.scale.y = value;
    this.followRoom();
  }

  setScale(x: number, y = x) {
    this.view.scale.set(x, y);
    this.followRoom();
    return this;
  }

  /** In degrees. */
  get rotation() {
    return this.view.angle;
  }
  set rotation(value: number) {
    this.view.angle = value;
  }

  get alpha() {
    return this.view.alpha;
  }
  set alpha(value: number) {
    this.view.alpha = value;
  }

  get visible() {
    return this.view.visible;
  }
  set visible(value: boolean) {
    this.view.visible = value;
  }

  // Size

  /** The node's own size, whatever its scale and its children are; unset, that of its content. */
  get width() {
    return this.ownWidth ?? this.measure()?.width ?? 0;
  }
  set width(value: number) {
    this.ownWidth = value;
    this.sized();
  }

  get height() {
    return this.ownHeight ?? this.measure()?.height ?? 0;
  }
  set height(value: number) {
    this.ownHeight = value;
    this.sized();
  }

  setSize(width: number, height: number) {
    this.ownWidth = width;
    this.ownHeight = height;
    this.sized();
    return this;
  }

  /** Lets the size follow the content again. */
  clearSize() {
    this.ownWidth = undefined;
    this.ownHeight = undefined;
    this.sized();
  }

  protected get hasOwnWidth() {
    return this.ownWidth !== undefined;
  }

  protected get hasOwnHeight() {
    return this.ownHeight !== undefined;
  }

  /** The point that `x` and `y` place, and that the node turns and grows about, in its own pixels. */
  get pivotX() {
    return this.view.pivot.x;
  }
  set pivotX(value: number) {
    this.view.pivot.x = value;
    this.followRoom();
  }

  get pivotY() {
    return this.view.pivot.y;
  }
  set pivotY(value: number) {
    this.view.pivot.y = value;
    this.followRoom();
  }

  /** The same point as a share of the size, 0 to 1; it follows the size. */
  get anchorX() {
    return this.anchor?.x ?? 0;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this.anchorY);
  }

  get anchorY() {
    return this.anchor?.y ?? 0;
  }
  set anchorY(value: number) {
    this.setAnchor(this.anchorX, value);
  }

  setAnchor(x: number, y = x) {
    this.anchor = { x, y };
    this.followAnchor();
    this.followRoom();
    return this;
  }

  // Layout against the parent

  get left() {
    return this.relative?.left;
  }
  set left(value: number | undefined) {
    this.relate({ left: value });
  }

  get right() {
    return this.relative?.right;
  }
  set right(value: number | undefined) {
    this.relate({ right: value });
  }

  get top() {
    return this.relative?.top;
  }
  set top(value: number | undefined) {
    this.relate({ top: value });
  }

  get bottom() {
    return this.relative?.bottom;
  }
  set bottom(value: number | undefined) {
    this.relate({ bottom: value });
  }

  get centerX() {
    return this.relative?.centerX;
  }
  set centerX(value: number | undefined) {
    this.relate({ centerX: value });
  }

  get centerY() {
    return this.relative?.centerY;
  }
  set centerY(value: number | undefined) {
    this.relate({ centerY: value });
  }

  // What kinds of node fill in

  /** The size of the content, which counts while none is set. */
  protected measure(): Size | undefined {
    return undefined;
  }

  protected onSized() {}

  /** To be called when the content's size may have changed: the layout follows at once. */
  protected contentChanged() {
    this.sized();
  }

  /** The parent's size. */
  protected abstract get room(): Size | null;

  /** The box has another size now. */
  protected abstract resized(): void;

  private relate(change: Relative) {
    this.relative = { ...this.relative, ...change };
    this.followRoom();
  }

  /** Stands where its distances to the parent's edges want it. */
  protected followRoom() {
    const { room, relative } = this;
    if (room && relative) place(this, room, relative);
  }

  private followAnchor() {
    if (this.anchor) this.view.pivot.set(this.anchor.x * this.width, this.anchor.y * this.height);
  }

  private sized() {
    if (this.isGathering) return;
    const { width, height } = this;
    if (width === this.laidWidth && height === this.laidHeight) return;
    this.laidWidth = width;
    this.laidHeight = height;
    this.followAnchor();
    this.onSized();
    this.followRoom();
    this.resized();
  }
}
