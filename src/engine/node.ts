import { Container } from 'pixi.js';
import { Box, type Size } from './box';
import { RectClip } from './clip';
import { Drawing } from './drawing';
import { Emitter, type Listener } from './emitter';
import type { HitArea, Point, Rect } from './geometry';
import { guarded } from './guard';
import { type ColorMatrix, filterOf, grayMatrix, tintOf } from './looks';
import { setMask } from './pixi';
import { disable, enable, type Script } from './script';
import { timers } from './timers';
import { fromParent, placeFrom, toParent } from './transform';
import { tweens } from './tweens';

/** The Pixi side of a node. */
export class NodeView extends Container {
  constructor(readonly node: Node) {
    super();
  }
}

export type { Size };

type ScriptClass<T extends Script> = abstract new (...args: never[]) => T;

/**
 * One element of the display tree. It owns a Pixi container, which holds all of its transform, and adds what Pixi
 * lacks: a size of its own, layout against the parent, presses, and scripts that wake and sleep with the stage.
 * Its own picture lies in the container beneath the children and is none of them.
 */
export class Node extends Box {
  override readonly view: NodeView;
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
  /** Counts each coming and going: a hook may take the node away, or elsewhere, while it enters. */
  private moves = 0;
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
  private ownClick: Listener | undefined;

  constructor() {
    super();
    this.view = new NodeView(this);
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
    if (former && !former.parent) this.view.removeChild(former.view);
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

  /** On the stage, and neither hidden itself nor by what holds it: a full page hides those beneath it. */
  get inSight() {
    if (!this.onStage) return false;
    for (let node: Node | null = this; node; node = node.parent) {
      if (!node.view.visible || node.view.culled) return false;
    }
    return true;
  }

  /** It lies beyond the edges of what is seen, says who moves it about: until it is back it is neither drawn nor posed. */
  get isBeyond() {
    return this.view.culled;
  }
  set isBeyond(value: boolean) {
    this.view.culled = value;
  }

  /** Puts a child on top of the others, also one that was here before. */
  addChild<T extends Node>(child: T): T {
    return this.addChildAt(child, this.childNodes.length);
  }

  addChildAt<T extends Node>(child: T, index: number): T {
    // The renderer would stumble over it in every frame.
    if (child.destroyed) throw new Error(`The node "${child.name}" was destroyed and can't be shown again.`);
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
    child.followRoom();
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
    guarded(() => this.onDestroy());
    for (const owner of [this, ...(this.scripts ?? [])]) {
      timers.clearAll(owner);
      tweens.stop(owner);
    }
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
    return this.ownClick;
  }
  set onClick(handler: Listener | undefined) {
    if (this.ownClick) this.off('click', this.ownClick, this);
    this.ownClick = handler;
    if (handler) this.on('click', handler, this);
  }

  // Scripts

  addScript<T extends Script>(script: T): T {
    script.owner = this;
    this.scripts ??= [];
    this.scripts.push(script);
    if (script.onMouseDown) this.on('down', script.onMouseDown, script);
    if (script.onMouseOut) this.on('out', script.onMouseOut, script);
    guarded(() => script.onAwake?.());
    if (this.staged) enable(script);
    return script;
  }

  getComponent<T extends Script>(type: ScriptClass<T>): T | undefined {
    return this.scripts?.find((script): script is T => script instanceof type);
  }

  // What kinds of node fill in

  protected override get room() {
    return this.parentNode;
  }

  protected override resized() {
    for (const child of this.childNodes) child.followRoom();
    this.emit('resize');
  }

  protected onEnter() {}
  protected onLeave() {}
  protected onDestroy() {}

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
    const move = ++this.moves;
    const goesOn = () => move === this.moves;
    for (const child of this.childNodes.slice()) if (goesOn() && child.parentNode === this) child.enter();
    if (goesOn()) guarded(() => this.onEnter());
    for (const script of this.scripts?.slice() ?? []) if (goesOn()) enable(script);
    if (goesOn()) this.emit('enter');
  }

  private leave() {
    if (!this.staged) return;
    this.staged = false;
    this.moves++;
    for (const child of this.childNodes.slice()) if (child.parentNode === this) child.leave();
    guarded(() => this.onLeave());
    for (const script of this.scripts?.slice() ?? []) disable(script);
    this.emit('leave');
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
