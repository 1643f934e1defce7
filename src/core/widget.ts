import { buildInner, type Vars } from '../engine/scene/build';
import type { SceneEntry } from '../engine/scene/format';
import { withoutContents } from '../engine/scene/later';
import { SceneNode } from '../engine/scene/SceneNode';
import { scenes } from '../engine/scene/store';
import { noteContract } from './ui/contract';
import { bindControls, type Controls, type WithControls } from './ui/controls';

interface WidgetOptions<C extends Controls> {
  /** Path of the scene that it is built on. */
  scene: string;
  controls: C;
  /** Parts that most of these widgets never show: what lies in one is built when `controlsIn` first asks for it. */
  later?: readonly string[];
}

/**
 * A part of screens with a scene of its own: a row, a slot, a bar. Whoever gives it something to show stores that and
 * calls `redraw`, which draws now or as soon as the scene stands.
 */
export abstract class Widget extends SceneNode {
  static controls: Controls;
  static later: readonly string[] = [];

  readonly ui!: object;
  isReady = false;
  private wantsDraw = false;
  private isLoading = false;

  override beginWith(scene: SceneEntry) {
    const { later } = this.constructor as typeof Widget;
    return later.length ? withoutContents(scene, later) : scene;
  }

  override onBuilt(vars: Vars) {
    const { controls, scene } = this.constructor as typeof Widget;
    Object.assign(this, { ui: bindControls(controls, vars, scene) });
    this.isReady = true;
    this.init();
    if (this.wantsDraw) this.redraw();
  }

  redraw() {
    this.wantsDraw = !this.stands();
    if (!this.wantsDraw) this.draw();
  }

  /** Once, when the scene stands. */
  protected init() {}
  /** Shows what the widget holds. */
  protected draw() {}

  protected override onEnter() {
    this.stands();
  }

  /** Builds the scene if it can be built now; else it comes later. */
  private stands() {
    if (this.isReady || this.isInPlace) return this.isReady;
    if (buildInner(this)) return true;
    if (!this.isLoading) {
      this.isLoading = true;
      scenes.load((this.constructor as typeof Widget).scene, () => {
        this.isLoading = false;
        if (!this.destroyed && !this.isReady) buildInner(this);
      });
    }
    return false;
  }
}

type WidgetClass = (abstract new () => Widget) & Omit<typeof Widget, 'prototype'>;

/** A widget class made from data, like `panel`. */
export function widget<const C extends Controls>(options: WidgetOptions<C>): WithControls<typeof Widget, C>;
export function widget<const C extends Controls, Base extends WidgetClass>(
  options: Partial<WidgetOptions<C>>,
  Base: Base,
): WithControls<Base, C>;
export function widget(options: Partial<WidgetOptions<Controls>>, Base: WidgetClass = Widget): unknown {
  abstract class MadeWidget extends (Base as typeof Widget) {
    static override scene = options.scene ?? Base.scene;
    static override controls = { ...(Base.controls as Controls | undefined), ...options.controls };
    static override later = options.later ?? Base.later;
  }
  if (MadeWidget.scene) noteContract(MadeWidget.scene, MadeWidget.controls);
  return MadeWidget;
}
