import { attach } from '../../../../core/Attach';
import { panel, register, rows, several } from '../../../../core/screen';
import { getStamp, redColor } from '../../../../core/text';
import { Button, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import { ItemData, type SpringShopEntry } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { Tab } from '../../../comp/base/Tab';
import { GoodsRow } from '../../../comp/feature/GoodsRow';
import { ItemNum } from '../../../comp/item/ItemNum';
import { PanelLinks } from '../../../comp/PanelLinks';
import { HubPage } from '../../../comp/tabs/HubPage';
import { TabHost } from '../../../comp/tabs/TabHost';
import { eventOrder, isSoldOut } from '../../packs/packs';

const BEST = { skin: 'ui/cn/common/image_tuijian.png', x: 4, y: 40, width: 64, height: 28 };

/** What the spring festival's own currency buys. */
export class SpringShopPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/shop/SpringShopPanel.scene',
    controls: { tab: several(3, Tab), list: rows(GoodsRow), num: ItemNum, txtTime: Label, btnHome: Button },
  },
  HubPage,
) {
  private page = 1;
  private goods: readonly SpringShopEntry[] = [];
  private currency = new ItemData();
  private end = -1;
  private tabs!: TabHost;

  GC_SPRING_SHOP_QUERY(page: number, goods: readonly SpringShopEntry[], currency: ItemData, _ad: number, left: number) {
    this.page = page;
    this.goods = [...goods].sort(eventOrder);
    this.currency = currency;
    this.end = getStamp(left);
  }

  /** What is paid with may come from elsewhere. */
  override onRefresh() {
    MsgSender.CG_SPRING_SHOP_QUERY(this.page);
  }

  protected override init() {
    const { ui } = this;
    const rows = [1, 2, 3].map((page) => ({ ask: () => MsgSender.CG_SPRING_SHOP_QUERY(page) }));
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip' });
    ui.num.iconTipShow = true;
    ui.btnHome.onClick = PanelLinks.toHome();
    ui.list.renderHandler = (card: GoodsRow, _index, entry: SpringShopEntry) => this.drawGoods(card, entry);
  }

  protected override draw() {
    const { ui, page, currency, end } = this;
    if (this.tabs.index !== page - 1) {
      this.tabs.show(page - 1);
      ui.list.scrollValue = 0;
    }
    drawHeader({ time: ui.txtTime }, {}, end);
    ui.num.data = currency;
    ui.num.setCount(currency.cnt);
    ui.list.array = this.goods;
  }

  private drawGoods(card: GoodsRow, entry: SpringShopEntry) {
    const { id, item, cost, zhekou, isRecommend, curCnt, maxCnt } = entry;
    // Where the goods are bought is decided when they are chosen, not when their number is.
    const { page, currency } = this;
    const needItem = Object.assign(new ItemData(), currency, { cnt: cost });
    const isSold = isSoldOut(entry);
    card.show(
      { itemData: item, needItem, nowBuy: curCnt, maxCanBuy: maxCnt, limitBuy: 1, zhekou },
      {
        buy: (count) => MsgSender.CG_SPRING_SHOP_BUY(page, id, count),
        answer: 'GC_SPRING_SHOP_QUERY',
        owned: currency.cnt,
        soldOut: '超出可购买上限',
        limitColor: isSold ? redColor : '#8a8478',
      },
    );
    attach(card, 'best', isRecommend === 1 && BEST);
    // Only the limit, which says why, keeps its colour.
    for (const part of card.children) part.gray = isSold && part !== card.ui.txtLimit;
  }
}

register({ SpringShopPanel });
