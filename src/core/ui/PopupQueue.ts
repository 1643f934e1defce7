import { guarded } from '../../engine/guard';
import { lateCode } from '../../engine/lateCode';
import { presses } from '../../engine/presses';

interface Waiting {
  key: unknown;
  show: () => void;
}

/** What a turn shows. */
interface Popup {
  readonly isCovered?: boolean;
  comeForward?(): void;
}

interface Turn {
  readonly popup: Popup;
  /** The last press before it was seen. */
  press: number;
}

/** The player has seen it, and gone on to a page that covers it. */
const isLeft = ({ popup, press }: Turn) => popup.isCovered === true && presses.moved > press;

/** Shows reward and result popups one after the other. */
export class PopupQueue {
  static readonly ins = new PopupQueue();

  list: Waiting[] = [];
  /** What the others wait for: by the popup, or by whoever shows several in a row. */
  private readonly showing = new Map<object, Turn>();

  get isOpen() {
    return [...this.showing.values()].some((turn) => !isLeft(turn));
  }

  /** Shows now or when the others are done. Of those waiting with the same key other than 0 only the newest stays. */
  push(show: () => void, key: unknown = 0) {
    lateCode.await(() => {
      if (key) this.list = this.list.filter((waiting) => waiting.key !== key);
      this.list.push({ key, show });
      this.showNext();
    });
  }

  /** A popup shows. It counts once, however often it says so; several that follow each other share one `turn`. */
  setOpen(turn: object = this, popup: Popup = turn) {
    this.showing.set(turn, { popup, press: presses.count });
  }

  /** A popup is gone. The next one's turn comes when nothing shows in its place. */
  shift(turn: object = this) {
    this.showing.delete(turn);
    this.showNext();
  }

  /**
   * A full page may have come to lie above a popup. One that the player has asked for before comes late, and the popup
   * rises above it; but a fight isn't disturbed, and it waits for its end. If he has gone on from the popup it stays where
   * it is, and the others don't wait until he is back.
   */
  onCovering(isInFight: (popup: Popup) => boolean) {
    for (const turn of this.showing.values()) {
      const { popup } = turn;
      if (!popup.isCovered) turn.press = Math.min(turn.press, presses.count);
      else if (isInFight(popup)) turn.press = Number.POSITIVE_INFINITY;
      else if (!isLeft(turn)) popup.comeForward?.();
    }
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
