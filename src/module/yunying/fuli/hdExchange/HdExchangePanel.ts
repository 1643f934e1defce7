import { growRows } from '../../../../core/display/list';
import { enter } from '../../../../core/Entrance';
import { panel, register, rows } from '../../../../core/screen';
import { toDayHour } from '../../../../core/text';
import { HtmlText, Node } from '../../../../engine/ui';
import { type AbsShopItem, ItemData } from '../../../../net/wire/records';
import { GoodsRow } from '../../../comp/feature/GoodsRow';
import { ItemNum } from '../../../comp/item/ItemNum';
import { FigureView } from '../../../comp/role/FigureView';
import { AbsShopPage } from '../../packs/AbsShopPage';
import { isSoldOut } from '../../packs/packs';

const COLOR = '#c79c2d';
const ENTRANCE = 1.2;

/** Things to be had for what an event gives. */
export class HdExchangePanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/hdExchange/HdExchangePanel.scene',
    controls: {
      list: rows(GoodsRow),
      boxDesc: Node,
      txtDesc: HtmlText,
      num: ItemNum,
      boxFigure: Node,
      figure: FigureView,
    },
  },
  AbsShopPage,
) {
  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    this.ui.num.iconTipShow = true;
    this.ui.list.renderHandler = (card: GoodsRow, _index, pack: AbsShopItem) => this.drawPack(card, pack);
  }

  protected override onShow() {
    super.onShow();
    enter(this.ui.boxFigure, { scale: ENTRANCE }, { ms: 100, scale: 1 });
    this.redraw();
    this.ui.list.settle();
    growRows(this.ui.list);
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, body, desc, showItem, list } = info;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    if (ad > 0) ui.imgBg.skin = `ui/cn/fuli/hdExchage/bg${ad}.jpg`;
    ui.figure.show(body ? { body, first: 'show' } : null);
    ui.boxDesc.visible = desc !== '';
    ui.txtDesc.color = COLOR;
    ui.txtDesc.html = desc;
    ui.num.visible = showItem !== null;
    if (showItem) {
      ui.num.data = showItem;
      ui.num.setCount(showItem.cnt);
    }
    ui.list.array = list;
  }

  private drawPack(card: GoodsRow, pack: AbsShopItem) {
    const { id, name, items, useItem, curCnt, maxCnt, zhekou } = pack;
    const goods = {
      ...{ itemData: items[0] ?? new ItemData(), needItem: useItem ?? new ItemData(), zhekou },
      ...{ nowBuy: curCnt, maxCanBuy: maxCnt, limitBuy: 1 },
    };
    const buy = (count: number) => this.buy(id, count);
    const owned = this.info.showItem?.cnt ?? 0;
    const limitColor = isSoldOut(pack) ? '#d45d55' : '#666666';
    card.show(goods, { buy, answer: 'GC_ABS_SHOP_QUERY', name, owned, limitColor });
  }
}

register({ HdExchangePanel });
