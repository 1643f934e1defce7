import { setRed } from '../../../core/display/badges';
import type { Area } from '../../../core/screen';
import type { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { pageOf } from '../../../core/ui/freshPages';
import { timers } from '../../../engine/timers';
import { Button, Image, Label, type Node } from '../../../engine/ui';
import { Tab } from '../base/Tab';
import { type TabLook, tabLooks } from './tabLooks';

/** In ms. Once a page has come in, the others are fetched, so that a tab turns at once. */
const OTHERS_AFTER = 600;

/** One tab of a screen, as a row of its table. */
export interface TabRow {
  /** Unset, the text of the scene stays. */
  label?: string | (() => string);
  /** Tabs that are not shown leave their place to nobody: the scene has placed them. */
  isShown?(): boolean;
  /** Whether it has a red dot, or the state whose badge it has. */
  red?(): boolean | number;
  /** While this gives a text, a press only tells it. */
  lock?(): string | undefined;
  /** Asks the server for the tab. A press does nothing else: it is for the answer to `show` it. */
  ask?(): void;
  /** The page that the tab opens in the host's room. */
  page?(): SubPanel | undefined;
}

interface Options<Row extends TabRow> {
  rows: readonly Row[];
  look: TabLook;
  /** The texts within a tab; unset, the button's own label. */
  labelNames?: readonly string[];
  /** What the red dot within a tab is called. */
  redName?: string;
  /** Where the pages stand. */
  room?: Area;
  /** Opens a page that needs to know more than that. */
  openPage?(page: SubPanel, row: Row): void;
  /** Lets a page go that has an exit to play when another tab is selected. Unset, it closes at once. */
  leavePage?(page: SubPanel): void;
  /** Runs when another tab is selected, its page being open. */
  onSelect?(row: Row, index: number): void;
}

const canEnter = (row: TabRow | undefined) => row !== undefined && (row.isShown?.() ?? true) && !row.lock?.();

/**
 * The tabs of a screen: looks, texts, red dots, locks and pages follow from a table. The panel makes it in `init`, and
 * lets it `show` a tab when it opens and `draw` when something changes. It closes with the panel:
 *
 *     this.tabs = new TabHost(this.ui.tab, { rows: forgeTabs, look: 'row', room: this.ui.boxPage });
 */
export class TabHost<Row extends TabRow = TabRow> {
  private readonly tab: Tab;
  private table: readonly Row[];
  private shownPage: SubPanel | undefined;

  /** `tabs` is the scene's tab bar, or the buttons that serve as one. */
  constructor(
    tabs: Tab | readonly Node[],
    private readonly options: Options<Row>,
  ) {
    this.tab = tabs instanceof Tab ? tabs : tabs[0].parent!.addScript(new Tab(tabs));
    this.table = options.rows;
    const { normal, selected, strokes } = tabLooks[options.look];
    this.tab.init(normal[0], selected[0], normal[1], selected[1], options.labelNames, strokes);
    this.tab.resetSelectIndex();
    this.tab.allows = (index) => this.allows(index);
    this.tab.selectFun = (index) => this.select(index);
    pageOf(this.tab.owner)?.on('closed', this.close, this);
  }

  /** Other tabs, none of which is selected yet. */
  set rows(rows: readonly Row[]) {
    this.close();
    this.table = rows;
    this.draw();
  }
  get rows() {
    return this.table;
  }

  /** -1 while none is selected. */
  get index() {
    return this.tab.selectedIndex;
  }

  get row(): Row | undefined {
    return this.table[this.index];
  }

  /** The page of the selected tab. */
  get page() {
    return this.shownPage;
  }

  /** Selects a tab, or the first one that can be entered if that one can't. The selected one begins anew. */
  show(index = 0) {
    const found = canEnter(this.table[index]) ? index : this.table.findIndex(canEnter);
    this.draw();
    if (found === this.index) this.select(found);
    else this.tab.selectedIndex = found;
  }

  /** Brings texts, red dots and what is shown up to date. */
  draw() {
    this.tab.tabs.forEach((button, index) => {
      const row = this.table[index];
      button.visible = row !== undefined && (row.isShown?.() ?? true);
      if (!row) return;
      if (row.label !== undefined) this.setLabel(button, row.label);
      this.drawRed(button, row.red?.() ?? false);
    });
  }

  /** Lets the page go; the next `show` begins afresh. */
  close() {
    timers.clearAll(this);
    this.leavePage((page) => page.close());
    this.tab.resetSelectIndex();
  }

  /** The panel is seen again. */
  onRefresh() {
    if (this.shownPage?.inStage()) this.shownPage.onRefresh();
  }

  onResize() {
    if (this.shownPage?.inStage()) this.shownPage.onResize();
  }

  private allows(index: number) {
    const row = this.table[index];
    const reason = row?.lock?.();
    if (reason) FloatTip.add(reason);
    else row?.ask?.();
    return !reason && row !== undefined && !row.ask;
  }

  private select(index: number) {
    const row = this.table[index];
    const page = row?.page?.();
    if (page !== this.shownPage) this.leavePage(this.options.leavePage ?? ((left) => left.close()));
    if (!row) return;
    if (page) this.openPage(page, row);
    this.options.onSelect?.(row, index);
  }

  private openPage(page: SubPanel, row: Row) {
    const { room, openPage } = this.options;
    this.shownPage = page;
    if (room) page.setParent(room);
    if (openPage) openPage(page, row);
    else page.open();
    timers.once(OTHERS_AFTER, this, this.fetchPages);
  }

  private fetchPages() {
    for (const row of this.table) if (canEnter(row)) row.page?.()?.prepare();
  }

  private leavePage(end: (page: SubPanel) => void) {
    const page = this.shownPage;
    this.shownPage = undefined;
    if (page) end(page);
  }

  /** Names that come from elsewhere may be longer than the scene has thought. */
  private setLabel(button: Node, label: string | (() => string)) {
    const isName = typeof label === 'function';
    const text = isName ? label() : label;
    const names = this.options.labelNames ?? [];
    if (!names.length && button instanceof Button) {
      button.label = text;
      button.labelNode.fit ||= isName;
    }
    for (const name of names) {
      const label = button.childByName(name);
      if (label instanceof Label) label.text = text;
    }
  }

  private drawRed(button: Node, red: boolean | number) {
    const dot = button.childByName(this.options.redName ?? 'red');
    if (!dot) return;
    dot.visible = Number(red) > 0;
    if (typeof red === 'number' && dot instanceof Image) setRed(dot, red);
  }
}
