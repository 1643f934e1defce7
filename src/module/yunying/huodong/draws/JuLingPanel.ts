import { attach } from '../../../../core/Attach';
import { getLang, once, panel, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { BR, font } from '../../../../core/text';
import { asPartOf, presses } from '../../../../engine/presses';
import { Button, HtmlText, Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { SpecialDropInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { Grids } from '../../../comp/grid/Grids';
import { ItemNum } from '../../../comp/item/ItemNum';

const GLOW = { effect: '$anniu3' };

/** What gathering drops during an event, and where that can be exchanged. */
export class JuLingPanel extends panel({
  scene: 'ui/panel/yunying/huodong/draws/JuLingPanel.scene',
  full: true,
  loading: true,
  controls: {
    btnBack: Button,
    btnGo: Button,
    imgBg: Image,
    txtTime: Label,
    txtDesc: HtmlText,
    items: Grids,
    numCost: ItemNum,
  },
}) {
  private info!: SpecialDropInfo;
  private end = 0;
  /** The exchange takes over when the event ends: it is asked for once, however often the page is drawn. */
  private hasEnded = false;

  GC_ABS_SPECIAL_DROP_QUERY(info: SpecialDropInfo) {
    this.info = info;
    this.end = Date.now() + info.leftTime * 1000;
  }

  override onRefresh() {
    MsgSender.CG_ABS_SPECIAL_DROP_QUERY(this.info.absID);
  }

  protected override init() {
    const { ui } = this;
    ui.btnBack.onClick = () => this.close();
    once(ui.btnGo, () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1020, ''));
    attach(ui.btnGo, 'glow', GLOW);
    ui.numCost.removeBtnAdd();
  }

  protected override onShow() {
    this.hasEnded = false;
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, showItems, specialDrop, specItem } = info;
    const name = font(`【${specialDrop}】`, '#54992f');
    ui.imgBg.skin = `res/image/com/huodong/huicui/${ad}.jpg`;
    ui.items.data = showItems;
    ui.numCost.data = specItem;
    ui.numCost.setCount(specItem.cnt);
    ui.txtDesc.html = [
      getLang('※ 活动期间，聚灵（含快速聚灵）有概率掉落{1}，可在限时兑换中使用{2}兑换超值奖励。', [name, name]),
      getLang('※ 活动结束后，{1}将会回收。', [name]),
    ].join(BR);
    drawHeader({ time: ui.txtTime }, info, this.end, { onEnd: () => this.redraw() });
    if (this.end <= Date.now()) this.toExchange();
  }

  private toExchange() {
    if (this.hasEnded) return;
    this.hasEnded = true;
    // Whoever looks at the event wants to see what follows it, as if he had pressed.
    asPartOf(presses.count, () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2343, ''), true);
  }
}

register({ JuLingPanel });
