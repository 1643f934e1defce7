import { guarded } from '../../engine/guard';
import { lateCode } from '../../engine/lateCode';

interface Waiting {
  key: unknown;
  show: () => void;
}

/** Shows reward and result popups one after the other. */
export class PopupQueue {
  static readonly ins = new PopupQueue();

  list: Waiting[] = [];
  /** What the others wait for: a popup, or whoever shows several in a row. */
  private readonly showing = new Set<object>();

  get isOpen() {
    return [...this.showing].some((popup: { isCovered?: boolean }) => !popup.isCovered);
  }

  /** Shows now or when the others are done. Of those waiting with the same key other than 0 only the newest stays. */
  push(show: () => void, key: unknown = 0) {
    lateCode.await(() => {
      if (key) this.list = this.list.filter((waiting) => waiting.key !== key);
      this.list.push({ key, show });
      this.showNext();
    });
  }

  /** A popup shows. It counts once, however often it says so. */
  setOpen(popup: object = this) {
    this.showing.add(popup);
  }

  /** A popup is gone. The next one's turn comes when nothing shows in its place. */
  shift(popup: object = this) {
    this.showing.delete(popup);
    this.showNext();
  }

  /** A full page may have come to lie above a popup: then the others don't wait until the player is back. */
  onCovering() {
    this.showNext();
  }

  /** Forgets what waits and what shows: it belongs to a session that has ended. */
  clear() {
    this.list = [];
    this.showing.clear();
  }

  /** One that has nothing to show, or fails, holds nobody up. */
  private showNext() {
    while (!this.isOpen) {
      const next = this.list.shift();
      if (!next) return;
      guarded(next.show);
    }
  }
}
