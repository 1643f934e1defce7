import { stepsIn } from '../../../core/games/GameSteps';
import { type Cell, type Merge, type Rise, SixRuyiGrid } from './SixRuyiGrid';

/** How long a ball flies, merges or rises, in ms. */
export const MOVE_MS = 200;

/** What is seen of a shot, as it happens. */
export interface ShotWatcher {
  land(cell: Cell, level: number): void;
  merge(merge: Merge): void;
  rise(moves: readonly Rise[]): void;
  /** Nothing merges any more. */
  done(): void;
}

/** A ball that is shot up a column, and all that merges after it. */
export class SixRuyiShot {
  /** How many merges it has led to, and what they were worth. */
  hits = 0;
  score = 0;
  isDone = false;

  private wait: number;
  private next = () => this.land();

  constructor(
    private readonly grid: SixRuyiGrid,
    private readonly cell: Cell,
    private readonly level: number,
    private readonly watcher: ShotWatcher,
  ) {
    this.wait = this.flies ? stepsIn(MOVE_MS) : 0;
  }

  /** Into the spare row it is only a hand's breadth. */
  get flies() {
    return this.cell.row !== SixRuyiGrid.SPARE_ROW;
  }

  step() {
    this.wait--;
    while (this.wait <= 0 && !this.isDone) this.next();
  }

  /** All that is still to come, at once. */
  finish() {
    while (!this.isDone) this.next();
  }

  private later(next: () => void, ms = MOVE_MS) {
    this.next = next;
    this.wait = stepsIn(ms);
  }

  private land() {
    this.grid.put(this.cell, this.level);
    this.watcher.land(this.cell, this.level);
    this.merge();
  }

  private merge() {
    const merge = this.grid.merge(this.cell);
    if (!merge) {
      this.isDone = true;
      this.watcher.done();
      return;
    }
    this.hits++;
    this.score += merge.points;
    this.watcher.merge(merge);
    this.later(() => this.rise());
  }

  private rise() {
    const moves = this.grid.rise();
    if (moves.length) this.watcher.rise(moves);
    this.later(() => this.merge(), moves.length ? MOVE_MS : 0);
  }
}
