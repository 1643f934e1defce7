import type { Node } from '../../../engine/ui';
import { BaseComp } from '../base/BaseComp';

/** Gives each of the heads that lie side by side in its owner what stands at its place in a list. */
export abstract class HeadRow<Entry> extends BaseComp {
  /** From one head to the next. */
  protected readonly step: number = 130;
  private entries: readonly Entry[] = [];

  /** Heads that the list doesn't reach are empty. */
  get data() {
    return this.entries;
  }
  set data(entries: readonly Entry[] | null) {
    this.entries = entries ?? [];
    const places = this.owner.children;
    places.forEach((place, index) => {
      this.show(place, this.entries[index] ?? null);
    });
    this.owner.width = Math.min(this.entries.length, places.length) * this.step;
  }

  /** As wide as the heads that are filled. */
  get displayWidth() {
    return this.owner.width * this.owner.scaleX;
  }

  protected abstract show(place: Node, entry: Entry | null): void;
}
