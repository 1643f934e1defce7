import { getLang, panel, register, rows, several } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { ItemConst } from '../../../../net/ItemConst';
import { MsgSender } from '../../../../net/MsgSender';
import type { LimitShopItem } from '../../../../net/wire/records';
import { Tab } from '../../../comp/base/Tab';
import { PackRow } from '../../../comp/draw/PackRow';
import { ItemNum } from '../../../comp/item/ItemNum';
import { HubPage } from '../../../comp/tabs/HubPage';
import { TabHost, type TabRow } from '../../../comp/tabs/TabHost';
import { availableFirst, isSoldOut, showPacks } from '../../packs/packs';

interface Period extends TabRow {
  refreshType: number;
}

const inOrder = availableFirst<LimitShopItem>((one, other) => one.orderID - other.orderID);

/** Packs that can be had again every week, or every month. */
export class LimitShop extends panel(
  {
    scene: 'ui/panel/yunying/fuli/limitShop/LimitShop.scene',
    controls: { tab: several(2, Tab), list: rows(PackRow), num: ItemNum },
  },
  HubPage,
) {
  private packs: readonly LimitShopItem[] = [];
  private tabs!: TabHost<Period>;

  GC_LIMITSHOP_LIST(packs: readonly LimitShopItem[]) {
    this.packs = packs;
  }

  GC_LIMIT_SHOP_UPDATE(changed: LimitShopItem) {
    this.packs = this.packs.map((pack) => (pack.id === changed.id ? changed : pack));
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2000, PanelId.PANEL_ID_2109] as const;
  }

  protected override init() {
    const { ui } = this;
    const period = (label: string, refreshType: number) => ({
      label,
      refreshType,
      red: () => this.of(refreshType).some((pack) => !pack.buyItem && !isSoldOut(pack)),
    });
    this.tabs = new TabHost<Period>(ui.tab, {
      rows: [period('周礼包', 2), period('月礼包', 3)],
      look: 'strip',
      onSelect: () => {
        ui.list.scrollValue = 0;
        this.drawPacks();
      },
    });
    ui.num.iconTipShow = true;
    ui.num.data = ItemConst.ID_ZUANSHI;
  }

  protected override draw() {
    if (this.tabs.index < 0) this.tabs.show();
    this.tabs.draw();
    this.drawPacks();
  }

  protected override onClose() {
    this.tabs.close();
  }

  private of(refreshType: number) {
    return this.packs.filter((pack) => pack.refreshType === refreshType);
  }

  private drawPacks() {
    const { row } = this.tabs;
    showPacks(this.ui.list, this.of(row?.refreshType ?? 0).sort(inOrder), {
      buy: ({ id }) => MsgSender.CG_LIMIT_SHOP_BUY(id),
      answer: ['GC_LIMIT_SHOP_UPDATE', 'GC_LIMITSHOP_LIST'],
      tell: ({ curCnt, maxCnt, zhekou }) => ({
        limit: getLang('限购{1}/{2}', [curCnt, maxCnt]),
        discount: zhekou ? getLang('{1}折', [zhekou]) : '',
      }),
    });
  }
}

register({ LimitShop });
