import { timers } from '../../engine/timers';
import type { TabExt } from '../comp/TabExt';
import { type FurnaceTab, openTabs } from './furnaceRules';

/** The last of five tabs is out of sight at first. */
const LAST = 4;
const SCROLLED = 85;
/** The bar has taken on its new tabs by then. */
const SCROLL_MS = 10;

/** The tabs of the furnace, as far as the server has opened them. */
export class FurnaceTabs {
  private tabs: readonly FurnaceTab[] = [];

  /** `onSelect` gets what the selected tab does. */
  constructor(
    private readonly bar: TabExt,
    private readonly onSelect: (kind: number) => void,
  ) {}

  /** Offers the tabs of these bits, and selects the one that does this. If that is closed, the first one. */
  open(bits: number, kind: number) {
    const { bar } = this;
    const tabs = openTabs(bits);
    this.tabs = tabs;
    // The bar tells whoever has listened before of its new tabs.
    const select = (index: number) => tabs === this.tabs && this.onSelect(tabs[index].kind);
    const labels = tabs.map(({ label }) => label);
    bar.setData(labels, select);
    const wanted = tabs.findIndex((tab) => tab.kind === kind);
    const index = Math.max(0, wanted);
    if (tabs.length) bar.selectedIndex = index;
    const scroll = () => {
      bar.ui.list.scrollValue = index === LAST ? SCROLLED : 0;
    };
    timers.once(SCROLL_MS, this, scroll, { key: 'scroll' });
  }

  /** Puts a red dot on the tabs that call the player. */
  setRed(hasRed: (kind: number) => boolean) {
    this.bar.setRed(this.tabs.map(({ kind }) => hasRed(kind)));
  }
}
