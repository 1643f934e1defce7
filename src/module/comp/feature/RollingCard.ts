import { widget } from '../../../core/screen';
import { Rect } from '../../../engine/geometry';
import type { Size } from '../../../engine/ui';

/** Effects may stick out of a card that is open. */
const ROOM = 100;

/** A card that rolls up and down. */
export abstract class RollingCard extends widget({ scene: '', controls: {} }) {
  protected abstract readonly size: Size;
  private unrolled = 1;

  /** How much of it shows, from its upper edge on, 0 to 1. */
  get ani() {
    return this.unrolled;
  }
  set ani(share: number) {
    const { width, height } = this.size;
    this.unrolled = share;
    this.alpha = share;
    if (share >= 1) this.clip = null;
    else {
      this.clip ??= new Rect(-ROOM, 0, width + 2 * ROOM, height);
      this.clip.height = height * share;
    }
  }
}
