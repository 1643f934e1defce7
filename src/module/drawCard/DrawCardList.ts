import { Global } from '../../core/Global';
import { ResCache, ResType } from '../../core/ResCache';
import { SoundManager } from '../../core/SoundManager';
import { Area, follow, hold, once, panel, panels, register, several } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { BagModel } from '../../data/BagModel';
import { awaitFiles } from '../../engine/awaitFiles';
import type { Press } from '../../engine/input';
import { Timeline } from '../../engine/timeline';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { DrawResult, ItemData } from '../../net/wire/records';
import { FigureView } from '../comp/role/FigureView';
import { GuideManager } from '../guide/GuideManager';
import { cardPictures, DrawCardItem } from './DrawCardItem';
import { TEN } from './drawRules';
import { AT_ONCE, isGood, Reveal } from './Reveal';
import { drawTenMore, type Offer, showPrice } from './tenMore';

const HALL = 601040;
const MUSIC = 110;
const INTRO_SOUND = 114;
const SHORT_SOUND = 111;
/** From one card to the next. */
const STEP_MS = 100;
/** So long they wait for their pictures. */
const LONGEST_WAIT_MS = 1500;

const ANSWER = 'GC_DRAWCARD_DRAW_LIST';

type Callback = (() => void) | null;

/** Shows who has been drawn, card by card. */
export class DrawCardList extends panel({
  scene: 'ui/panel/drawCard/DrawCardList.scene',
  res: ['ui/com/drawCard.atlas'],
  name: 'drawCardList',
  full: true,
  rises: true,
  loading: true,
  controls: {
    hall: FigureView,
    boxOne: several(1, Area, DrawCardItem),
    boxTen: several(10, Area, DrawCardItem),
    txtTap: Node,
    txtClose: Node,
    boxBar: Area,
    btnOK: Button,
    btnAgain: Button,
    imgCost: Image,
    txtCost: Label,
  },
}) {
  private data: readonly DrawResult[] = [];
  private type = 0;
  private offer: Offer | undefined;
  private isFirst = false;
  private showNextBtn = false;
  private showFun: Callback = null;
  private backFun: Callback = null;
  private endFun: Callback = null;
  private isSkinAni = true;

  private reveal: Reveal | undefined;
  /** These cards follow others that were just looked at. */
  private isClickNext = false;
  private readonly pulse = new Timeline();
  /** Where the button stands that has another beside it. */
  private besideX = 0;

  /**
   * `type` is the kind of draw, 0 for draws by the thousand, -1 to show all cards at once. Whoever has drawn need not
   * look after the music.
   */
  override open(
    data: readonly DrawResult[],
    type: number,
    item: ItemData | null = null,
    cost = 0,
    isFirst = 0,
    showNextBtn = false,
    showFun: Callback = null,
    backFun: Callback = null,
    endFun: Callback = null,
    isSkinAni = 1,
  ) {
    const shown = data.filter(({ heroSimple }) => heroSimple !== null).slice(0, 10);
    if (!shown.length) {
      endFun?.();
      return;
    }
    const offer = item && shown.length > 1 ? { type, item, cost } : undefined;
    this.data = shown;
    this.type = type;
    this.offer = offer;
    this.showNextBtn = showNextBtn;
    this.showFun = showFun;
    this.backFun = backFun;
    this.endFun = endFun;
    this.isFirst = isFirst > 0;
    this.isSkinAni = isSkinAni > 0;
    super.open();
  }

  /** Lets the hall be there when it is needed, and the cards. */
  loadFx() {
    this.prepare();
    ResCache.checkRes(Global.getSpineData(HALL), ResType.SPINE);
  }

  protected override init() {
    const { ui } = this;
    this.besideX = ui.btnOK.x;
    this.pulse.to(ui.txtTap, { alpha: 1 }, 1000).to(ui.txtTap, { alpha: 0.5 }, 1000);
    this.onClick = () => this.onTap();
    ui.boxBar.onClick = (press: Press) => press.stop();
    ui.btnOK.onClick = () => this.close();
    once(ui.btnAgain, () => this.drawAgain(), ANSWER);
    follow(
      ui.txtCost,
      () => BagModel.version,
      () => this.drawPrice(),
    );
  }

  protected override onShow() {
    const { ui, data, type } = this;
    if (!this.reveal) SoundManager.saveMusic();
    SoundManager.playMusic(MUSIC);
    this.stopMoving();
    const reveal = new Reveal(data, type);
    this.reveal = reveal;
    panels.HeroTip.expect(data.filter((result) => isGood(result, type)));
    ui.boxOne.visible = data.length === 1;
    ui.boxTen.visible = data.length > 1;
    this.cards.forEach((card, index) => {
      card.setData(data[index]?.heroSimple ?? null, reveal.isCovered(index));
    });
    ui.hall.show({ body: HALL });
    ui.hall.alpha = 0;
    tween(ui.hall, { alpha: 1 }, 500, { done: this.showFun ?? undefined });
    this.begin();
  }

  /** What the player can do now. */
  protected override draw() {
    const { ui, reveal, showNextBtn, offer } = this;
    const isOver = reveal?.stage === 'over';
    ui.txtTap.visible = reveal?.stage === 'turning';
    ui.boxBar.visible = isOver && showNextBtn;
    ui.txtClose.visible = isOver && !showNextBtn;
    ui.btnAgain.visible = offer !== undefined;
    ui.btnOK.x = offer ? this.besideX : (ui.boxBar.width - ui.btnOK.width) / 2;
    this.drawPrice();
  }

  protected override onClose() {
    const { backFun, endFun } = this;
    this.stopMoving();
    this.reveal = undefined;
    this.isClickNext = false;
    GuideManager.check(GuideEvent.DRAWCARD_LIST_CLOSE);
    SoundManager.playRecordMusic();
    backFun?.();
    endFun?.();
  }

  private get cards() {
    const { boxOne, boxTen } = this.ui;
    return (this.data.length > 1 ? boxTen : boxOne).children;
  }

  private begin() {
    const { hall } = this.ui;
    if (this.type <= AT_ONCE) {
      this.data.forEach((result, index) => {
        this.cards[index].showFace(isGood(result, this.type));
      });
    } else if (this.isSkinAni || this.isClickNext) {
      SoundManager.playSound(SHORT_SOUND);
      this.bringCards();
    } else {
      SoundManager.playSound(INTRO_SOUND);
      hall.play('show', () => this.bringCards());
    }
  }

  /** Nobody comes in before the pictures are there. */
  private bringCards() {
    const { reveal } = this;
    const pictures = this.data.flatMap(({ heroSimple }) => (heroSimple ? cardPictures(heroSimple) : []));
    awaitFiles(pictures, LONGEST_WAIT_MS, () => reveal === this.reveal && this.letIn());
  }

  private letIn() {
    const { reveal } = this;
    const onSeen = () => reveal === this.reveal && reveal?.cameIn() && this.onAllSeen();
    this.cards.slice(0, this.data.length).forEach((card, index) => {
      const show = () => card.show(onSeen);
      if (index === 0 && this.isFirst) show();
      else timers.once(index * STEP_MS, this, show, { key: `card ${index}` });
    });
  }

  /** All cards lie there, some face down. */
  private onAllSeen() {
    this.redraw();
    if (this.type === 0) this.turn();
    else this.pulse.play(true);
    GuideManager.check(GuideEvent.DRAWCARD_LIST_OPEN);
  }

  private onTap() {
    if (this.reveal?.stage === 'over') this.close();
    else if (this.turn()) GuideManager.check(GuideEvent.DRAWCARD_LIST_CLICK);
  }

  /** Turns the next card and presents its hero. False if there is none to turn now. */
  private turn() {
    const { reveal } = this;
    const index = reveal?.turn();
    if (index === undefined) return false;
    const card = this.cards[index];
    const onPresented = () => {
      if (reveal !== this.reveal) return;
      card.open();
      reveal?.turned();
      this.redraw();
    };
    card.boom(() => panels.HeroTip.open(this.data[index], onPresented));
    return true;
  }

  private drawPrice() {
    if (this.offer) showPrice(this.offer, this.ui.imgCost, this.ui.txtCost);
  }

  /** The cards stay until the next ones come; the player may leave them as well. */
  private drawAgain() {
    if (!this.offer) return;
    drawTenMore(this.offer, (drawType) => {
      this.isClickNext = true;
      MsgSender.CG_DRAWCARD_DRAW(drawType, TEN, 0);
      // The page's own buttons wait as well: the player may go back to them meanwhile.
      for (const asker of [this.ui.btnAgain, panels.DrawCardPanel]) hold(asker, ANSWER);
      this.backFun?.();
    });
  }

  private stopMoving() {
    timers.clearAll(this);
    this.pulse.stop();
    tweens.stop(this.ui.hall);
    for (const box of [this.ui.boxOne, this.ui.boxTen]) for (const card of box.children) card.rest();
  }
}

register({ DrawCardList });
