import { timers } from '../../../engine/timers';
import { List } from './List';

const STEP_MS = 2000;
const SCROLL_MS = 1000;

/** A list that scrolls up row by row and begins again where it ends: the latest prizes of all players, for one. */
export class CycleList extends List {
  /** The row that comes to the top next. */
  private next = 0;
  private viewCnt = 3;

  override onDisable() {
    this.stop();
    super.onDisable();
  }

  start(rows: readonly unknown[]) {
    this.next = 0;
    this.owner.array = rows;
    this.owner.scrollTo(0);
    timers.loop(STEP_MS, this, this.step);
  }

  stop() {
    timers.clear(this, this.step);
  }

  /** How many rows are seen at once. */
  setViewCnt(count: number) {
    this.viewCnt = count;
  }

  private step() {
    const { owner, viewCnt } = this;
    const { length } = owner.array;
    if (length <= viewCnt) return;
    if (this.next > length - viewCnt) this.moveSeenToEnd();
    owner.tweenTo(this.next, SCROLL_MS);
    this.next++;
  }

  /** Nobody sees it: the rows in view stay the same. */
  private moveSeenToEnd() {
    const { owner } = this;
    const seen = this.next - 1;
    owner.array = [...owner.array.slice(seen), ...owner.array.slice(0, seen)];
    owner.scrollTo(0);
    this.next = 1;
  }
}
