import { attach } from '../../../../core/Attach';
import { Area, all, getLang, panel, panels, register, several } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { font } from '../../../../core/text';
import { takeOffer } from '../../../../core/ui/offers';
import { BagModel } from '../../../../data/BagModel';
import { timers } from '../../../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../../../engine/ui';
import { ItemConst } from '../../../../net/ItemConst';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { AbsTianciGiftInfo } from '../../../../net/wire/records';
import { type ActivityHeader, drawHeader } from '../../../comp/activity/header';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { TianciGrid } from '../tianci/TianciGrid';

const SLOTS = 10;
const MOST_ROUNDS = 3;
const STEP_MS = 50;
const REST_MS = 300;
const IDLE_MS = 1000;
const GLOW = { effect: '$anniu3' };
const colors = { enough: '#24a241', short: '#ad2b45' };

interface GiftInfo extends ActivityHeader {
  absID: number;
  gifts: AbsTianciGiftInfo[];
  nowCharge: number;
  leftCnt: number;
  /** What a draw costs; 0 if it is free. */
  diamonds: number;
  desc: string;
  chargeDesc: string;
}

/** How far the light runs from the first slot: some whole rounds, and on to the one that was won. */
export const stepsTo = (slot: number, rounds: number) => SLOTS * rounds + slot - 1;

/** Ten blessings, each to be won once. A light runs round them and stops at the one that was won. */
export class TianciPanel extends panel({
  scene: 'ui/panel/yunying/huodong/draws/TianciPanel.scene',
  full: true,
  loading: true,
  controls: {
    ...all(Button, 'btnBack', 'btnDraw', 'btnRules'),
    slots: several(10, Area, TianciGrid),
    ...all(Node, 'boxDraw', 'imgDone', 'imgDiamond'),
    ...all(HtmlText, 'txtCharge', 'txtDesc', 'txtLeft', 'txtDraw'),
    txtTime: Label,
    imgBg: Image,
  },
}) {
  private info!: GiftInfo;
  private end = 0;
  private lit = 0;
  private readonly run = new DrawRun<number>(this, {
    play: (slot, done) => this.runTo(slot, done),
    show: (slot) => {
      this.light(slot - 1);
      const gift = this.info.gifts[slot - 1];
      if (gift) panels.CommonRewardPanel.show([gift.item]);
      this.redraw();
    },
    answer: 'GC_ABS_TIANCI_GIFT_DRAW',
  });

  GC_ABS_TIANCI_GIFT_QUERY(...message: Messages['GC_ABS_TIANCI_GIFT_QUERY']) {
    const [absID, leftTime, ad, , gifts, , nowCharge, leftCnt, diamonds, helpMiscID, desc, chargeDesc] = message;
    this.info = { absID, ad, gifts, nowCharge, leftCnt, diamonds, helpMiscID, desc, chargeDesc };
    this.end = Date.now() + leftTime * 1000;
  }

  GC_ABS_TIANCI_GIFT_DRAW(absID: number, slot: number, leftCnt: number, diamonds: number) {
    const { info } = this;
    if (!this.inStage() || info.absID !== absID) return 'settled';
    const gifts = info.gifts.map((gift, index) => (index === slot - 1 ? { ...gift, isGet: 1 } : gift));
    this.info = { ...info, leftCnt, diamonds, gifts };
    this.run.take(slot);
  }

  override askAgain() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2338, String(this.info.absID));
  }

  protected override init() {
    const { ui } = this;
    ui.btnBack.onClick = () => this.close();
    this.redrawOn(() => BagModel.version);
    const draw = () => MsgSender.CG_ABS_TIANCI_GIFT_DRAW(this.info.absID);
    ui.btnDraw.onClick = () => this.run.ask(() => takeOffer(this, this.info, draw));
  }

  protected override onShow() {
    const walk = () => {
      if (!this.run.isPlaying) this.light((this.lit + 1) % SLOTS);
    };
    timers.loop(IDLE_MS, this, walk, { key: 'walk', now: true });
  }

  protected override draw() {
    const { ui, info, run } = this;
    const { ad, gifts, nowCharge, leftCnt, diamonds, desc, chargeDesc } = info;
    drawHeader({ time: ui.txtTime, rules: ui.btnRules }, info, this.end);
    const isDone = gifts.every(({ isGet }) => isGet === 1);
    ui.imgBg.skin = `res/image/com/huodong/tianci/${ad}.jpg`;
    ui.txtCharge.html = getLang(chargeDesc, [nowCharge]);
    ui.txtDesc.html = isDone ? '' : desc;
    // What was won shows when the light has come to it.
    if (!run.isPlaying) {
      ui.slots.children.forEach((slot, index) => {
        (slot as TianciGrid).showGift(gifts[index]);
      });
    }
    ui.imgDone.visible = isDone;
    ui.boxDraw.visible = !isDone;
    ui.btnDraw.gray = leftCnt === 0;
    attach(ui.btnDraw, 'glow', leftCnt > 0 && GLOW);
    const canPay = BagModel.getCountByID(ItemConst.ID_ZUANSHI) >= diamonds;
    const price = font(diamonds, canPay ? colors.enough : colors.short);
    ui.imgDiamond.visible = diamonds > 0;
    ui.txtDraw.html = diamonds ? getLang('{1}&nbsp;赐福', [price]) : getLang('赐福');
    ui.txtLeft.html = getLang('剩余次数：{1}', [font(leftCnt, leftCnt ? colors.enough : colors.short)]);
  }

  private light(place: number) {
    this.lit = place;
    this.ui.slots.children.forEach((slot, index) => {
      (slot as TianciGrid).isLit = index === place;
    });
  }

  private runTo(slot: number, done: () => void) {
    const { run } = this;
    let steps = stepsTo(slot, 1 + Math.floor(Math.random() * MOST_ROUNDS));
    const step = () => {
      if (steps-- > 0) return this.light((this.lit + 1) % SLOTS);
      timers.clear(run, 'step');
      timers.once(REST_MS, run, done);
    };
    this.light(0);
    timers.loop(STEP_MS, run, step, { key: 'step', catchUp: true });
    return () => timers.clearAll(run);
  }
}

register({ TianciPanel });
