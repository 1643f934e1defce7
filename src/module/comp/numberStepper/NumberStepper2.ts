import { Area, widget } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import type { Press } from '../../../engine/input';
import { stage } from '../../../engine/stage';
import { timers } from '../../../engine/timers';
import { Image, Label } from '../../../engine/ui';

/** How long a button is held before it repeats, in ms. */
const ADD_DELAY = 500;
const REDUCE_DELAY = 350;
const ROUNDING = 1e-6;

/** Chooses a count with a knob on a track. Buttons may step it, too. */
export class NumberStepper2 extends widget({
  scene: 'ui/panel/comp/numberStepper/NumberStepper2.scene',
  controls: { bar: Image, dragPoint: Area, txtCnt: Label },
}) {
  /** Runs with the count after each move of the knob and whenever the count is set. */
  change: ((count: number) => void) | undefined;
  /** The same without the count, and once more when the knob is let go. */
  callBack: (() => void) | undefined;

  /** Where the knob stands for the smallest and for the largest count. */
  protected readonly track = { start: 18, end: 295 };
  private knob = 0;
  /** From the pointer to the knob. */
  private grip = 0;
  private count = 0;
  private least = 1;
  private most = 0;
  private repeatMs = 100;

  getCount() {
    return this.count;
  }

  getMaxCount() {
    return this.most;
  }

  /** Sets the largest count, and chooses it. 0 leaves nothing to choose. */
  setMaxCount(most: number) {
    this.most = most;
    this.setCount(most);
  }

  /** Sets the smallest count. The count is set, and drawn, next. */
  setMinCount(least: number) {
    this.least = least;
    this.count = least;
  }

  setCount(count: number) {
    this.count = this.most ? count : 0;
    this.knob = this.placeOf(count);
    this.redraw();
    this.change?.(this.count);
    if (this.most) this.callBack?.();
  }

  /** How often a held button steps, in ms. */
  setChangeSpeed(ms: number) {
    this.repeatMs = ms;
  }

  /** A press on "more": one step now, and on and on if it is held. */
  onAddOne() {
    if (this.isAtEnd(1)) return;
    this.step(1);
    timers.once(ADD_DELAY, this, this.addone);
  }

  onReduceOne() {
    if (this.isAtEnd(-1)) return;
    this.step(-1);
    timers.once(REDUCE_DELAY, this, this.reduceOne);
  }

  addone() {
    if (!this.isAtEnd(1)) timers.loop(this.repeatMs, this, () => this.step(1), { key: 'repeat' });
  }

  reduceOne() {
    if (!this.isAtEnd(-1)) timers.loop(this.repeatMs, this, () => this.step(-1), { key: 'repeat' });
  }

  stopAddReduceOne() {
    timers.clearAll(this);
  }

  protected override init() {
    this.ui.dragPoint.on('down', this.onGrip, this);
  }

  protected override draw() {
    const { bar, dragPoint, txtCnt } = this.ui;
    dragPoint.x = this.knob;
    dragPoint.disabled = !this.most;
    bar.width = this.knob;
    txtCnt.text = this.count;
  }

  protected override onLeave() {
    this.stopAddReduceOne();
    stage.offAll(this);
  }

  private step(by: number) {
    this.setCount(Math.max(this.least, Math.min(this.count + by, this.most)));
  }

  private isAtEnd(direction: number) {
    const isAtEnd = direction > 0 ? this.count >= this.most : this.count <= this.least;
    if (isAtEnd) FloatTip.add(direction > 0 ? '已是最多' : '已是最少');
    return isAtEnd;
  }

  private onGrip(press: Press) {
    press.stop();
    this.grip = this.knob - press.at(this).x;
    stage.on('capture:move', this.onDrag, this).on('capture:up', this.onRelease, this);
  }

  private onDrag(press: Press) {
    this.moveKnob(press.at(this).x + this.grip);
    this.change?.(this.count);
  }

  private onRelease() {
    stage.offAll(this);
    this.moveKnob(this.least === this.most ? this.track.end : this.knob);
  }

  private moveKnob(x: number) {
    const { start, end } = this.track;
    this.knob = Math.max(start, Math.min(x, end));
    this.count = this.countAt(this.knob);
    this.redraw();
    this.callBack?.();
  }

  /** The smallest and the largest count are had only at the very ends of the track. */
  private countAt(x: number) {
    const { least, most, track } = this;
    // A knob that rests where its count has put it keeps that count, however the fractions are rounded.
    if (x <= track.start + ROUNDING) return least;
    if (x >= track.end - ROUNDING || most <= least) return most;
    const count = least + Math.ceil((x - track.start) / this.stepWidth - ROUNDING);
    return Math.min(Math.max(count, least + 1), most - 1);
  }

  private placeOf(count: number) {
    const { least, most, track } = this;
    return most > least ? track.start + this.stepWidth * (count - least) : track.end;
  }

  private get stepWidth() {
    return (this.track.end - this.track.start) / (this.most - this.least);
  }
}
