import { addEff } from '../../../core/actor/effects';
import { timers } from '../../../engine/timers';
import { tween, tweenChain, tweens } from '../../../engine/tweens';
import { Image, Node } from '../../../engine/ui';

const MOST = 5;
const GROW_MS = 150;

/** What hero stars and plain stars have in common: up to five of them, side by side or one below the other. */
export abstract class StarRow extends Node {
  // How the stars lie. Set these before `data`.

  starWidth = 36;
  /** Added between the stars; below 0 they overlap. */
  spaceX = 0;

  private images: readonly Image[] | undefined;
  private level = 0;

  constructor() {
    super();
    this.setSize(180, 36);
  }

  /** The star level, which is more than the number of stars. */
  get data() {
    return this.level;
  }
  set data(level: number) {
    this.level = level;
    timers.clearAll(this);
    for (const star of this.stars) {
      tweens.stop(star);
      star.setScale(1).alpha = 1;
      star.visible = false;
    }
    this.draw();
  }

  /** Shows the stars of the present level. They were all hidden. */
  protected abstract draw(): void;

  /** The stars lie one below the other. */
  protected abstract get isColumn(): boolean;

  protected get stars() {
    this.images ??= this.findStars();
    return this.images;
  }

  /** How much room so many stars take along the row. */
  protected lengthOf(count: number) {
    return count ? count * this.starWidth + (count - 1) * this.spaceX : 0;
  }

  /** Shows `count` stars, the middle of the first at `first`. */
  protected lineUp(count: number, first: number, across: number) {
    return this.stars.slice(0, count).map((star, index) => {
      const along = first + index * (this.starWidth + this.spaceX);
      star.visible = true;
      return this.isColumn ? star.setPos(across, along) : star.setPos(along, across);
    });
  }

  /** Lets stars come in one after the other. */
  protected growIn(stars: readonly Image[]) {
    stars.forEach((star, index) => {
      star.setScale(1.5).alpha = 0;
      tweenChain(star, [
        { to: { alpha: 1, scaleX: 0.5, scaleY: 0.5 }, ms: GROW_MS, ease: 'cubicIn', delay: index * GROW_MS },
        { to: { scaleX: 1, scaleY: 1 }, ms: 100, ease: 'cubicOut' },
      ]);
    });
  }

  /** After `ms` the newest star bursts in. */
  protected burstIn(star: Image, ms: number, change?: () => void) {
    star.alpha = 0;
    timers.once(ms, this, () => {
      addEff(this, '$yishouFire', star.x, star.y);
      change?.();
      star.setScale(1.5).alpha = 1;
      tween(star, { scaleX: 1, scaleY: 1 }, 200, { ease: 'backOut', replace: true });
    });
  }

  /** Scenes may have the stars in them. Where each stands is for the row to say. */
  private findStars() {
    const found = this.children.filter((child) => child instanceof Image).slice(0, MOST);
    while (found.length < MOST) found.push(this.addChild(new Image()));
    found.forEach((star, index) => {
      star.name ||= `star${index + 1}`;
      star.setAnchor(0.5);
    });
    return found;
  }
}
