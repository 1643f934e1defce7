import { enter } from '../../../core/Entrance';
import { panel } from '../../../core/panel';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/controls/Button';
import { List } from '../../../engine/controls/List';
import { Node } from '../../../engine/node';
import { HubTabs } from './HubTabs';
import type { HubTab, StripLook } from './TabStrip';

/**
 * A screen that holds the pages which the server lists:
 *
 *     export class HuodongPanel extends panel({ scene: 'ui/panel/yunying/huodong/HuodongPanel.scene' }, HubHost) {
 *       protected override readonly look = { icon: (panelID: number) => `res/image/com/huodong/menu/${panelID}.png` };
 *     }
 */
export abstract class HubHost extends panel(
  { full: true, loading: true, controls: { btnBack: Button, tabList: List, right: Node } },
  BasePanel,
) {
  protected tabs!: HubTabs;
  protected readonly look: StripLook = {};
  /** In ms; a new list of tabs comes in anew. */
  protected readonly fadesIn: number = 0;
  /** A list that has come, until the hub turns to it. */
  private news: { tabs: readonly HubTab[]; firstPage: number } | undefined;

  GC_YUNYING_GROUP_LIST(_hubID: number, tabs: readonly HubTab[], firstPage: number, ..._more: unknown[]) {
    this.news = { tabs, firstPage };
  }

  /** A tab has changed, such as its red dot. */
  refreshData(tab: HubTab) {
    this.tabs?.update(tab);
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  override onReconnect() {
    this.tabs.onReconnect();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  /** Shows the tabs that have come, and the page that is wanted. */
  protected turnTo(tabs: readonly HubTab[], firstPage: number) {
    this.tabs.show(tabs, firstPage);
  }

  protected override init() {
    this.tabs = this.makeTabs();
    this.ui.btnBack.onClick = () => this.close();
  }

  protected makeTabs() {
    return new HubTabs(this, { list: this.ui.tabList, room: this.ui.right, look: this.look });
  }

  protected override draw() {
    const { news, fadesIn } = this;
    this.news = undefined;
    if (!news) return this.tabs.draw();
    if (fadesIn) enter(this, { alpha: 0 }, { ms: fadesIn, alpha: 1 });
    this.turnTo(news.tabs, news.firstPage);
  }

  protected override onClose() {
    this.tabs.close();
  }
}
