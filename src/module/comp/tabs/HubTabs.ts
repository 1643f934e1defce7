import type { Area } from '../../../core/screen';
import type { BasePanel } from '../../../core/ui/BasePanel';
import { timers } from '../../../engine/timers';
import { Attempt } from '../../../net/Attempt';
import { MsgSender } from '../../../net/MsgSender';
import { type Request, unansweredOf } from '../../../net/requests';
import { HuodongPageFactory } from '../activity/HuodongPageFactory';
import type { HubPage } from './HubPage';
import type { HubTab, Strip } from './HubStrip';
import { rooms } from './rooms';

/** Whoever has waited for a page for so long sees that it is on its way. */
const PATIENCE_MS = 400;
const LOOK_MS = 100;
/** A page that has not come by then may never do so. */
const LONGEST_MS = 15_000;

interface Options {
  strip: Strip;
  /** Where the pages stand. */
  room: Area;
  /** Unset, a tab shows the page that `HuodongPageFactory` has for it. */
  pageOf?: (panelID: number) => HubPage | undefined;
  /** The ids of its tabs are the server's own: whichever page it sends for one comes into it. */
  takesAny?: boolean;
  /** What a page is asked for with, if not with its tab's id. */
  paramOf?: (tab: HubTab) => string;
}

/**
 * Tabs that the server lists, and the page of the selected one. The panel makes it in `init`, and closes it when it
 * closes:
 *
 *     this.tabs = new HubTabs(this, { strip: new HubStrip(this.ui.tabList), room: this.ui.right });
 */
export class HubTabs {
  /** The page that the selected tab was given. */
  private given: HubPage | undefined;
  private tabs: readonly HubTab[] = [];
  private selected: HubTab | undefined;
  private readonly attempt = new Attempt();

  constructor(
    private readonly hub: BasePanel,
    private readonly options: Options,
  ) {
    options.room.mouseThrough = true;
    options.strip.onPick = (index) => this.pick(this.tabs[index]);
  }

  /**
   * Turns to the tab of a page, or else to the first one, and asks for it. `keeps` lets the selected one stay as it is,
   * `asksAnew` for what may have changed on it.
   */
  show(tabs: readonly HubTab[], panelID: number, { keeps = false, asksAnew = false, orNone = false } = {}) {
    const chosen = tabs.find((tab) => tab.panelID === panelID) ?? (orNone ? undefined : tabs[0]);
    this.tabs = tabs;
    if (!keeps || !chosen || !this.isSelected(chosen)) {
      this.turnTo(chosen);
    } else {
      this.draw();
      if (asksAnew) this.page?.askAgain();
    }
    if (chosen) this.options.strip.bringIntoView?.(tabs.indexOf(chosen));
  }

  /** The page of the selected tab; it opens when its answer has come. None if another hub that lists it has taken it. */
  get page() {
    return this.given?.parentPanel === this.hub ? this.given : undefined;
  }

  /** -1 while none is selected. */
  get index() {
    return this.tabs.findIndex((tab) => this.isSelected(tab));
  }

  /** One of the tabs has changed. */
  update(changed: HubTab) {
    this.tabs = this.tabs.map((tab) => (tab.id === changed.id ? changed : tab));
    this.draw();
  }

  draw() {
    this.options.strip.show(this.tabs, this.index);
  }

  /** Leaves the selected tab. */
  close() {
    rooms.delete(this);
    this.endWait();
    this.page?.close();
    this.given = undefined;
    this.selected = undefined;
  }

  /** A page has come that none of the tabs is known for. */
  takes(page: HubPage, request: Request | undefined) {
    const { hub, selected, options } = this;
    if (!selected) return false;
    const { panelID } = selected;
    const isMeant = request ? request.question === panelID : unansweredOf([panelID]).length > 0;
    // What the server has sent by itself meanwhile makes way for the tab's own page.
    const isOwn = request !== undefined && (options.pageOf ?? HuodongPageFactory.getPage)(panelID) === page;
    if (!isMeant || (this.page?.isOpen && !isOwn)) return false;
    this.page?.close();
    this.given = page;
    page.setParent(options.room);
    page.standIn(hub, selected, options.paramOf?.(selected));
    return true;
  }

  /** The hub is seen again. */
  onRefresh() {
    if (this.given && !this.page) this.turnTo(this.selected);
    else if (this.page?.inStage()) this.page.onRefresh();
  }

  onResize() {
    if (this.page?.inStage()) this.page.onResize();
  }

  private isSelected({ id, panelID }: HubTab) {
    return id === this.selected?.id && panelID === this.selected.panelID;
  }

  private pick(tab: HubTab | undefined) {
    const isThere = this.page?.isOpen || !this.attempt.isInVain();
    if (tab && !(this.isSelected(tab) && isThere)) this.turnTo(tab);
  }

  private turnTo(tab: HubTab | undefined) {
    const { room, pageOf = HuodongPageFactory.getPage, paramOf, takesAny } = this.options;
    this.close();
    this.attempt.begin();
    this.selected = tab;
    const page = tab && pageOf(tab.panelID);
    this.given = page;
    page?.setParent(room);
    if (tab) page?.comeTo(this.hub, tab, paramOf?.(tab));
    this.draw();
    if (!tab || !(page || takesAny)) return;
    if (takesAny) rooms.add(this);
    if (!page) MsgSender.CG_PANEL_OPEN(tab.panelID, paramOf?.(tab) ?? String(tab.id));
    timers.once(PATIENCE_MS, this, this.showWait);
  }

  private showWait() {
    if (this.page?.isOpen) return;
    this.hub.showRings();
    const isOver = () => this.page?.isOpen || this.attempt.isInVain(LONGEST_MS);
    timers.loop(LOOK_MS, this, () => isOver() && this.endWait(), { key: 'look' });
  }

  private endWait() {
    timers.clearAll(this);
    this.hub.delLoadEff();
  }
}
