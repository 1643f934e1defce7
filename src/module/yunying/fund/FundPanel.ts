import { Area, panel, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import type { FundTabInfo } from '../../../net/wire/records';
import { ItemNum } from '../../comp/item/ItemNum';
import { HubPage } from '../../comp/tabs/HubPage';
import { HubStrip, type HubTab } from '../../comp/tabs/HubStrip';
import { HubTabs } from '../../comp/tabs/HubTabs';
import { tabLooks } from '../../comp/tabs/tabLooks';

const { normal, selected } = tabLooks.row;
const colors = [normal[0], selected[0]] as const;
/** What the pages of funds are asked for with. */
const PARAM = '0';

/** The funds, a tab each, within the recharge hub. */
export class FundPanel extends panel(
  {
    scene: 'ui/panel/fund/FundPanel.scene',
    controls: { num: ItemNum, tabList: rows({ txtName: Label }), right: Area },
  },
  HubPage,
) {
  /** Tabs that have come, until the page turns to them. */
  private news: readonly HubTab[] | undefined;
  private tabs!: HubTabs;

  GC_FUND_TAB(_hubID: number, tabs: readonly FundTabInfo[]) {
    this.news = tabs.map(({ panelID, name, red }) => ({ id: panelID, panelID, name, red }));
  }

  override onRefresh() {
    this.tabs.onRefresh();
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2000, PanelId.PANEL_ID_2029] as const;
  }

  protected override init() {
    const { num, tabList, right: room } = this.ui;
    set(num, { data: ItemConst.ID_ZUANSHI, iconTipShow: true });
    const strip = new HubStrip(tabList, { colors });
    this.tabs = new HubTabs(this, { strip, room, takesAny: true, paramOf: () => PARAM });
  }

  protected override draw() {
    const { news, tabs } = this;
    this.news = undefined;
    if (!news) return tabs.draw();
    const place = Math.min(Math.max(0, tabs.index), news.length - 1);
    tabs.show(news, news[place]?.panelID ?? 0, { keeps: true, asksAnew: true });
  }

  protected override onClose() {
    this.tabs.close();
  }
}

register({ FundPanel });
