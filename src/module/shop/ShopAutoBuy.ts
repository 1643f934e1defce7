import { urlItem } from '../../core/Skins';
import { Area, all, controlsIn, getLang, panel, register, rows, several } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, CheckBox, Image, Label, type Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { LogEntry, ShopItemInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { byDay, LogList } from '../comp/feature/LogList';
import { Grid } from '../comp/grid/Grid';
import { TabHost } from '../comp/tabs/TabHost';

/** Its goods are listed the other way round. */
const RARE_SHOP = 22;
const GOODS = 0;
const LOGS = 1;

const rowControls = {
  ckb: CheckBox,
  grid: Grid,
  ...all(Label, 'txtName', 'txtDiscount', 'txtPrice'),
  imgPrice: Image,
};

const orders: Record<number, (one: ShopItemInfo, other: ShopItemInfo) => number> = {
  [RARE_SHOP]: (one, other) => other.order - one.order,
};
const byItem = (one: ShopItemInfo, other: ShopItemInfo) => one.itemData.id - other.itemData.id;

/** What a shop buys by itself whenever its goods change, and what it has bought. */
export class ShopAutoBuy extends panel({
  scene: 'ui/panel/shop/ShopAutoBuy.scene',
  mask: 0.6,
  dialog: true,
  controls: { tab: several(2, Tab), list: rows(rowControls), boxLogs: Area, btnSave: Button },
}) {
  private shopType = 0;
  private goods: readonly ShopItemInfo[] = [];
  private marked: readonly number[] = [];
  private logs: readonly LogEntry[] = [];
  private page = GOODS;
  /** The tab that was pressed last: its page may still be on its way. */
  private wanted = GOODS;
  private tabs!: TabHost;
  private logList!: LogList;

  GC_AUTO_BUY_QUERY(shopType: number, goods: readonly ShopItemInfo[], marked: readonly number[]) {
    // What the player has ticked by now stays.
    if (this.isOpen && this.page === GOODS) return;
    this.shopType = shopType;
    this.goods = [...goods].sort(orders[shopType] ?? byItem);
    this.marked = marked;
    this.page = GOODS;
  }

  GC_AUTO_BUY_LOGS(shopType: number, logs: readonly LogEntry[]) {
    if (shopType !== this.shopType || this.wanted !== LOGS) return 'not yet';
    this.logs = logs;
    this.page = LOGS;
  }

  protected override init() {
    const { ui } = this;
    // Language packs have both names in one text.
    const [goods, logs] = getLang('购买列表,购买记录').split(',');
    const rows = [
      // What is ticked and not yet saved stays until the player comes back from the log.
      { label: goods, ask: () => this.turnTo(GOODS) },
      { label: logs, ask: () => this.turnTo(LOGS) },
    ];
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip' });
    this.logList = new LogList(ui.boxLogs);
    ui.list.renderHandler = (cell, _index, goods: ShopItemInfo) => this.drawGoods(cell, goods);
    ui.btnSave.onClick = () => {
      MsgSender.CG_AUTO_BUY_SAVE(this.shopType, [...this.marked]);
      this.close();
    };
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, page, goods, logs } = this;
    if (this.tabs.index !== page) this.tabs.show(page);
    ui.list.visible = page === GOODS;
    ui.btnSave.visible = page === GOODS;
    ui.boxLogs.visible = page === LOGS;
    ui.list.array = goods;
    this.logList.lines = byDay(logs);
  }

  protected override onClose() {
    this.wanted = GOODS;
    this.tabs.close();
  }

  private turnTo(page: number) {
    this.wanted = page;
    if (page === LOGS) MsgSender.CG_AUTO_BUY_LOGS(this.shopType);
    else if (this.page !== GOODS) MsgSender.CG_AUTO_BUY_QUERY(this.shopType);
  }

  private drawGoods(cell: Node, { itemData, itemIndex, needItem, zhekou }: ShopItemInfo) {
    const ui = controlsIn(cell, rowControls);
    ui.grid.data = itemData;
    set(ui.txtName, { fit: true, text: itemData.name });
    ui.txtDiscount.text = zhekou > 0 ? getLang('{1}折', [zhekou]) : '';
    ui.imgPrice.skin = urlItem(needItem.icon);
    ui.txtPrice.text = needItem.cnt;
    ui.ckb.selected = this.marked.includes(itemIndex);
    ui.ckb.offAll(this);
    ui.ckb.on('change', () => this.toggle(itemIndex), this);
  }

  private toggle(itemIndex: number) {
    const { marked } = this;
    const others = marked.filter((index) => index !== itemIndex);
    this.marked = others.length < marked.length ? others : [...marked, itemIndex];
  }
}

register({ ShopAutoBuy });
