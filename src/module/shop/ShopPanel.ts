import { askOnce } from '../../core/askOnce';
import { Countdown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { enter } from '../../core/Entrance';
import { urlItem } from '../../core/Skins';
import {
  Area,
  all,
  getLang,
  hold,
  once,
  onceAtATime,
  panel,
  register,
  rows,
  seeFirst,
  several,
} from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { takeOffer } from '../../core/ui/offers';
import { timers } from '../../engine/timers';
import { Button, CheckBox, Image, Label, Node } from '../../engine/ui';
import { answering } from '../../net/answers';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { ItemData, ShopItemInfo, ShopTypeInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { GoodsRow } from '../comp/feature/GoodsRow';
import { Grids } from '../comp/grid/Grids';
import { ItemNum } from '../comp/item/ItemNum';
import { FigureView } from '../comp/role/FigureView';
import { HubStrip } from '../comp/tabs/HubStrip';
import { TabHost } from '../comp/tabs/TabHost';
import { tabLooks } from '../comp/tabs/tabLooks';
import { GuideManager } from '../guide/GuideManager';
import { Shopkeeper } from './Shopkeeper';
import { costCount, inOrder, refreshShare, type Shop, shopOf } from './shopRules';

const SHOPKEEPER = 500021;
const BAR_WIDTH = 233;
const FADE_MS = 500;
/** These buy by themselves what the player has marked. */
const AUTO_SHOPS = [1, 22];
const colors = ['#71716f', '#e6e0c3'] as const;
/** The tabs of shops that belong together. */
const { normal, selected, strokes } = tabLooks.shop;

const tabOf = ({ shopType, name }: ShopTypeInfo) => ({ id: shopType, panelID: shopType, name, red: 0 });

/** All shops that sell for the currencies of the game, by what these are earned with. */
export class ShopPanel extends panel({
  scene: 'ui/panel/shop/ShopPanel.scene',
  res: ['ui/com/shop.atlas'],
  name: 'shopPanel',
  full: true,
  loading: true,
  controls: {
    tab: several(3, Tab),
    listShops: rows({ txtName: Label }),
    listGroup: rows({ txtName: Label }),
    list: rows(GoodsRow),
    ...all(ItemNum, 'numFirst', 'numSecond'),
    boxTime: Node,
    boxGift: Area,
    ...all(Button, 'btnBack', 'btnFree', 'btnCost', 'btnAuto'),
    ...all(Image, 'imgTime', 'imgCost'),
    txtTime: Label,
    ckbAuto: CheckBox,
    figure: FigureView,
    gifts: Grids,
  },
}) {
  private shops: readonly ShopTypeInfo[] = [];
  private shop: Shop | undefined;
  private mainType = 1;
  private readonly keeper = new Shopkeeper();
  private listTop = 0;
  private tabs!: TabHost;
  private shopStrip!: HubStrip;
  private groupStrip!: HubStrip;
  private readonly countdown = new Countdown(this, {
    text: '下次刷新：',
    show: (line, left) => this.drawTime(line, left),
    onEnd: () => this.askAgain(),
  });

  GC_SHOP_LIST(shops: readonly ShopTypeInfo[], gifts: readonly ItemData[], giftState: number) {
    this.mainType = shops[0]?.mainType ?? 1;
    // Nothing to show, but an open page turns back to its first tab.
    if (!shops.length) return this.isOpen ? undefined : 'settled';
    this.shops = inOrder(shops);
    this.keeper.offer(gifts, giftState);
    // Whoever is led to a shop is told of that one, too, and the list may leave it out.
    const isLed = answering()?.question === PanelId.PANEL_ID_1017;
    if (!isLed && !this.isListed()) MsgSender.CG_SHOP_QUERY(this.shops[0].shopType);
  }

  GC_SHOP_QUERY(...fields: Messages['GC_SHOP_QUERY']) {
    const shop = shopOf(...fields);
    const isOther = shop.type.shopType !== this.shop?.type.shopType;
    this.shop = shop;
    if (isOther && this.isReady) this.ui.list.scrollValue = 0;
  }

  GC_SHOP_BUY(shopType: number, itemIndex: number, itemData: ItemData) {
    const { shop } = this;
    if (!this.isOpen || shop?.type.shopType !== shopType) return 'settled';
    for (const goods of shop.goods) if (goods.itemIndex === itemIndex) goods.itemData = itemData;
    // How many are left, only the shop itself tells.
    this.askAgain();
  }

  GC_SHOP_FREE_GET(items: readonly ItemData[]) {
    this.keeper.give(items, this.isReady ? this.ui.figure : undefined, () => this.redraw());
  }

  GC_AUTO_BUY_SET(shopType: number, isOn: number) {
    if (this.shop?.type.shopType !== shopType) return 'settled';
    this.shop.buysItself = isOn === 1;
  }

  protected override init() {
    const { ui } = this;
    const row = (label: string, mainType: number) => ({ label, ask: () => MsgSender.CG_SHOP_LIST(mainType) });
    this.tabs = new TabHost(ui.tab, { rows: [row('日常', 1), row('斗法', 2), row('试炼', 3)], look: 'row' });
    this.shopStrip = new HubStrip(ui.listShops, { colors });
    this.groupStrip = new HubStrip(ui.listGroup, { colors: [normal[0], selected[0]], strokes });
    this.shopStrip.onPick = (index) => MsgSender.CG_SHOP_QUERY(this.shops[index].shopType);
    this.groupStrip.onPick = (index) => this.shop && MsgSender.CG_SHOP_QUERY(this.shop.group[index].shopType);
    this.listTop = ui.list.y;
    ui.list.renderHandler = (card: GoodsRow, _index, goods: ShopItemInfo) => this.drawGoods(card, goods);
    ui.ckbAuto.displayOnly = true;
    for (const number of [ui.numFirst, ui.numSecond]) number.iconTipShow = true;
    ui.btnBack.onClick = () => this.close();
    const takeGift = onceAtATime(ui.boxGift, () => MsgSender.CG_SHOP_FREE_GET(), 'GC_SHOP_FREE_GET');
    ui.boxGift.onClick = takeGift;
    ui.gifts.clickHandler = takeGift;
    for (const button of [ui.btnFree, ui.btnCost]) once(button, () => this.refreshGoods(button), 'GC_SHOP_QUERY');
    ui.btnAuto.onClick = () => this.shop && MsgSender.CG_AUTO_BUY_QUERY(this.shop.type.shopType);
    once(ui.ckbAuto, () => this.switchAuto(), 'GC_AUTO_BUY_SET');
  }

  protected override onShow() {
    enter(this, { alpha: 0 }, { ms: FADE_MS, alpha: 1 });
    this.ui.figure.show({ body: SHOPKEEPER, action: 'idle1' });
    this.ui.list.scrollValue = 0;
    this.redraw();
    this.shopStrip.bringIntoView(Math.max(0, this.shownPlace));
    GuideManager.check(GuideEvent.SHOP_OPEN);
  }

  protected override draw() {
    const { ui, shop, mainType } = this;
    const mainTab = mainType === 1 || mainType === 2 ? mainType - 1 : 2;
    if (this.tabs.index !== mainTab) this.tabs.show(mainTab);
    this.shopStrip.show(this.shops.map(tabOf), this.shownPlace);
    this.keeper.draw(ui);
    ui.list.array = shop?.goods ?? [];
    this.countdown.start(shop?.end ?? -1);
    this.drawRefresh();
    this.drawKind();
  }

  protected override onClose() {
    this.shop = undefined;
    this.alpha = 1;
    timers.clearAll(this);
  }

  private get shownPlace() {
    const { shops, shop } = this;
    return shops.findIndex(({ shopType }) => shopType === shop?.father);
  }

  private isListed() {
    const { shops, shop } = this;
    return shops.some(({ shopType }) => shopType === shop?.father || shopType === shop?.type.shopType);
  }

  override askAgain() {
    if (this.shop) MsgSender.CG_SHOP_QUERY(this.shop.type.shopType);
  }

  /** What differs from shop to shop: its currencies, its siblings, and whether it buys by itself. */
  private drawKind() {
    const { ui, shop } = this;
    const { type, group = [], buysItself = false } = shop ?? {};
    const [first, second] = type?.showItems ?? [];
    const canAuto = AUTO_SHOPS.includes(type?.shopType ?? 0);
    for (const [number, item] of [[ui.numFirst, first] as const, [ui.numSecond, second] as const]) {
      number.visible = item !== undefined;
      if (item) number.data = item;
    }
    ui.ckbAuto.visible = canAuto;
    ui.btnAuto.visible = canAuto;
    ui.ckbAuto.selected = buysItself;
    ui.listGroup.visible = group.length > 0;
    ui.list.top = group.length ? this.listTop : ui.listGroup.y;
    const chosen = group.findIndex(({ shopType }) => shopType === type?.shopType);
    this.groupStrip.show(group.map(tabOf), Math.max(0, chosen));
  }

  private drawRefresh() {
    const { ui, shop } = this;
    const { free = { left: 0, most: 0 }, refreshItem } = shop ?? {};
    for (const button of [ui.btnFree, ui.btnCost]) seeFirst(button, shop?.goods);
    ui.btnFree.visible = free.left > 0;
    ui.btnFree.label = getLang('免费刷新 {1}/{2}', [free.left, free.most]);
    ui.btnCost.visible = free.left <= 0 && Boolean(refreshItem?.id);
    ui.imgCost.visible = ui.btnCost.visible;
    ui.imgCost.skin = refreshItem?.id ? urlItem(refreshItem.icon) : '';
    if (shop) ui.btnCost.label = costCount(shop.refreshItem.cnt, shop.paid);
  }

  private drawTime(line: string, left: number) {
    const { boxTime, txtTime, imgTime } = this.ui;
    boxTime.visible = left > 0;
    txtTime.text = line;
    setBarWidth(imgTime, Math.floor(refreshShare(left) * BAR_WIDTH));
  }

  private drawGoods(card: GoodsRow, goods: ShopItemInfo) {
    const { shopType } = this.shop!.type;
    const { itemData, itemIndex } = goods;
    const buy = (count: number) => MsgSender.CG_SHOP_BUY(shopType, itemData.id, itemIndex, count);
    card.show(goods, { buy, answer: 'GC_SHOP_BUY' });
  }

  private refreshGoods(button: Node) {
    const { shop } = this;
    if (!shop) return;
    const refresh = () => {
      takeOffer(this, shop, () => MsgSender.CG_SHOP_REFRESH(shop.type.shopType));
      hold(button, 'GC_SHOP_QUERY');
    };
    if (!shop.hasMissed || !shop.buysItself) refresh();
    else askOnce('refresh shop', getLang('商店中有标记购买的商品未成功购买，是否继续刷新？'), refresh);
  }

  private switchAuto() {
    if (this.shop) MsgSender.CG_AUTO_BUY_SET(this.shop.type.shopType, this.shop.buysItself ? 0 : 1);
  }
}

register({ ShopPanel });
