import { growRows } from '../../core/display/list';
import { panel, rows } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import { BookCard, type BookLook } from './BookCard';
import { type BookEntry, sortBook } from './bookRules';

/**
 * The book of an assistant system: a card for each of those that can be won, with the bonus it gives.
 *
 *     export class PetBookPanel extends panel({ scene: 'ui/panel/assistan/pet/PetBookPanel.scene' }, BookPage) {
 *       GC_PET_TUJIAN_LIST(list: readonly PetTujianInfo[]) {
 *         this.showBook(list.map((info) => ({ ...info, base: info.petBase })));
 *       }
 *       protected override lookOf({ base, needStar }: BookEntry): BookLook { ... }
 *     }
 */
export abstract class BookPage extends panel({ controls: { list: rows(BookCard) } }, SubPanel) {
  private entries: readonly BookEntry[] = [];
  /** The entry that has just risen. */
  private risen: number | undefined;
  private isEntering = false;

  protected abstract lookOf(entry: BookEntry): BookLook;

  protected showBook(entries: readonly BookEntry[]) {
    this.entries = sortBook(entries);
    this.redraw();
  }

  /** An entry has risen: it keeps its place, so that the player sees it. */
  protected raise(risen: BookEntry) {
    const { id } = risen.base;
    if (!this.entries.some(({ base }) => base.id === id)) return;
    this.entries = this.entries.map((entry) => (entry.base.id === id ? risen : entry));
    this.risen = id;
    this.redraw();
  }

  protected override init() {
    this.ui.list.renderHandler = (cell: BookCard, _index, entry: BookEntry) => cell.show(entry, this.lookOf(entry));
  }

  protected override onShow() {
    this.entries = sortBook(this.entries);
    this.isEntering = true;
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = this.entries;
    if (this.isEntering) growRows(list);
    this.isEntering = false;
    const card = list.cellOf(this.entries.findIndex(({ base }) => base.id === this.risen));
    if (card instanceof BookCard) card.cheer();
    this.risen = undefined;
  }
}
