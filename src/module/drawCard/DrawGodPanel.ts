import { setBarWidth } from '../../core/display/bar';
import { urlItem } from '../../core/Skins';
import { Area, all, getLang, onceAtATime, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { ShopId } from '../../core/tables/ShopId';
import { numberToChinese } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { BagModel } from '../../data/BagModel';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { DrawCardInfo, DrawResult, ItemData } from '../../net/wire/records';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';
import { GuideManager } from '../guide/GuideManager';
import { DrawType, ONE, priceOf, TEN } from './drawRules';

const { DRAW_TYPE4, DRAW_TYPE5, DRAW_TYPE6 } = DrawType;
const NO_CAMP = -1;
const ANSWER = 'GC_DRAWCARD_DRAW_LIST';

/** So many of the item that the draws bring are a whole. */
const WHOLE = 100;
const BAR_WIDTH = 70;

const chosenLook = {
  ...{ skin: 'ui/com/drawCard/zh_select_sanjie2.png', labelColors: '#282828', labelStrokeColor: '#fbf5dc' },
};
const usualLook = {
  ...{ skin: 'ui/com/drawCard/zh_select_sanjie.png', labelColors: '#fff8df', labelStrokeColor: '#282828' },
};

/** Draws heroes of a camp that the player chooses. */
export class DrawGodPanel extends panel(
  {
    scene: 'ui/panel/drawCard/DrawGodPanel.scene',
    res: ['ui/com/drawCard.atlas'],
    name: 'drawGod',
    controls: {
      ...all(FigureView, 'figure4', 'figure5', 'figure6'),
      ...all(Button, 'btnCamp4', 'btnCamp5', 'btnCamp6', 'btnOne', 'btnTen', 'btnRule'),
      ...all(Image, 'imgDes', 'imgCost1', 'imgCost2', 'imgWish', 'imgWishBar'),
      ...all(ItemNum, 'numTicket', 'numWish'),
      ...all(Label, 'txtCost1', 'txtCost2', 'txtWish'),
      btnRecommend: Area,
      btnShop: Area,
      ...all(Node, 'redTen', 'redRecommend'),
    },
  },
  SubPanel,
) {
  private data!: DrawCardInfo;
  private selectCamp: number = NO_CAMP;
  private costType = ONE;
  /** False while a draw has no answer yet: the camp stays chosen then, though the page may close and open again. */
  private needClear = true;
  private fenjieList: ItemData[] = [];

  override open(info: DrawCardInfo) {
    this.data = info;
    super.open(info);
  }

  setData(_drawType: number, _unused: number, _isFirst: number, items: readonly ItemData[]) {
    this.fenjieList.push(...items);
  }

  startDraw(results: readonly DrawResult[]) {
    const won = results.flatMap(({ itemData }) => itemData ?? []);
    const cost = this.ticketFor(this.costType);
    const again = onceAtATime(this, () => this.tryDraw(this.costType, 0), ANSWER);
    const onClose = () => {
      this.needClear = true;
      this.redraw();
    };
    panels.CommonRewardPanel.show([...won, ...this.fenjieList], onClose, '', false, ['再来一次', cost, again]);
    this.fenjieList = [];
  }

  protected override init() {
    const { ui } = this;
    ui.btnOne.onClick = onceAtATime(this, () => this.tryDraw(ONE, 1), ANSWER);
    ui.btnTen.onClick = onceAtATime(this, () => this.tryDraw(TEN, 1), ANSWER);
    PanelLinks.bind(ui, {
      btnCamp4: () => this.choose(DRAW_TYPE4),
      btnCamp5: () => this.choose(DRAW_TYPE5),
      btnCamp6: () => this.choose(DRAW_TYPE6),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE729),
      btnRecommend: () => panels.RecommendMainPanel.show(PanelId.PANEL_ID_1053),
      btnShop: () => {
        panels.ShopPanel.close();
        MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1017, String(ShopId.TYPE_QIYUAN));
      },
    });
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    const { ui } = this;
    ui.figure4.show({ body: 601114 });
    ui.figure5.show({ body: 601116 });
    ui.figure6.show({ body: 601115 });
    for (const count of [ui.numTicket, ui.numWish]) count.iconTipShow = true;
    this.choose(this.selectCamp);
    GuideManager.check(GuideEvent.DRAWCARD_SANJIE_OPEN);
  }

  protected override draw() {
    const { ui, data, selectCamp } = this;
    const { useItem1, useItem2, yunXiRed } = data;
    ui.numTicket.data = useItem1;
    ui.numWish.data = ItemConst.ID_111;
    const wishes = BagModel.getCountByID(ItemConst.ID_111);
    ui.imgWish.skin = urlItem(ItemConst.ICON_111);
    setBarWidth(ui.imgWishBar, BAR_WIDTH * Math.min(wishes / WHOLE, 1));
    ui.txtWish.text = `${wishes}/${WHOLE}`;
    ui.btnOne.label = getLang('召唤{1}次', [numberToChinese(useItem1.cnt)]);
    ui.btnTen.label = getLang('召唤{1}次', [numberToChinese(useItem2.cnt)]);
    ui.imgDes.skin = `ui/cn/drawCard/frame_des_3${selectCamp === NO_CAMP ? '_0' : ''}.png`;
    [ui.btnCamp4, ui.btnCamp5, ui.btnCamp6].forEach((button, index) => {
      set(button, index + DRAW_TYPE4 === selectCamp ? chosenLook : usualLook);
    });
    this.drawPrice(ui.imgCost1, ui.txtCost1, useItem1);
    this.drawPrice(ui.imgCost2, ui.txtCost2, useItem2);
    ui.redTen.visible = BagModel.enough(useItem2);
    ui.redRecommend.visible = yunXiRed > 0;
  }

  protected override onClose() {
    if (this.needClear) this.selectCamp = NO_CAMP;
    this.needClear = true;
  }

  private drawPrice(image: Image, label: Label, ticket: ItemData) {
    const { icon, text, color } = priceOf(ticket, undefined);
    image.skin = urlItem(icon);
    set(label, { text, color });
  }

  private ticketFor(count: number) {
    return count === TEN ? this.data.useItem2 : this.data.useItem1;
  }

  private choose(camp: number) {
    const { figure4, figure5, figure6 } = this.ui;
    this.selectCamp = camp;
    [figure4, figure5, figure6][camp - DRAW_TYPE4]?.play('show');
    this.redraw();
  }

  /** `origin` 1 are the page's own buttons. */
  private tryDraw(count: number, origin: number) {
    const ticket = this.ticketFor(count);
    if (this.selectCamp === NO_CAMP) FloatTip.add('请先点击妖、众、仙进行阵营选择');
    else if (!BagModel.enough(ticket)) MsgSender.CG_ITEM_PATH(ticket.id);
    else {
      this.costType = count;
      this.needClear = false;
      MsgSender.CG_DRAWCARD_DRAW(this.selectCamp, count, origin);
    }
  }
}

register({ DrawGodPanel });
