import type { Rect } from '../geometry';
import { Node } from '../node';
import { type Scrollable, Scroller } from './Scroller';

export type Direction = 'vertical' | 'horizontal';

let isHeld = false;

/** Runs `work`. Unless it `may` scroll, all areas stay where the player has left them, as far as their ends allow. */
export function scrolling<Result>(may: boolean, work: () => Result) {
  const former = isHeld;
  isHeld = !may;
  try {
    return work();
  } finally {
    isHeld = former;
  }
}

/** A window onto content that is longer than it. The finger scrolls it; there is no bar. Emits 'scroll'. */
export abstract class ScrollArea extends Node implements Scrollable {
  /** Everything in it scrolls. */
  readonly content = this.addChild(new Node());
  elasticDistance = 200;
  elasticBackTime = 100;

  protected readonly scroller = new Scroller(this);
  private way: Direction = 'vertical';
  private fingerScrolls = true;
  private ownClip: Rect | null = null;
  private handMax: { max: number; contentLength: number; viewLength: number } | undefined;

  override get cellHolder(): Node {
    return this.content;
  }

  get direction() {
    return this.way;
  }
  set direction(direction: Direction) {
    if (direction === this.way) return;
    this.way = direction;
    this.content.setPos(0, 0);
    this.scroller.jump(0);
    this.directionChanged();
  }

  get horizontal() {
    return this.way === 'horizontal';
  }

  /** False leaves the scrolling to code. */
  get dragEnabled() {
    return this.fingerScrolls;
  }
  set dragEnabled(enabled: boolean) {
    this.fingerScrolls = enabled;
    this.refit();
  }

  /** How far the content is scrolled, in pixels from its start. Also the target of a tween. */
  get scrollValue() {
    return this.scroller.value;
  }
  set scrollValue(value: number) {
    if (!isHeld) this.scroller.jump(value);
  }

  /** Scrolls there in `ms`. `done` always runs, also where the player's finger takes over. */
  protected glideTo(value: number, ms: number, done?: () => void) {
    if (isHeld) done?.();
    else this.scroller.glideTo(value, ms, done);
  }

  /** The furthest that the content scrolls. One set by hand holds until the content or the window changes its length. */
  get scrollMax(): number {
    const { handMax, contentLength, viewLength } = this;
    if (handMax?.contentLength === contentLength && handMax.viewLength === viewLength) return handMax.max;
    return Math.max(0, contentLength - viewLength);
  }
  set scrollMax(max: number) {
    const { contentLength, viewLength } = this;
    this.handMax = { max: Math.max(0, max), contentLength, viewLength };
    this.refit();
  }

  /** When what it shows has last moved because its end has come nearer, not by a finger or by code. */
  get fittedAt() {
    return this.scroller.fittedAt;
  }

  onScroll() {
    this.content[this.horizontal ? 'x' : 'y'] = -this.scroller.value;
    this.cut(this.window);
    this.onMoved();
    this.emit('scroll', this.scroller.value);
  }

  /** The length of all that can be scrolled to. */
  protected abstract get contentLength(): number;

  /** The part of the area that is seen. */
  protected abstract get window(): Rect | null;

  protected get viewLength() {
    return this.horizontal ? this.width : this.height;
  }

  /** The content has moved. */
  protected onMoved() {}

  protected directionChanged() {
    this.refit();
  }

  /** To be called when the content or the window may have changed its length. */
  protected refit() {
    const { scrollMax } = this;
    this.scroller.fit(scrollMax);
    this.scroller.drag.listen(this.fingerScrolls && scrollMax > 0);
    // What scrolls is collected apart: moving it, or one new cell, leaves the rest of the screen as it was drawn.
    if (scrollMax > 0) this.content.view.isRenderGroup = true;
    this.cut(this.window);
  }

  protected override onSized() {
    this.refit();
  }

  protected override onLeave() {
    this.scroller.leave();
  }

  protected override onDestroy() {
    this.scroller.destroy();
  }

  /** Leaves a clip alone that somebody else has set. */
  private cut(window: Rect | null) {
    if (this.clip !== this.ownClip) return;
    // Changed in place, the clip costs nothing; a new one makes the renderer collect the scene anew.
    if (this.ownClip && window) Object.assign(this.ownClip, window);
    else if (this.ownClip !== window) this.clip = this.ownClip = window;
  }
}
