import type { BasePanel } from '../../../core/ui/BasePanel';
import type { List } from '../../../engine/controls/List';
import type { Node } from '../../../engine/node';
import { activityPage } from '../activity/activityPages';
import type { HubPage } from './HubPage';
import { type HubTab, type StripLook, TabStrip } from './TabStrip';

interface Options {
  /** The list that shows the tabs, and how. */
  list: List;
  look: StripLook;
  /** Where the pages stand. */
  room: Node;
  /** Unset, a tab shows the page that `activityPages` has for it. */
  pageOf?: (panelID: number) => HubPage | undefined;
  /** What a page is asked for with, if not with its tab's id. */
  paramOf?: (tab: HubTab) => string;
}

/**
 * Tabs that the server lists, and the page of the selected one. The panel makes it in `init`, and closes it when it
 * closes:
 *
 *     this.tabs = new HubTabs(this, { list: this.ui.tabList, room: this.ui.right, look: {} });
 */
export class HubTabs {
  private tabs: readonly HubTab[] = [];
  private selected: HubTab | undefined;
  private page: HubPage | undefined;
  private readonly strip: TabStrip;

  constructor(
    private readonly hub: BasePanel,
    private readonly options: Options,
  ) {
    options.room.mouseThrough = true;
    this.strip = new TabStrip(options.list, options.look, (index) => this.pick(this.tabs[index]));
  }

  /** Turns to the tab of a page, or to the first one, and asks for it. `keeps` lets the selected one stay as it is. */
  show(tabs: readonly HubTab[], panelID = 0, { keeps = false } = {}) {
    const chosen = tabs.find((tab) => tab.panelID === panelID) ?? tabs[0];
    this.tabs = tabs;
    if (keeps && chosen && this.isSelected(chosen)) this.draw();
    else this.turnTo(chosen);
    this.strip.scrollTo(tabs.indexOf(chosen));
  }

  /** One of the tabs has changed. */
  update(changed: HubTab) {
    this.tabs = this.tabs.map((tab) => (tab.id === changed.id ? changed : tab));
    this.draw();
  }

  draw() {
    this.strip.show(
      this.tabs,
      this.tabs.findIndex((tab) => this.isSelected(tab)),
    );
  }

  /** The next `show` begins afresh. */
  close() {
    this.page?.close();
    this.page = undefined;
    this.selected = undefined;
  }

  /** The hub is seen again. */
  onRefresh() {
    if (this.page?.inStage()) this.page.onRefresh();
  }

  onResize() {
    if (this.page?.inStage()) this.page.onResize();
  }

  /** An answer may have got lost with the connection. */
  onReconnect() {
    this.page?.askAgain();
  }

  private isSelected({ id, panelID }: HubTab) {
    return id === this.selected?.id && panelID === this.selected.panelID;
  }

  private pick(tab: HubTab | undefined) {
    if (tab && !this.isSelected(tab)) this.turnTo(tab);
  }

  private turnTo(tab: HubTab | undefined) {
    const { room, pageOf = activityPage, paramOf } = this.options;
    this.close();
    this.selected = tab;
    this.draw();
    this.page = tab && pageOf(tab.panelID);
    if (!tab || !this.page) return;
    this.page.setParent(room);
    this.page.comeTo(this.hub, tab, paramOf?.(tab));
  }
}
