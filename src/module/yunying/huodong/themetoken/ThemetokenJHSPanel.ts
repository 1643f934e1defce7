import { countDown } from '../../../../core/Countdown';
import { all, getLang, panel, panels, register } from '../../../../core/screen';
import { getStamp } from '../../../../core/text';
import { forgetAnswers } from '../../../../core/ui/askAgain';
import type { BasePanel } from '../../../../core/ui/BasePanel';
import { Image, Label } from '../../../../engine/ui';
import type { Messages } from '../../../../net/wire/messages';
import { BuyItem, type ItemData } from '../../../../net/wire/records';
import { PriceButton } from '../../../comp/feature/PriceButton';
import { GridList } from '../../../comp/grid/GridList';
import { showCentred } from '../../../comp/grid/showCentred';
import { ACT_TYPE1, ACT_TYPE2, type Act, tokenActs } from './tokenActs';

interface Offer {
  now: readonly ItemData[];
  later: readonly ItemData[];
  buyItem: BuyItem;
  /** Points for servers that are new. */
  bonus: number;
  end: number;
}

/** Unlocks the paid rewards of a pass, and tells what that brings. */
export class ThemetokenJHSPanel extends panel({
  scene: 'ui/panel/yunying/huodong/themetoken/ThemetokenJHSPanel.scene',
  mask: 0.6,
  dialog: true,
  closeRefresh: true,
  controls: {
    imgBg: Image,
    ...all(Label, 'txtNow', 'txtLater', 'txtBonus', 'txtPoints', 'txtTime'),
    ...all(GridList, 'now', 'later'),
    price: PriceButton,
  },
}) {
  private actType: Act = ACT_TYPE1;
  private ad = 0;
  private isUnlocked = false;
  private offer: Offer = { now: [], later: [], buyItem: new BuyItem(), bonus: 0, end: -1 };

  /** Asks for it; it opens with the answer. */
  show(actType: Act, ad: number, isUnlocked: boolean) {
    this.actType = actType;
    this.ad = ad;
    this.isUnlocked = isUnlocked;
    tokenActs[actType].ask(tokenActs[actType].unlockType);
  }

  GC_THEMETOKEN_JHS_QUERY(...[now, later, buyItem, bonus, left]: Messages['GC_THEMETOKEN_JHS_QUERY']) {
    return this.take(ACT_TYPE1, { now, later, buyItem, bonus, end: getStamp(left) });
  }

  GC_GCLD_FLAG_JHS_QUERY(...[now, later, buyItem, bonus, start, end]: Messages['GC_GCLD_FLAG_JHS_QUERY']) {
    return this.take(ACT_TYPE2, { now, later, buyItem, bonus, end: getStamp(end - start) });
  }

  GC_THEMETOKEN_JHS_BUY() {
    this.finish(ACT_TYPE1);
  }

  GC_GCLD_FLAG_JHS_BUY() {
    this.finish(ACT_TYPE2);
  }

  /** The pass has been unlocked. Whoever comes back from paying may never hear that by itself. */
  withdraw(actType: Act) {
    if (actType !== this.actType || this.isUnlocked) return;
    // He may have asked for this again before he knew.
    this.isUnlocked = true;
    this.close();
  }

  /**
   * This and the pass are asked for by the same message, and only what was asked last counts. After a lost connection that
   * is the pass: it knows whether this is still to be had.
   */
  override arrive(...told: Parameters<BasePanel['arrive']>) {
    super.arrive(...told);
    forgetAnswers(this);
  }

  /** What the pass had asked before counts no more, though it may be paid by now: it asks once more. */
  protected override onShow() {
    panels.ThemetokenPanel.askAgain();
  }

  protected override draw() {
    const { ui, actType, ad, isUnlocked, offer } = this;
    const { now, later } = tokenActs[actType];
    ui.imgBg.skin = `res/image/com/huodong/themetoken/buyBg_${ad}.png`;
    ui.txtNow.text = now;
    ui.txtLater.text = later;
    ui.txtBonus.text = offer.bonus ? '新服额外补偿： ' : '';
    ui.txtPoints.text = offer.bonus ? getLang('{1}仙令积分 ', [offer.bonus]) : '';
    showCentred(ui.now, offer.now);
    ui.later.data = offer.later;
    ui.price.visible = !isUnlocked;
    ui.price.show({ buyItem: offer.buyItem });
    countDown(ui.txtTime, offer.end, { text: '剩余时间：{1}' });
  }

  private take(actType: Act, offer: Offer) {
    if (actType !== this.actType) return 'not yet';
    this.offer = offer;
  }

  private finish(actType: Act) {
    if (actType !== this.actType) return;
    this.isUnlocked = true;
    // The pass asks anew when this closes.
    if (this.isOpen) this.close();
    else panels.ThemetokenPanel.askAgain();
  }
}

register({ ThemetokenJHSPanel });
