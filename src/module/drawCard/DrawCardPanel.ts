import { attach } from '../../core/Attach';
import { askOnce } from '../../core/askOnce';
import { countDown } from '../../core/Countdown';
import { urlItem } from '../../core/Skins';
import { Area, all, getLang, hold, onceAtATime, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { endOfPhase, esc, toClockHMS } from '../../core/text';
import { SubPanel } from '../../core/ui/BasePanel';
import { takeOffer } from '../../core/ui/offers';
import { BagModel } from '../../data/BagModel';
import { frame } from '../../engine/frame';
import { set } from '../../engine/set';
import { tweens } from '../../engine/tweens';
import { Button, CheckBox, Image, Label, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { DrawCardInfo, DrawResult, ItemData } from '../../net/wire/records';
import { showSkip } from '../comp/contest/showSkip';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';
import { GuideManager } from '../guide/GuideManager';
import { DrawType, drawPrice, isFree, mergeItems, ONE, TEN, takesJade } from './drawRules';
import { shakeOnAndOff, showScore } from './scoreBox';

const { DRAW_TYPE1, DRAW_TYPE11 } = DrawType;

/** What tells the two tickets apart. */
const dressings = {
  [DRAW_TYPE1]: {
    ticket: ItemConst.ID_501,
    figures: [601113, 601112, 601111],
    picture: 1,
    plate: '',
    help: HelpType.HELP_TYPE1,
  },
  [DRAW_TYPE11]: {
    ticket: ItemConst.ID_503,
    figures: [601118, 601117],
    picture: 2,
    plate: '2',
    help: HelpType.HELP_TYPE233,
  },
};

/** So long after a draw the buttons take the next tap. */
const REST_MS = 1000;
const OFFER_GLOW = { effect: 600004 };
const ANSWER = 'GC_DRAWCARD_DRAW_LIST';

/** Draws heroes for tickets: those of destiny, which jade can buy, or those that friends give. */
export class DrawCardPanel extends panel(
  {
    scene: 'ui/panel/drawCard/DrawCardPanel.scene',
    res: ['ui/cn/drawCard.atlas', 'ui/com/drawCard.atlas'],
    name: 'drawCard',
    full: true,
    loading: true,
    controls: {
      ...all(FigureView, 'figure1', 'figure2', 'figure3'),
      ...all(Image, 'imgDes', 'imgPlate1', 'imgPlate2', 'imgCost1', 'imgCost2', 'imgScore'),
      ...all(ItemNum, 'numTicket', 'numJade'),
      ...all(Button, 'btnOne', 'btnTen', 'btnRule'),
      ...all(Label, 'txtCost1', 'txtCost2', 'txtFree', 'txtScore'),
      boxFull: Node,
      ...all(Area, 'btnRecommend', 'btnOffer', 'boxScore'),
      ...all(Node, 'redOne', 'redTen', 'redRecommend', 'redScore'),
      ckbSkip: CheckBox,
    },
  },
  SubPanel,
) {
  private data!: DrawCardInfo;
  private drawType: keyof typeof dressings = DRAW_TYPE1;
  private lastTime = Number.NEGATIVE_INFINITY;
  /** The next free draw. */
  private leftTime = -1;
  /** What heroes of low quality were turned into since the last reveal. */
  private fenjieList: ItemData[] = [];
  private isFirst = 0;
  /** The player is asked for his opinion once he has seen what he got. */
  private scoreList: readonly ItemData[] | undefined;

  override open(info: DrawCardInfo) {
    this.data = info;
    this.drawType = info.drawType === DRAW_TYPE11 ? DRAW_TYPE11 : DRAW_TYPE1;
    this.leftTime = endOfPhase(info.leftFreeTime, 1);
    super.open(info);
  }

  setData(_drawType: number, _unused: number, isFirst: number, items: readonly ItemData[]) {
    this.isFirst = isFirst;
    this.fenjieList.push(...items);
  }

  startDraw(results: readonly DrawResult[]) {
    const { data, drawType } = this;
    const isFirst = panels.DrawCardScorePanel.inStage() ? 0 : this.isFirst;
    const onBack = () => this.redraw();
    const onEnd = () => this.showRest();
    GuideManager.check(GuideEvent.DRAWCARD_END);
    panels.DrawCardList.open(
      ...([results, drawType, data.useItem2, data.buyCost2] as const),
      ...([isFirst, true, null, onBack, onEnd, data.isSkipAni] as const),
    );
  }

  GC_DRAWCARD_SETSKIP(isSkip: number) {
    if (!this.inStage()) return;
    this.data.isSkipAni = isSkip;
    this.redraw();
  }

  GC_HW_GAME_SCORE_QUERY(items: readonly ItemData[]) {
    this.scoreList = items;
  }

  protected override init() {
    const { ui } = this;
    // One button waits for the answer to the other.
    ui.btnOne.onClick = onceAtATime(this, () => this.tryDraw(ONE), ANSWER);
    ui.btnTen.onClick = onceAtATime(this, () => this.tryDraw(TEN), ANSWER);
    PanelLinks.bind(ui, {
      btnRule: () => panels.RulePanel.show(dressings[this.drawType].help),
      btnRecommend: () => panels.RecommendMainPanel.show(PanelId.PANEL_ID_1053),
      btnOffer: () => panels.HdShopPanel.openByDrawCard(),
      boxScore: () => MsgSender.CG_DRAWCARD_HUANLING_QUERY(),
    });
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    const { numTicket, numJade } = this.ui;
    numTicket.iconTipShow = true;
    numJade.iconTipShow = true;
    GuideManager.check(GuideEvent.DRAWCARD_OPEN);
    panels.DrawCardList.loadFx();
    shakeOnAndOff(this.ui.boxFull);
  }

  protected override draw() {
    const { ui, data, drawType } = this;
    const isDestiny = drawType === DRAW_TYPE1;
    const { ticket, figures, picture, plate } = dressings[drawType];
    [ui.figure1, ui.figure2, ui.figure3].forEach((figure, index) => {
      figure.show(figures[index] ? { body: figures[index] } : null);
    });
    ui.imgDes.skin = `ui/cn/drawCard/frame_des_${picture}.png`;
    ui.numTicket.data = ticket;
    ui.numJade.data = ItemConst.ID_ZUANSHI;
    ui.numJade.visible = isDestiny;
    for (const image of [ui.imgPlate1, ui.imgPlate2]) image.skin = `ui/com/drawCard/zh_frame_huobi${plate}.png`;
    this.drawPrices();
    ui.btnOffer.visible = isDestiny && data.isShowTeHui > 0;
    attach(ui.btnOffer, 'glow', ui.btnOffer.visible && OFFER_GLOW);
    ui.redOne.visible = data.leftFreeCnt > 0;
    ui.redTen.visible = BagModel.enough(data.useItem2);
    ui.redRecommend.visible = data.yunXiRed > 0;
    const setSkip = (isOn: boolean) => MsgSender.CG_DRAWCARD_SETSKIP(Number(isOn));
    showSkip(ui.ckbSkip, { isOn: data.isSkipAni > 0, refusal: '', send: setSkip, answer: 'GC_DRAWCARD_SETSKIP' });
    this.drawFreeTime(isDestiny && data.leftFreeCnt <= 0);
    showScore(ui, data);
  }

  protected override onClose() {
    this.fenjieList = [];
    tweens.stop(this.ui.boxFull);
  }

  private drawPrices() {
    const { ui, data } = this;
    const places = [
      [ui.imgCost1, ui.txtCost1, ONE],
      [ui.imgCost2, ui.txtCost2, TEN],
    ] as const;
    for (const [image, label, count] of places) {
      const { icon, text, color } = drawPrice(data, count);
      image.skin = icon ? urlItem(icon) : '';
      set(label, { text, color });
    }
  }

  /** When the next draw is free; then the server is asked what there is. */
  private drawFreeTime(isShown: boolean) {
    const { txtFree } = this.ui;
    txtFree.visible = isShown;
    const onEnd = () => panels.DrawCardMainPanel.onRefresh();
    countDown(txtFree, isShown ? this.leftTime : -1, { text: '免费:', format: toClockHMS, onEnd });
  }

  private tryDraw(count: number) {
    const { data, drawType } = this;
    if (frame.now - this.lastTime < REST_MS) return;
    this.lastTime = frame.now;
    const draw = () => {
      MsgSender.CG_DRAWCARD_DRAW(drawType, count, 1);
      hold(this, ANSWER);
    };
    if (takesJade(data, count)) return askOnce('draw for jade', this.questionFor(count), draw);
    if (count === TEN && drawType === DRAW_TYPE1) GuideManager.check(GuideEvent.DRAWCARD_BTN10);
    if (isFree(data, count)) takeOffer(this, data, draw);
    else draw();
  }

  private questionFor(count: number) {
    const { useItem1, useItem2, buyCost1, buyCost2 } = this.data;
    if (count === ONE) return getLang('是否花费{1}仙玉兑换1张{2}', [buyCost1, esc(useItem1.name)]);
    return getLang('是否花费{1}仙玉兑换{2}张{3}', [buyCost2, 10, esc(useItem2.name)]);
  }

  /** After the reveal: what became of the heroes whom nobody needs, and then the question for the player's opinion. */
  private showRest() {
    const items = mergeItems(this.fenjieList);
    this.fenjieList = [];
    const next = () => {
      const { scoreList } = this;
      this.scoreList = undefined;
      if (scoreList) panels.ScoreGiftPanel.open(scoreList);
    };
    if (items.length) panels.CommonRewardPanel.show(items, next, '（良品英雄自动分解）');
    else next();
  }
}

register({ DrawCardPanel });
