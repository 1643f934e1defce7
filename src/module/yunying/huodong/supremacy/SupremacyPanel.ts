import { all, once, panel, register } from '../../../../core/screen';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { ItemData, SupremacyInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { PassTrack } from '../../../comp/feature/PassTrack';
import { ItemNum } from '../../../comp/item/ItemNum';
import { FigureView } from '../../../comp/role/FigureView';
import { buyRest } from '../../../popup/buyGoods';
import { firstOwed, tierOf } from './paidSteps';

const BOUGHT = 1;
const TITLE_PLACE = { x: 286, y: 355 };
/** The event whose title stands on the other side. */
const TURNED = 2384;
const TURNED_X = -30;

/** Where the list opens: at what can be claimed, else at the next step. */
export function openingStep({ list, nowValue, isBuy }: Pick<SupremacyInfo, 'list' | 'nowValue' | 'isBuy'>) {
  const steps = list.map(({ value, getflag }) => ({ need: value, getflag }));
  const owed = firstOwed(steps, nowValue, isBuy === BOUGHT);
  return Math.max(0, owed < 0 ? steps.findIndex(({ need }) => need > nowValue) : owed);
}

/** Rewards for the points of an event, more of them for whoever has paid. Points can be bought as well. */
export class SupremacyPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/supremacy/SupremacyPanel.scene',
    controls: {
      ...all(Image, 'imgBg', 'imgTitle'),
      ...all(Node, 'imgLock', 'imgBought'),
      ...all(Label, 'txtTime', 'txtPaid'),
      num: ItemNum,
      figure: FigureView,
      btnUnlock: Button,
      track: PassTrack,
    },
  },
  ActivityPage<SupremacyInfo>,
) {
  GC_ABS_SUPREMACY_QUERY(info: SupremacyInfo) {
    return this.take(info);
  }

  GC_ABS_SUPREMACY_HUOYUE_QUERY(absID: number, item: ItemData, price: number, most: number) {
    if (!this.isAbout(absID)) return;
    buyRest(item, price, most, (count) => MsgSender.CG_ABS_SUPREMACY_HUOYUE_BUY(absID, count));
  }

  /** Whoever has turned to another event buys nothing for the former one. */
  isAbout(absID: number) {
    return this.inStage() && absID === this.info.absID;
  }

  /** Whoever asks before he hears that it is paid is offered it no more. */
  isLocked(absID: number) {
    return this.isAbout(absID) && this.info.isBuy !== BOUGHT;
  }

  protected override init() {
    const { btnUnlock } = this.ui;
    btnUnlock.labelNode.fit = true;
    const answer = 'GC_ABS_SUPREMACY_BUY_DETAIL';
    once(btnUnlock, () => MsgSender.CG_ABS_SUPREMACY_BUY_DETAIL(this.info.absID), answer);
  }

  protected override onShow() {
    this.drawSteps();
    this.ui.track.scrollTo(openingStep(this.info));
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, body, bodyRate, px, py, panelID, isBuy, desc1, desc2 } = info;
    ui.imgBg.skin = `res/image/com/huodong/supremacy/bg/${ad}.png`;
    ui.imgTitle.skin = `res/image/cn/huodong/supremacy/font/${ad}.png`;
    ui.imgTitle.setPos(panelID === TURNED ? TURNED_X : TITLE_PLACE.x, TITLE_PLACE.y);
    ui.figure.show(body ? { body } : null);
    ui.figure.setPos(px, py).setScale(bodyRate / 100);
    ui.txtPaid.text = desc1;
    ui.btnUnlock.label = desc2;
    ui.btnUnlock.visible = isBuy !== BOUGHT;
    ui.imgLock.visible = isBuy !== BOUGHT;
    ui.imgBought.visible = isBuy === BOUGHT;
    this.drawHeader({ time: ui.txtTime }, { stays: true });
    this.drawPoints();
    this.drawSteps();
  }

  private drawPoints() {
    const { num } = this.ui;
    const { absID, canBuyProgress, progressItem, nowValue } = this.info;
    const canBuy = canBuyProgress !== 0;
    const ask = () => MsgSender.CG_ABS_SUPREMACY_HUOYUE_QUERY(absID);
    num.btnShowHide = canBuy;
    num.iconTipShow = !canBuy;
    num.btnAddFun = ask;
    num.bgClickFun = canBuy ? ask : undefined;
    num.data = progressItem;
    num.setText(nowValue);
  }

  private drawSteps() {
    const { absID, list, nowValue, isBuy } = this.info;
    const isBought = isBuy === BOUGHT;
    const tiers = list.map((step) => tierOf({ ...step, need: step.value }, nowValue, isBought));
    this.ui.track.show(
      { tiers, value: nowValue, isLocked: !isBought },
      {},
      {
        claim: (tier) => MsgSender.CG_ABS_SUPREMACY_GET(absID, list[tiers.indexOf(tier)].id),
        answer: 'GC_ABS_SUPREMACY_QUERY',
        unlock: true,
      },
    );
  }
}

register({ SupremacyPanel });
