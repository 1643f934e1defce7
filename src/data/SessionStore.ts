import { onFreshLogin } from './freshLogin';

/**
 * The client's copy of a list that the server keeps. A fresh login empties it.
 *
 *     static readonly bag = new SessionStore((item: ItemData) => item.index);
 */
export class SessionStore<Entry, Key = number> {
  private readonly entries = new Map<Key, Entry>();

  constructor(private readonly keyOf: (entry: Entry) => Key) {
    onFreshLogin(() => this.entries.clear());
  }

  /** A new list of all entries, those that came first in front. */
  get list() {
    return [...this.entries.values()];
  }

  get(key: Key) {
    return this.entries.get(key);
  }

  /** Takes over a whole list from the server. */
  replace(list: readonly Entry[]) {
    this.entries.clear();
    for (const entry of list) this.put(entry);
  }

  /** Takes over one entry. It keeps its place; a new one comes last. */
  put(entry: Entry) {
    this.entries.set(this.keyOf(entry), entry);
  }

  remove(key: Key) {
    this.entries.delete(key);
  }
}
