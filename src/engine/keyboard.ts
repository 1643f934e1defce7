/** In ms, how long it takes to go once nobody writes any more. */
const LEAVING_MS = 1000;
/** In ms: who presses so soon after the game has come down again has aimed at what lay there before. */
const AIMING_MS = 300;
/** In pixels, how far above it a text is written. */
const MARGIN = 20;

/**
 * The keyboard of a phone, which takes the lower part of the page. The game keeps its size beneath it, and is pushed up as
 * far as the field needs in which the player writes. While his finger is on the game the keyboard stays and nothing moves:
 * he presses what he has aimed at.
 */
export class Keyboard {
  /** How much of the game lies beneath it, in pixels. */
  height = 0;
  /** How far the game is pushed up for it, in pixels. */
  lift = 0;
  /** A finger is on the game. */
  isHeld = false;
  private field: object | undefined;
  private cameDownAt = Number.NEGATIVE_INFINITY;
  private leaving: ReturnType<typeof setTimeout> | undefined;
  private postponed: (() => void) | undefined;

  /** `onLeave` runs when it begins to go, and when it has gone for sure. */
  constructor(private readonly onLeave: () => void) {}

  /** The player writes. */
  get isUsed() {
    return this.field !== undefined;
  }

  get hasJustGone() {
    return performance.now() - this.cameDownAt < AIMING_MS;
  }

  /** Whether it is for the keyboard that the page is so many pixels lower than the game. */
  takes(pixels: number) {
    const isThere = pixels > 0 && (this.isUsed || this.leaving !== undefined);
    this.height = isThere ? pixels : 0;
    if (this.lift > this.height && !this.isUsed) this.cameDownAt = performance.now();
    this.lift = Math.min(this.lift, this.height);
    return isThere;
  }

  /** Pushes the game up until the player sees what he writes, below which the game goes on for so many pixels. */
  liftAbove(below: number) {
    if (!this.isHeld) this.lift = Math.min(Math.max(0, this.height + MARGIN - below), this.height);
  }

  /** The player writes in this field now, whatever he has written in before. */
  use(field: object) {
    this.field = field;
    clearTimeout(this.leaving);
    this.leaving = undefined;
  }

  leave(field: object) {
    if (field !== this.field) return;
    this.field = undefined;
    this.leaving = setTimeout(() => {
      this.leaving = undefined;
      this.onLeave();
    }, LEAVING_MS);
    this.onLeave();
  }

  /** Runs what lets it go. */
  dismiss(close: () => void) {
    if (this.isHeld) this.postponed = close;
    else close();
  }

  release() {
    this.isHeld = false;
    this.postponed?.();
    this.postponed = undefined;
  }
}
