import { setBarWidth } from '../../../core/display/bar';
import { urlIcon } from '../../../core/Skins';
import { all, controlsIn, getLang, panel, panels, register, rows, several } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData, ShopItemInfo, type UnionWarShopInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { Grid } from '../../comp/grid/Grid';
import { ItemNum } from '../../comp/item/ItemNum';
import { TabHost } from '../../comp/tabs/TabHost';

const WEEKLY = 1;
const EXP_WIDTH = 271;
const SHORT = '#ae3539';

const isSoldOut = ({ cnt, maxCnt }: UnionWarShopInfo) => cnt >= maxCnt;

/** What can still be had comes first. */
export const goodsOrder = (one: UnionWarShopInfo, other: UnionWarShopInfo) =>
  Number(isSoldOut(one)) - Number(isSoldOut(other)) || one.id - other.id;

const goodsControls = {
  grid: Grid,
  ...all(Label, 'txtName', 'txtLimit', 'txtPrice', 'txtDiscount'),
  imgPrice: Image,
  ...all(Node, 'imgBg', 'boxSoldOut', 'boxDiscount'),
  btnBuy: Button,
};

/** What jade buys for those whose clan goes to war. Its level opens more. */
export class ClanBattleShopPanel extends panel({
  scene: 'ui/panel/clan/clanBattle/ClanBattleShopPanel.scene',
  res: ['ui/com/clanBattle.atlas', 'ui/com/shop.atlas', 'ui/cn/clan.atlas'],
  name: 'clanBattleShopPanel',
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    list: rows(goodsControls),
    ...all(Label, 'txtLv', 'txtExp'),
    imgExp: Image,
    numJade: ItemNum,
    btnBack: Button,
  },
}) {
  private type = WEEKLY;
  private level = 0;
  private exp = { now: 0, next: 0 };
  private goods: readonly UnionWarShopInfo[] = [];
  private tabs!: TabHost;

  GC_UNION_WAR_SHOP_QUERY(type: number, level: number, now: number, next: number, goods: readonly UnionWarShopInfo[]) {
    this.type = type;
    this.level = level;
    this.exp = { now, next };
    this.goods = [...goods].sort(goodsOrder);
  }

  GC_UNION_WAR_SHOP_BUY(type: number, id: number, cnt: number) {
    if (type !== this.type) return;
    this.goods = this.goods.map((one) => (one.id === id ? Object.assign(one, { cnt }) : one)).sort(goodsOrder);
  }

  override askAgain() {
    MsgSender.CG_UNION_WAR_SHOP_QUERY(this.type);
  }

  protected override init() {
    const { ui } = this;
    const row = (label: string, type: number) => ({ label, ask: () => MsgSender.CG_UNION_WAR_SHOP_QUERY(type) });
    this.tabs = new TabHost(ui.tab, { rows: [row('每周限购', 1), row('终身限购', 2)], look: 'shop' });
    ui.list.renderHandler = (cell, _index, goods: UnionWarShopInfo) => this.drawGoods(cell, goods);
    ui.btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    set(this.ui.numJade, { data: ItemConst.ID_ZUANSHI, iconTipShow: true });
  }

  protected override draw() {
    const { ui, exp, tabs, type } = this;
    if (tabs.index !== type - 1) {
      tabs.show(type - 1);
      ui.list.scrollValue = 0;
    }
    ui.txtLv.text = getLang('等级：{1}', [this.level]);
    ui.txtExp.text = `${exp.now}/${exp.next}`;
    setBarWidth(ui.imgExp, exp.next > 0 ? EXP_WIDTH * Math.min(exp.now / exp.next, 1) : EXP_WIDTH);
    ui.list.array = this.goods;
  }

  private drawGoods(cell: Node, goods: UnionWarShopInfo) {
    const ui = controlsIn(cell, goodsControls);
    const { item, cost, discount, cnt, maxCnt, needLv } = goods;
    const isLocked = this.level < needLv;
    const isGone = isSoldOut(goods);
    ui.grid.data = item;
    set(ui.txtName, { fit: true, text: item.name });
    ui.imgPrice.skin = urlIcon(ItemConst.ID_ZUANSHI);
    set(ui.txtPrice, { fit: 'whole', text: txtNum(cost) });
    ui.boxDiscount.visible = discount > 0;
    ui.txtDiscount.text = getLang('{1}折', [discount]);
    const limit = getLang(this.type === WEEKLY ? '每周兑换:{1}' : '兑换:{1}', [`${cnt}/${maxCnt}`]);
    set(ui.txtLimit, {
      text: isLocked ? getLang('商店{1}级解锁', [needLv]) : limit,
      color: isLocked || isGone ? SHORT : '#86643d',
    });
    ui.boxSoldOut.visible = isGone && !isLocked;
    ui.btnBuy.visible = !isGone;
    // Why it can't be had stays red.
    for (const part of [ui.imgBg, ui.grid]) part.gray = isLocked || isGone;
    ui.btnBuy.onClick = () => (isLocked ? FloatTip.add('商品未解锁') : this.buy(goods));
  }

  private buy({ id, item, cost, cnt, maxCnt, needLv, discount }: UnionWarShopInfo) {
    const jade = ItemConst.ID_ZUANSHI;
    const needItem = set(new ItemData(), { id: jade, icon: jade, cnt: cost });
    const limits = { nowBuy: cnt, maxCanBuy: maxCnt, limitBuy: needLv, zhekou: discount };
    const nowItemCnt = BagModel.getCountByID(jade);
    const goods = set(new ShopItemInfo(), { itemData: item, needItem, nowItemCnt, ...limits });
    const { type } = this;
    panels.CommonBuyPanel.open(goods, (count) => MsgSender.CG_UNION_WAR_SHOP_BUY(type, id, count));
  }
}

register({ ClanBattleShopPanel });
