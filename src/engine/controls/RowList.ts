import { frame } from '../frame';
import { Rect } from '../geometry';
import { guarded } from '../guard';
import type { Node } from '../node';
import { ListArea } from './ListArea';

/** What a list needs to know of its rows. */
export interface Rows<Entry> {
  make(): Node;
  /** How high an entry's row will be, reckoned without one. The row's own height counts once it is drawn. */
  heightOf(entry: Entry): number;
  /** Fills a row with its entry. */
  show(row: Node, entry: Entry): void;
}

/** Rows that turn out to have another height move those below them; that must come to an end. */
const MOST_ROUNDS = 4;

/**
 * Shows entries as rows of different heights, one below the other, such as a talk or a log. Each stays with its entry
 * while others come and go: news costs one new row, however many came in the last frame.
 */
export class RowList<Entry extends object> extends ListArea {
  /** New entries at the end come into view at once, unless the player's finger holds the list. */
  followsEnd = false;

  private shown: readonly Entry[] = [];
  private heights = new Map<Entry, number>();
  /** Where each row begins; the last one is the end. */
  private tops: readonly number[] = [0];
  private readonly drawn = new Map<Entry, Node>();
  private readonly spare: Node[] = [];
  private isMeasured = true;
  private wantsEnd = false;

  constructor(private readonly rows: Rows<Entry>) {
    super();
  }

  get entries() {
    return this.shown;
  }
  set entries(entries: readonly Entry[]) {
    if (this.followsEnd && entries.at(-1) !== this.shown.at(-1)) this.wantsEnd = true;
    this.shown = entries;
    this.change();
  }

  /** Draws all rows anew: what they show of their entries has changed. */
  refresh() {
    this.heights.clear();
    this.keep(new Set());
    this.change();
  }

  /** Shows the last entries, also of what is set next. */
  toEnd() {
    this.wantsEnd = true;
    this.change();
  }

  /** Puts the row of an entry at the start of the view, as far as the end allows. */
  scrollTo(entry: Entry) {
    this.settle();
    const index = this.shown.indexOf(entry);
    if (index >= 0) this.scrollValue = this.tops[index];
  }

  /** The rows in view, from top to bottom. */
  get cells(): readonly Node[] {
    this.settle();
    return this.shown.flatMap((entry) => this.drawn.get(entry) ?? []);
  }

  override settle(mayWait = false) {
    // News moves no row away between a finger's coming down and its tap.
    if (mayWait && !this.isMeasured && this.scroller.drag.isPressed) return;
    let isUnfinished = false;
    for (let round = 0; this.isDue && round < MOST_ROUNDS; round++) {
      this.isDue = false;
      if (!this.isMeasured) this.measureRows();
      isUnfinished = !this.showRows(mayWait);
    }
    this.isDue ||= isUnfinished;
    if (!isUnfinished) this.settled();
  }

  protected override get contentLength() {
    return this.tops.at(-1)!;
  }

  protected override get window() {
    return new Rect(0, 0, this.width, this.height);
  }

  protected override onSized() {
    super.onSized();
    this.wantsEnd ||= this.followsEnd;
    this.change();
  }

  protected override onDestroy() {
    super.onDestroy();
    for (const row of this.spare) row.destroy();
  }

  private change() {
    this.isMeasured = false;
    this.markDue();
  }

  private measureRows() {
    this.isMeasured = true;
    const known = this.heights;
    this.heights = new Map(this.shown.map((entry) => [entry, known.get(entry) ?? this.reckon(entry)]));
    let end = 0;
    this.tops = [0, ...this.shown.map((entry) => (end += this.heights.get(entry)!))];
    this.refit();
    if (this.wantsEnd && !this.scroller.drag.running) this.scroller.jump(this.scrollMax);
    this.wantsEnd = false;
  }

  /** One that can't be laid out has no row, and takes none from the others. */
  private reckon(entry: Entry) {
    let height = 0;
    guarded(() => {
      height = this.rows.heightOf(entry);
    });
    return height;
  }

  /** False if rows in view are still to be made. */
  private showRows(mayWait: boolean) {
    const { shown, tops, drawn, scrollValue } = this;
    const isInView = (_: Entry, index: number) =>
      tops[index + 1] > scrollValue && tops[index] < scrollValue + this.height;
    const inView = new Set(shown.filter(isInView));
    this.keep(inView);
    let isDone = true;
    shown.forEach((entry, index) => {
      if (!inView.has(entry)) return;
      const row = drawn.get(entry) ?? (mayWait && frame.room <= 0 ? undefined : this.addRow(entry));
      if (row) row.y = tops[index];
      else isDone = false;
    });
    return isDone;
  }

  /** Takes all other rows off the stage. */
  private keep(entries: ReadonlySet<Entry>) {
    for (const [entry, row] of this.drawn) {
      if (entries.has(entry)) continue;
      this.drawn.delete(entry);
      row.offAll(this);
      row.removeSelf();
      this.spare.push(row);
    }
  }

  private addRow(entry: Entry) {
    const row = this.spare.pop() ?? this.rows.make();
    this.drawn.set(entry, row);
    this.content.addChild(row);
    // A row that can't be filled must not show what it has shown before.
    row.visible = false;
    guarded(() => {
      this.rows.show(row, entry);
      row.visible = true;
    });
    const takeHeight = () => {
      if (row.height === this.heights.get(entry)) return;
      this.heights.set(entry, row.height);
      this.wantsEnd ||= this.followsEnd && this.scrollValue === this.scrollMax;
      this.change();
    };
    takeHeight();
    // A face that comes late lays its texts out anew.
    row.on('resize', takeHeight, this);
    return row;
  }
}
