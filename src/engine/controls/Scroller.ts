import { Drag, type DragTarget } from '../drag';
import { frame } from '../frame';
import type { Press } from '../input';
import type { Node } from '../node';
import { stage } from '../stage';
import { timers } from '../timers';
import { tween, tweens } from '../tweens';
import { Pace } from './Pace';

/** What scrolls, and how it wants to. */
export interface Scrollable {
  readonly horizontal: boolean;
  /** The furthest that it scrolls; 0 if everything is in view. */
  readonly scrollMax: number;
  /** How far the content can be pulled beyond its ends; 0 keeps it within. */
  readonly elasticDistance: number;
  /** How long the way back from there takes, in ms. */
  readonly elasticBackTime: number;
  onScroll(): void;
}

/** Beyond an end the content follows the finger at this share of its speed. */
const PULL = 0.5;
/** How fast a thrown content slows down: the ms in which it loses some two thirds of its speed. */
const SLOWING_MS = 400;
const SLOWING_BEYOND_MS = 50;
/** In pixels a ms. */
const SLOWEST = 0.03;
const FASTEST = 6;
/** A tap on content that runs faster than this only stops it. */
const TOO_FAST_TO_HIT = 0.3;

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));

/** Moves the content of a list or panel: under the finger, thrown on by it, back from beyond the ends, or by code. */
export class Scroller implements DragTarget {
  readonly drag: Drag;
  private readonly pace = new Pace();
  private shift = 0;
  /** The finger's place on the area when it came down, and what the content's place was then. */
  private grip = 0;
  private start = 0;
  private speed = 0;
  private stamp = 0;
  /** The end as it was when the content came to its present place. */
  private formerMax = 0;
  private arrival: (() => void) | undefined;
  /** When the content has last come back with its end. */
  fittedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly area: Scrollable & Node) {
    this.drag = new Drag(area, this);
  }

  /** How far the content is scrolled. Setting it never takes the content further beyond an end than it is. */
  get value() {
    return this.shift;
  }
  set value(value: number) {
    this.place(clamp(value, Math.min(0, this.shift), Math.max(this.area.scrollMax, this.shift)));
  }

  /** Goes to a place at once, as near as the ends allow. */
  jump(value: number) {
    this.stop();
    this.place(this.within(value));
  }

  /** `done` runs when the way has ended, also where the player's finger or another move ends it early. */
  glideTo(value: number, ms: number, done?: () => void) {
    this.stop();
    this.arrival = done;
    tween(this, { value: this.within(value) }, ms, { ease: 'quadOut', done: () => this.arrive() });
  }

  /** Keeps the content within its end after that has moved. */
  fit(max: number) {
    if (this.shift <= max || max === this.formerMax || this.drag.running) return;
    this.fittedAt = frame.now;
    this.jump(max);
  }

  /** The area has left the stage and comes to a halt. */
  leave() {
    if (this.speed) this.stop();
  }

  stop() {
    this.speed = 0;
    timers.clear(this, this.run);
    tweens.stop(this);
    this.arrive();
  }

  /** Nobody is told of an arrival any more. */
  destroy() {
    this.arrival = undefined;
    this.stop();
  }

  /** Along its own axes: on a page that is held sideways the area is turned. */
  takes(x: number, y: number) {
    const [from, to] = [
      { x: 0, y: 0 },
      { x, y },
    ].map((point) => this.area.fromStage(point));
    const [across, down] = [Math.abs(to.x - from.x), Math.abs(to.y - from.y)];
    return this.area.horizontal ? across >= down : down >= across;
  }

  hold(press: Press) {
    this.grip = this.placeOf(press);
    this.pace.start();
    if (Math.abs(this.speed) > TOO_FAST_TO_HIT) stage.input.cancelClick();
    if (this.speed) this.stop();
  }

  begin() {
    this.stop();
    const end = this.within(this.shift);
    this.start = end + (this.shift - end) / PULL;
  }

  move(press: Press) {
    const distance = this.placeOf(press) - this.grip;
    this.pace.add(distance);
    const wanted = this.start - distance;
    const end = this.within(wanted);
    const { elasticDistance } = this.area;
    this.place(end + clamp((wanted - end) * PULL, -elasticDistance, elasticDistance));
  }

  release(press: Press | undefined, wasDragged: boolean) {
    this.speed = press && wasDragged ? clamp(-this.pace.speed, -FASTEST, FASTEST) : 0;
    if (Math.abs(this.speed) < SLOWEST) {
      this.rest();
      return;
    }
    this.stamp = frame.now;
    timers.loop(0, this, this.run);
  }

  private placeOf(press: Press) {
    return press.at(this.area)[this.area.horizontal ? 'x' : 'y'];
  }

  /** One displayed frame of a thrown content's way. */
  private run() {
    const elapsed = frame.now - this.stamp;
    this.stamp = frame.now;
    const { elasticDistance } = this.area;
    const slowing = this.isBeyond ? SLOWING_BEYOND_MS : SLOWING_MS;
    const left = Math.exp(-elapsed / slowing);
    const next = this.shift + this.speed * slowing * (1 - left);
    this.speed *= left;
    this.place(clamp(next, -elasticDistance, this.area.scrollMax + elasticDistance));
    if (this.shift !== next || Math.abs(this.speed) < SLOWEST) this.rest();
  }

  /** Comes to a stop on a whole pixel, where texts are sharp, and within the ends. */
  private rest() {
    this.speed = 0;
    timers.clear(this, this.run);
    if (!this.isBeyond) {
      if (!tweens.has(this)) this.place(this.within(Math.round(this.shift)));
      return;
    }
    tween(this, { value: this.within(this.shift) }, this.area.elasticBackTime, { ease: 'quadOut' });
  }

  private place(value: number) {
    if (value === this.shift) return;
    this.shift = value;
    this.formerMax = this.area.scrollMax;
    this.area.onScroll();
  }

  private arrive() {
    const { arrival } = this;
    this.arrival = undefined;
    arrival?.();
  }

  private within(value: number) {
    return clamp(value || 0, 0, this.area.scrollMax);
  }

  private get isBeyond() {
    return this.shift !== this.within(this.shift);
  }
}
