import { countDown } from '../../../core/Countdown';
import { all, getLang, once, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import type { BasePanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { timers } from '../../../engine/timers';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LimitLibaoInfo } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { FigureView } from '../../comp/role/FigureView';
import { HubStrip } from '../../comp/tabs/HubStrip';
import { ActivateEvent } from '../../mainUI/ActivateEvent';
import { bob, inOrder, type Pack, withEnds } from './limitPacks';

/** The packs come in parts. */
const [FIRST_PART, LAST_PART] = [0, 2];
const NONE = -1;

const DOTS = 5;
const DOT_STEP = 66;
const DOT_GAP = 16;

/** Two of the heroes who recommend the packs. */
const [TALL, MOON] = [1010, 1013];

/** Packs that are on offer for a short time, one at a time. A new one shows itself when the player is in the city. */
export class LimitGiftPanel extends panel({
  scene: 'ui/panel/limitGift/LimitGiftPanel.scene',
  res: ['ui/com/limitGift.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgScroll', 'imgTitle'),
    imgMoon: Node,
    figure: FigureView,
    ...all(Grid, 'item1', 'item2', 'item3', 'item4', 'item5'),
    ...all(Label, 'txtDiscount', 'txtLimit', 'txtTime'),
    txtDesc: HtmlText,
    ...all(Button, 'btnBuy', 'btnLeft', 'btnRight'),
    dots: rows(Node),
  },
}) {
  /** On offer; none while it is closed. */
  libaos: readonly Pack[] = [];
  curIndex = 0;
  /** What shows first. */
  targetID = NONE;
  /** Waits for a calm moment. */
  activateID = NONE;
  /** It had its moment, and has not been seen yet. */
  private offered = NONE;
  /** Parts that have come, until the last one has. */
  private coming: LimitLibaoInfo[] = [];
  private isAnew = false;
  /** The pack whose hero has come in last. */
  private greeted = NONE;
  private dots!: HubStrip;
  private heights: readonly number[] = [];
  private frames = 0;

  GC_LIMITLIBAO_QUERY(part: number, packs: readonly LimitLibaoInfo[], targetID: number) {
    if (part === FIRST_PART) {
      this.coming = [];
      this.isAnew = true;
    }
    this.coming.push(...packs);
    if (part !== LAST_PART) return 'not yet';
    const held = this.isAnew ? [] : this.libaos;
    const shown = this.libaos[this.curIndex]?.id;
    this.libaos = inOrder([...held, ...withEnds(this.coming)]);
    this.coming = [];
    this.isAnew = false;
    this.targetID = this.isToldAgain ? NONE : targetID;
    const placeOf = (id?: number) => this.libaos.findIndex((pack) => pack.id === id);
    this.curIndex = Math.max(0, placeOf(this.targetID) < 0 ? placeOf(shown) : placeOf(this.targetID));
    if (this.libaos.length) return;
    this.offered = NONE;
    if (this.isOpen) this.close();
    return 'settled';
  }

  GC_LIMITLIBAO_BUY(id: number) {
    if (id === this.activateID) this.activateID = NONE;
    if (id === this.offered) this.offered = NONE;
    const pack = this.libaos.find((one) => one.id === id);
    if (!pack) return;
    pack.cnt++;
    if (pack === this.libaos[this.curIndex] && pack.cnt >= pack.maxCnt) this.close();
  }

  /** A new pack is on offer. */
  activate(id: number) {
    this.activateID = id;
  }

  /** The calm moment has come. */
  popUp() {
    if (this.activateID !== NONE) this.offer(this.activateID);
    this.activateID = NONE;
  }

  /** Where the player has gone on before it came, it comes when he is back in the city. */
  override arrive(...answer: Parameters<BasePanel['arrive']>) {
    super.arrive(...answer);
    const { offered } = this;
    if (!this.isOpen && offered !== NONE) panels.TiangongPanel.popPanel = ['closure', () => this.offer(offered)];
    this.offered = NONE;
  }

  protected override init() {
    const { ui } = this;
    this.heights = this.bubbles.map(({ y }) => y);
    this.dots = new HubStrip(ui.dots);
    this.dots.onPick = (index) => this.turnTo(index);
    ui.btnLeft.onClick = () => this.turnTo(this.curIndex - 1);
    ui.btnRight.onClick = () => this.turnTo(this.curIndex + 1);
    once(ui.btnBuy, () => this.buy(), 'GC_BUY_CHECK');
  }

  protected override onShow() {
    this.greeted = this.libaos[this.curIndex]?.id ?? NONE;
    timers.everyFrames(1, this, this.swing);
  }

  protected override draw() {
    const { ui, libaos, curIndex } = this;
    const pack = libaos[curIndex];
    if (!pack) return;
    const { bg, title, zheKou, desc, cnt, maxCnt, buyItem, end, items } = pack;
    ui.imgBg.skin = `ui/com/limitGift/bg${bg}.png`;
    ui.imgScroll.skin = `ui/com/limitGift/huajuan${bg}.png`;
    ui.imgTitle.skin = `ui/cn/limitGift/title${title}.png`;
    ui.txtDiscount.text = `${zheKou}%`;
    ui.txtDesc.html = desc;
    ui.txtLimit.text = getLang('限购次数：{1}/{2}', [cnt, maxCnt]);
    seeFirst(ui.btnBuy, pack.id);
    ui.btnBuy.label = panels.PayHelper.getPrice(buyItem);
    countDown(ui.txtTime, end, { over: '已结束' });
    this.drawHero(pack);
    this.bubbles.forEach((slot, index) => {
      slot.data = items[index] ?? null;
      slot.visible = slot.data !== null;
    });
    ui.btnLeft.visible = curIndex > 0;
    ui.btnRight.visible = curIndex < libaos.length - 1;
    this.drawDots();
  }

  protected override onClose() {
    timers.clear(this, this.swing);
    this.libaos = [];
    this.coming = [];
    this.curIndex = 0;
  }

  private get bubbles() {
    const { item1, item2, item3, item4, item5 } = this.ui;
    return [item1, item2, item3, item4, item5];
  }

  private offer(id: number) {
    this.offered = id;
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1052, String(id));
  }

  private turnTo(index: number) {
    if (!this.libaos[index]) return;
    this.curIndex = index;
    this.redraw();
  }

  private buy() {
    const pack = this.libaos[this.curIndex];
    if (pack.cnt >= pack.maxCnt) FloatTip.add('购买次数已到上限');
    else if (pack.end <= Date.now()) FloatTip.add('已结束');
    else panels.PayHelper.payItem(pack.buyItem);
  }

  private drawHero({ id, body }: Pack) {
    const { figure, imgMoon } = this.ui;
    const first = id === this.greeted ? 'show' : undefined;
    figure.show(body ? { body, form: 'large', first, mirrored: body === MOON } : null);
    figure.setScale(body === TALL ? 0.8 : 1);
    imgMoon.visible = body === MOON;
  }

  private drawDots() {
    const { libaos, curIndex, ui } = this;
    ui.dots.width = Math.min(libaos.length, DOTS) * DOT_STEP - DOT_GAP;
    this.dots.show(
      libaos.map(({ id }) => ({ id, panelID: id, name: '', red: 0 })),
      curIndex,
    );
    ui.dots.scrollTo(Math.max(0, curIndex + 1 - DOTS));
  }

  private swing() {
    this.frames++;
    this.bubbles.forEach((slot, index) => {
      slot.y = this.heights[index] + bob(this.frames, index);
    });
  }
}

register({ LimitGiftPanel });
ActivateEvent.on(LimitGiftPanel, () => panels.LimitGiftPanel.popUp());
