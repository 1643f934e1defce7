import { Area, panel } from '../../../core/screen';
import { forgetAnswers } from '../../../core/ui/askAgain';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/ui';
import type { JieriInfo } from '../../../net/wire/records';
import type { HubTab, Strip } from './HubStrip';
import { HubTabs } from './HubTabs';

/** What the server lists: the tabs, the page to turn to, what pages are asked for with, and where the tabs stand. */
export type HubList = [tabs: readonly HubTab[], firstPage: number, param: number, layout: JieriInfo | null];

/** What all screens have in common that hold pages which the server lists. Most of them are a `HubHost`. */
export abstract class HubBase extends panel(
  { full: true, loading: true, controls: { btnBack: Button, right: Area } },
  BasePanel,
) {
  protected tabs!: HubTabs;
  /** The ids of its tabs are the server's own. */
  protected readonly takesAny: boolean = false;
  /** A list that has come, until the hub turns to it. */
  private news: HubList | undefined;

  /** What shows the tabs; asked for once, when the view stands. */
  protected abstract makeStrip(): Strip;
  /** Shows the tabs that have come, and the page that is wanted. */
  protected abstract turnTo(...list: HubList): void;

  GC_YUNYING_GROUP_LIST(_hubID: number, ...list: HubList) {
    this.news = list;
  }

  /** A tab has changed, such as its red dot; perhaps one of a list that is still to be shown. */
  refreshData(tab: HubTab) {
    const { news } = this;
    if (news) news[0] = news[0].map((one) => (one.id === tab.id ? tab : one));
    this.tabs?.update(tab);
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected paramOf(tab: HubTab) {
    return String(tab.id);
  }

  protected override init() {
    const { btnBack, right: room } = this.ui;
    const { takesAny } = this;
    this.tabs = new HubTabs(this, { strip: this.makeStrip(), room, takesAny, paramOf: (tab) => this.paramOf(tab) });
    btnBack.onClick = () => this.close();
  }

  protected override draw() {
    const { news } = this;
    this.news = undefined;
    // Asked for anew, the list would turn to its first page; the one that is there asks for itself.
    forgetAnswers(this);
    if (news) this.turnTo(...news);
    else this.tabs.draw();
  }

  protected override onClose() {
    this.tabs.close();
  }
}
