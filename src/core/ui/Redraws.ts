import { frame } from '../../engine/frame';
import { guarded } from '../../engine/guard';

/**
 * When a panel draws what it holds: not before all of it is prepared, never while nobody sees it, and then once however
 * much has changed.
 */
export class Redraws {
  /** How often it has drawn. */
  count = 0;
  private state: 'held' | 'soon' | 'stale' | 'done' = 'held';

  constructor(
    private readonly canBeSeen: () => boolean,
    private readonly draw: () => void,
  ) {}

  /** There is nothing to draw, whatever calls for that meanwhile. */
  hold() {
    this.state = 'held';
  }

  /**
   * All is prepared. The first sight of a large page is more than one frame's work for a slow phone: its first drawing
   * has a frame of its own, the next one.
   */
  start() {
    if (this.count || frame.room > 0) return this.renew();
    this.state = 'soon';
    frame.post(() => this.state === 'soon' && this.renew());
  }

  /** Something has changed. */
  request() {
    if (this.state === 'done' || this.state === 'stale') this.renew();
  }

  /** Draws what has changed while nobody saw it. */
  catchUp() {
    if (this.state !== 'stale' || !this.canBeSeen()) return;
    this.state = 'done';
    this.count++;
    guarded(this.draw);
  }

  private renew() {
    this.state = 'stale';
    this.catchUp();
  }
}
