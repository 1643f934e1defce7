import { Container } from 'pixi.js';
import { RectClip } from './clip';
import { Drawing } from './drawing';
import { Emitter, type Listener } from './emitter';
import type { HitArea, Point, Rect } from './geometry';
import { type ColorMatrix, filterOf, grayMatrix, tintOf } from './looks';
import { setMask } from './mask';
import { place, type Relative } from './relative';
import type { Script } from './script';
import { timers } from './timers';
import { fromParent, placeFrom, toParent } from './transform';
import { tweens } from './tweens';

export interface Size {
  width: number;
  height: number;
}

/** The Pixi side of a node. */
export class NodeView extends Container {
  constructor(readonly node: Node) {
    super();
  }
}

type ScriptClass<T extends Script> = abstract new (...args: never[]) => T;

/**
 * One element of the display tree. It owns a Pixi container, which holds all of its transform, and adds what Pixi
 * lacks: a size of its own, layout against the parent, presses, and scripts that wake and sleep with the stage.
 * Its own picture lies in the container beneath the children and is none of them.
 */
export class Node {
  readonly view: NodeView;
  name = '';
  /** Whatever a list or a panel wants to keep with the node. */
  dataSource: unknown;
  /** False switches off the presses of the whole subtree; unset, a node takes them when it or a node in it listens. */
  mouseEnabled: boolean | undefined;
  /** Presses that miss the children fall through to what lies beneath. */
  mouseThrough = false;
  hitArea: HitArea | undefined;
  destroyed = false;

  private parentNode: Node | null = null;
  private readonly childNodes: Node[] = [];
  private staged = false;
  private ownWidth: number | undefined;
  private ownHeight: number | undefined;
  private laidWidth = 0;
  private laidHeight = 0;
  private anchor: Point | undefined;
  private relative: Relative | undefined;
  private picture: Container | null = null;
  private drawing: Drawing | undefined;
  private events: Emitter | undefined;
  private scripts: Script[] | undefined;
  private clipEffect: RectClip | undefined;
  private maskNode: Node | null = null;
  private matrices: readonly ColorMatrix[] | null = null;
  private isGray = false;
  private isDisabled = false;
  private ownTint = 0xffffff;
  private clickHandler: Listener | undefined;

  constructor() {
    this.view = new NodeView(this);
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
    this.replace();
  }

  get scaleY() {
    return this.view.scale.y;
  }
  set scaleY(value: number) {
    this.view.scale.y = value;
    this.replace();
  }

  setScale(x: number, y = x) {
    this.view.scale.set(x, y);
    this.replace();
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
    this.replace();
  }

  get pivotY() {
    return this.view.pivot.y;
  }
  set pivotY(value: number) {
    this.view.pivot.y = value;
    this.replace();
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
    this.replace();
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

  // Looks

  /** Only this part of the node is seen and takes presses; the layout does not change. */
  get clip(): Rect | null {
    return this.clipEffect?.rect ?? null;
  }
  set clip(rect: Rect | null) {
    if (this.clipEffect) this.view.removeEffect(this.clipEffect);
    this.clipEffect = rect ? new RectClip(this.view, rect) : undefined;
    if (this.clipEffect) this.view.addEffect(this.clipEffect);
  }

  /**
   * Shows only what lies under the mask: drawn shapes cut sharply, pictures let through as much as they are opaque.
   * A mask outside the display tree counts in this node's own coordinates.
   */
  get mask(): Node | null {
    return this.maskNode;
  }
  set mask(mask: Node | null) {
    if (mask === this.maskNode) return;
    const former = this.maskNode;
    this.maskNode = mask;
    if (mask && !mask.parent) this.view.addChild(mask.view);
    setMask(this.view, mask && { shape: mask.view, isPicture: !mask.drawing });
    if (former?.view.parent === this.view) this.view.removeChild(former.view);
  }

  get filters(): readonly ColorMatrix[] | null {
    return this.matrices;
  }
  set filters(matrices: readonly ColorMatrix[] | null) {
    this.matrices = matrices?.length ? matrices : null;
    this.applyLooks();
  }

  /** The grey look alone: the node still takes presses. */
  get gray() {
    return this.isGray;
  }
  set gray(value: boolean) {
    this.isGray = value;
    this.applyLooks();
  }

  /** Grey and dead. */
  get disabled() {
    return this.isDisabled;
  }
  set disabled(value: boolean) {
    this.isDisabled = value;
    this.applyLooks();
  }

  /** A colour that multiplies those of the node and all in it. */
  get tint() {
    return this.ownTint;
  }
  set tint(value: number) {
    this.ownTint = value;
    this.applyLooks();
  }

  /** Adds the node's light to what lies beneath instead of covering it. */
  get additive() {
    return this.view.blendMode === 'add';
  }
  set additive(value: boolean) {
    this.view.blendMode = value ? 'add' : 'inherit';
  }

  /** A surface for plain shapes beneath the picture and the children. */
  get graphics(): Drawing {
    if (!this.drawing) {
      this.drawing = new Drawing();
      this.view.addChildAt(this.drawing.view, 0);
    }
    return this.drawing;
  }

  // Tree

  get parent(): Node | null {
    return this.parentNode;
  }

  get children(): readonly Node[] {
    return this.childNodes;
  }

  /** Whether the node belongs to the stage's tree; it may be invisible there. */
  get onStage() {
    return this.staged;
  }

  /** Puts a child on top of the others, also one that was here before. */
  addChild<T extends Node>(child: T): T {
    return this.addChildAt(child, this.childNodes.length);
  }

  addChildAt<T extends Node>(child: T, index: number): T {
    if (child.parentNode === this) {
      this.setChildIndex(child, Math.min(index, this.childNodes.length - 1));
      return child;
    }
    const moved = child.staged && this.staged;
    child.detach(moved);
    const at = Math.max(0, Math.min(index, this.childNodes.length));
    child.parentNode = this;
    this.childNodes.splice(at, 0, child);
    this.view.addChildAt(child.view, at + this.ownViews);
    child.replace();
    if (this.staged && !moved) child.enter();
    return child;
  }

  setChildIndex(child: Node, index: number) {
    const from = this.childNodes.indexOf(child);
    if (from < 0 || from === index) return;
    this.childNodes.splice(from, 1);
    this.childNodes.splice(index, 0, child);
    this.view.setChildIndex(child.view, index + this.ownViews);
  }

  /** Brings the children into the given order; only those out of place are moved. */
  arrange(order: readonly Node[]) {
    order.forEach((child, index) => {
      if (this.childNodes[index] !== child) this.setChildIndex(child, index);
    });
  }

  /** Moves to another parent and looks as before: at the same place of the screen, as large, as much turned. */
  reparent(parent: Node) {
    const { pivotX, pivotY } = this;
    const seen = (x: number, y: number) => parent.fromStage(this.toStage({ x: pivotX + x, y: pivotY + y }));
    const place = placeFrom(seen(0, 0), seen(1, 0), seen(0, 1));
    parent.addChild(this);
    Object.assign(this, place);
    return this;
  }

  removeSelf() {
    this.detach(false);
    return this;
  }

  removeChildren() {
    for (const child of this.childNodes.slice()) child.removeSelf();
  }

  childAt(index: number): Node | undefined {
    return this.childNodes[index];
  }

  childIndex(child: Node) {
    return this.childNodes.indexOf(child);
  }

  childByName(name: string): Node | null {
    return this.childNodes.find((child) => child.name === name) ?? null;
  }

  /** The node at a path of names, "a/b/c"; a step through a list looks among its cells. "/" is the node itself. */
  find(path: string): Node | null {
    let found: Node | null = this;
    for (const name of path.split('/')) {
      if (name && found) found = found.cellHolder.childByName(name) ?? found.childByName(name);
    }
    return found;
  }

  /** Where a path looks for this node's children; lists keep their cells in their first child. */
  get cellHolder(): Node {
    return this;
  }

  /** Lists take the first element within their scene entry as the pattern of their cells. */
  takeTemplate(_make: () => Node) {
    return false;
  }

  contains(node: Node | null): boolean {
    for (let step = node; step; step = step.parentNode) if (step === this) return true;
    return false;
  }

  /** A point of this node's coordinates on the stage. */
  toStage(point: Point): Point {
    let result = point;
    for (let step: Node | null = this; step?.parentNode; step = step.parentNode) result = toParent(step.view, result);
    return result;
  }

  /** A point of the stage in this node's coordinates. */
  fromStage(point: Point): Point {
    return this.parentNode ? fromParent(this.view, this.parentNode.fromStage(point)) : point;
  }

  /** Stops the timers and tweens of the node and all in it, and gives everything back. */
  destroy() {
    if (this.destroyed) return;
    this.removeSelf();
    this.destroyed = true;
    for (const child of this.childNodes.slice()) child.destroy();
    this.onDestroy();
    timers.clearAll(this);
    tweens.stop(this);
    for (const script of this.scripts ?? []) timers.clearAll(script);
    this.events?.offAll();
    const { mask } = this;
    this.mask = null;
    if (mask && !mask.parent) mask.destroy();
    this.filters = null;
    this.setPicture(null);
    this.drawing?.view.destroy();
    this.view.destroy();
  }

  // Events

  on(type: string, listener: Listener, owner?: unknown) {
    this.events ??= new Emitter();
    this.events.on(type, listener, owner);
    return this;
  }

  once(type: string, listener: Listener, owner?: unknown) {
    this.events ??= new Emitter();
    this.events.once(type, listener, owner);
    return this;
  }

  off(type: string, listener?: Listener, owner?: unknown) {
    this.events?.off(type, listener, owner);
    return this;
  }

  offAll(owner?: unknown) {
    this.events?.offAll(owner);
    return this;
  }

  has(type: string) {
    return this.events?.has(type) ?? false;
  }

  emit(type: string, ...args: unknown[]) {
    return this.events?.emit(type, ...args) ?? false;
  }

  /** The one handler that the node's maker gives it; setting another replaces it. */
  get onClick(): Listener | undefined {
    return this.clickHandler;
  }
  set onClick(handler: Listener | undefined) {
    if (this.clickHandler) this.off('click', this.clickHandler, this);
    this.clickHandler = handler;
    if (handler) this.on('click', handler, this);
  }

  // Scripts

  addScript<T extends Script>(script: T): T {
    script.owner = this;
    this.scripts ??= [];
    this.scripts.push(script);
    if (script.onMouseDown) this.on('down', script.onMouseDown, script);
    if (script.onMouseOut) this.on('out', script.onMouseOut, script);
    script.onAwake?.();
    if (this.staged) script.onEnable?.();
    return script;
  }

  getComponent<T extends Script>(type: ScriptClass<T>): T | undefined {
    return this.scripts?.find((script): script is T => script instanceof type);
  }

  // What kinds of node fill in

  /** The size of the content, which counts while none is set. */
  protected measure(): Size | undefined {
    return undefined;
  }

  protected onSized() {}
  protected onEnter() {}
  protected onLeave() {}
  protected onDestroy() {}

  /** To be called when the content's size may have changed: the layout follows at once. */
  protected contentChanged() {
    this.sized();
  }

  /** The Pixi object that shows the node itself. The one before is destroyed. */
  protected setPicture(picture: Container | null) {
    if (picture === this.picture) return;
    this.picture?.destroy();
    this.picture = picture;
    if (picture) this.view.addChildAt(picture, this.drawing ? 1 : 0);
  }

  /** Makes this node the root of everything that is shown. */
  protected becomeStage() {
    this.staged = true;
  }

  private get ownViews() {
    return (this.picture ? 1 : 0) + (this.drawing ? 1 : 0);
  }

  private detach(staysOnStage: boolean) {
    const parent = this.parentNode;
    if (!parent) return;
    parent.childNodes.splice(parent.childNodes.indexOf(this), 1);
    parent.view.removeChild(this.view);
    this.parentNode = null;
    if (this.staged && !staysOnStage) this.leave();
  }

  private enter() {
    if (this.staged) return;
    this.staged = true;
    for (const child of this.childNodes.slice()) if (child.parentNode === this) child.enter();
    this.onEnter();
    for (const script of this.scripts?.slice() ?? []) if (this.staged) script.onEnable?.();
    this.emit('enter');
  }

  private leave() {
    if (!this.staged) return;
    this.staged = false;
    for (const child of this.childNodes.slice()) child.leave();
    this.onLeave();
    for (const script of this.scripts?.slice() ?? []) script.onDisable?.();
    this.emit('leave');
  }

  private relate(change: Relative) {
    this.relative = { ...this.relative, ...change };
    this.replace();
  }

  private replace() {
    if (this.relative) place(this, this.relative);
  }

  private followAnchor() {
    if (this.anchor) this.view.pivot.set(this.anchor.x * this.width, this.anchor.y * this.height);
  }

  private sized() {
    const { width, height } = this;
    if (width === this.laidWidth && height === this.laidHeight) return;
    this.laidWidth = width;
    this.laidHeight = height;
    this.followAnchor();
    this.onSized();
    this.replace();
    for (const child of this.childNodes) child.replace();
    this.emit('resize');
  }

  private applyLooks() {
    const matrices = [...(this.matrices ?? [])];
    if (this.isGray || this.isDisabled) matrices.push(grayMatrix);
    const dark = matrices.length === 1 ? tintOf(matrices[0]) : undefined;
    this.view.tint = dark ?? this.ownTint;
    const filters = dark === undefined ? matrices.map(filterOf) : [];
    if (filters.length || this.view.filters?.length) this.view.filters = filters;
  }
}
