/** What a screen tells of one entry of a list, beside what the entry itself says. What isn't named goes. */
export interface EntryMarks {
  /** Chosen; of a reward, claimed. */
  select?: boolean;
  gray?: boolean;
  lock?: boolean;
  /** The "合" mark. */
  heart?: boolean;
  /** A red dot. */
  red?: boolean;
  /** It can be claimed, and glows. */
  glow?: boolean;
  /** A level in place of the one, or of the count, that the entry has. */
  level?: number;
  /** A text in the same place; with a level, in place of that. */
  text?: string | number;
}

/**
 * How lists of items, heads and cards are told of their entries. A list asks for the marks whenever it draws an entry,
 * so that they stay with it while the list scrolls; `refresh` asks again. Written as methods, so that a handler may name
 * the records of its list:
 *
 *     list.marksOf = (item: ItemData) => ({ select: item.id === this.chosen, red: hasRed(item) });
 *     list.onTap = (item: ItemData) => this.choose(item);
 */
export interface EntryHandlers<Entry, Marks = EntryMarks> {
  marksOf(entry: Entry, index: number): Marks;
  onTap(entry: Entry, index: number): void;
}
