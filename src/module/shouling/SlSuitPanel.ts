import { panel, register, rows } from '../../core/screen';
import type { Suit } from './gear';
import { SidewaysPanel } from './SidewaysPanel';
import { SlSuitItem } from './SlSuitItem';

/** Lets the player choose a suit. */
export class SlSuitPanel extends panel(
  {
    scene: 'ui/panel/shouling/SlSuitPanel.scene',
    name: 'slSuit',
    mask: 0.6,
    dialog: true,
    controls: { list: rows(SlSuitItem) },
  },
  SidewaysPanel,
) {
  /** Gets the choice. */
  onSuit: ((suit: Suit | undefined) => void) | undefined;
  private suitID = 0;
  private suits: readonly Suit[] = [];

  /** Opens with the answer; the suit of this id is selected. */
  show(suitID: number) {
    this.suitID = suitID;
  }

  GC_SHOULING_SUIT_QUERY(suits: readonly Suit[]) {
    this.suits = suits;
    this.open();
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (row, _index, suit) =>
      (row as SlSuitItem).setData(suit as Suit, (suit as Suit).id === this.suitID);
    list.mouseHandler = (kind, place) => {
      if (kind !== 'click') return;
      this.onSuit?.(this.suits[place]);
      this.close();
    };
  }

  protected override draw() {
    this.ui.list.array = this.suits;
    this.ui.list.refresh();
  }

  protected override onClose() {
    this.suitID = 0;
  }
}

register({ SlSuitPanel });
