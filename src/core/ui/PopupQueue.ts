interface Waiting {
  key: number;
  show: () => void;
}

/** Shows reward and result popups one after the other. */
export class PopupQueue {
  static readonly ins = new PopupQueue();

  list: Waiting[] = [];
  /** A queued popup is showing. */
  isOpen = false;

  /** Shows now or when the others are done. Of those waiting with the same key other than 0 only the newest stays. */
  push(show: () => void, key = 0) {
    if (!this.isOpen) {
      this.isOpen = true;
      show();
      return;
    }
    if (key) this.list = this.list.filter((waiting) => waiting.key !== key);
    this.list.push({ key, show });
  }

  /** The popup that was showing is gone: the next one's turn. */
  shift() {
    const next = this.list.shift();
    if (next) next.show();
    else this.isOpen = false;
  }

  setOpen() {
    this.isOpen = true;
  }

  /** Forgets what waits and what shows: it belongs to a session that has ended. */
  clear() {
    this.list = [];
    this.isOpen = false;
  }
}
