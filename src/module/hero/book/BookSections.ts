import { all, type Ui } from '../../../core/screen';
import { ScrollPanel } from '../../../engine/ui';
import type { HeroTujianInfo } from '../../../net/wire/records';
import { qualities } from './bookRules';
import { HeroBookItem } from './HeroBookItem';

export const bookControls = { book: ScrollPanel, ...all(HeroBookItem, 'book6', 'book5', 'book4') };

/** The pages of the book: a group for each quality, one below the other. */
export class BookSections {
  private readonly groups: readonly HeroBookItem[];

  constructor(private readonly ui: Ui<typeof bookControls>) {
    this.groups = [ui.book6, ui.book5, ui.book4];
    this.groups.forEach((group, index) => {
      group.setTitle(qualities[index]);
    });
  }

  show(sections: readonly (readonly HeroTujianInfo[])[]) {
    let y = 0;
    this.groups.forEach((group, index) => {
      group.setData(sections[index]);
      group.y = y;
      y += group.height;
    });
  }

  /** Leads to the first hero who can be activated or raised, if there is one. */
  scrollToAction() {
    const group = this.groups.find((shown) => shown.getActItemY() >= 0);
    if (group) this.ui.book.scrollValue = group.y + group.getActItemY();
  }
}
