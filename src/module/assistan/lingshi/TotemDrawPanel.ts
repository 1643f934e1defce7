import { askOnce } from '../../../core/askOnce';
import { Countdown } from '../../../core/Countdown';
import { urlIcon } from '../../../core/Skins';
import { Area, all, getLang, hold, once, panel, panels, register, seeFirst, several } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { esc, font, getStamp, greenColor, toDateTwo2 } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, LiujinDrawSlot, YunyingIconInfo } from '../../../net/wire/records';
import { EventButton, type EventOffer, offerOf } from '../../comp/draw/EventButton';
import { Grid } from '../../comp/grid/Grid';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { FigureView } from '../../comp/role/FigureView';
import { TotemCard } from './TotemCard';
import { asksBeforeReset } from './totemRules';

const spirits = [
  { body: 7601, mirrored: true },
  { body: 7612, mirrored: true },
  { body: 7611, mirrored: false },
  { body: 7624, mirrored: false },
];
const SPIRIT_SCALE = 0.7;

/** The server chooses the card. */
const ANY = 0;

interface Board {
  packsEnd: number;
  cards: readonly LiujinDrawSlot[];
  /** So many draws from now a big prize is certain; -1 where nothing is. */
  left: number;
  cost: ItemData;
  wish: ItemData;
  redPacks: boolean;
}

/** The summon board: cards that lie face down, to be turned one by one. */
export class TotemDrawPanel extends panel(
  {
    scene: 'ui/panel/totemDraw/TotemDrawPanel.scene',
    res: ['ui/com/totemDraw.atlas', 'ui/cn/totemDraw.atlas'],
    name: 'totemDraw',
    controls: {
      ...{ numCost: ItemNum, btnRule: Button, boxCards: several(1, Area, TotemCard), btnEvent: EventButton },
      ...{ wish: Grid, btnChange: Area, btnView: Area, boxLeft: Node, txtLeft: Label },
      ...{ btnDraw: Button, redDraw: Node, imgCost: Image, txtCost: Label, btnReset: Button },
      ...{ btnPacks: Area, redPacks: Node, txtPacksTime: HtmlText },
      ...all(FigureView, 'figure1', 'figure2', 'figure3', 'figure4'),
    },
  },
  SubPanel,
) {
  private board: Board | undefined;
  private event: EventOffer | undefined;
  private readonly turning = new Set<TotemCard>();
  private readonly packsTime = new Countdown(this, {
    text: '倒计时：',
    format: (seconds) => font(toDateTwo2(seconds), greenColor),
    show: (line) => {
      this.ui.txtPacksTime.html = line;
      this.ui.btnPacks.visible = line !== '';
    },
  });

  GC_LIUJINDRAW_QUERY(
    packsLeft: number,
    cards: readonly LiujinDrawSlot[],
    left: number,
    cost: ItemData,
    wish: ItemData,
    isDot: number,
  ) {
    this.board = { packsEnd: getStamp(packsLeft), cards, left, cost, wish, redPacks: isDot > 0 };
    this.redraw();
  }

  /** A card turns, and is all that changes until the server tells the board anew. */
  GC_LIUJINDRAW_DO(index: number, item: ItemData, isBig: number) {
    const { board } = this;
    if (!this.inStage() || !board) return;
    const place = board.cards.findIndex((slot) => slot.index === index);
    const card = this.ui.boxCards.children[place];
    if (!card) return this.finish(item);
    const slot = { index, item, isBig };
    board.cards = board.cards.map((other) => (other.index === index ? slot : other));
    this.turning.add(card);
    this.ui.btnDraw.mouseEnabled = false;
    card.turn(slot, () => {
      this.turning.delete(card);
      this.ui.btnDraw.mouseEnabled = this.turning.size === 0;
      this.finish(item);
    });
  }

  GC_YUNYING_SHOWBTN(icon: YunyingIconInfo | null) {
    this.event = offerOf(icon);
    this.redraw();
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1113, '2');
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnDraw, () => MsgSender.CG_LIUJINDRAW_DO(ANY), 'GC_LIUJINDRAW_DO');
    once(ui.btnReset, () => this.reset(), 'GC_LIUJINDRAW_QUERY');
    this.ui.boxCards.children.forEach((card, place) => {
      once(card, () => this.tap(card, place + 1), 'GC_LIUJINDRAW_DO');
    });
    PanelLinks.bind(ui, {
      btnChange: () => MsgSender.CG_LIUJINDRAW_SELECT_QUERY(),
      btnView: () => MsgSender.CG_LIUJINDRAW_ITEM_VIEW(),
      btnPacks: () => MsgSender.CG_LIUJINDRAW_LIBAO_QUERY(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE164),
    });
    RedDots.bind(ui.redPacks, () => this.board?.redPacks ?? false);
    RedDots.bind(ui.redDraw, () => this.board !== undefined && BagModel.enough(this.board.cost));
    [ui.figure1, ui.figure2, ui.figure3, ui.figure4].forEach((figure, index) => {
      figure.setScale(SPIRIT_SCALE).show(spirits[index]);
    });
  }

  protected override draw() {
    const { board, event, ui } = this;
    ui.btnEvent.show(event);
    if (!board) return;
    const { cards, cost, left, wish, packsEnd } = board;
    this.ui.boxCards.children.forEach((card, place) => {
      card.show(cards[place]);
    });
    seeFirst(ui.btnReset, cards);
    ui.wish.data = wish;
    ui.boxLeft.visible = left !== -1;
    ui.txtLeft.text = left;
    ui.imgCost.skin = urlIcon(cost.icon);
    ui.txtCost.text = cost.cnt;
    const openTip = () => Grid.onOpenTip(cost);
    set(ui.numCost, { iconTipShow: true, iconClickFun: openTip, bgClickFun: openTip, data: cost });
    this.packsTime.start(packsEnd);
  }

  protected override onClose() {
    for (const card of this.turning) card.rest();
    this.turning.clear();
    this.ui.btnDraw.mouseEnabled = true;
  }

  private finish(item: ItemData) {
    this.onRefresh();
    panels.CommonRewardPanel.show([item]);
  }

  private tap(card: TotemCard, number: number) {
    const { board } = this;
    if (!board || !card.isFaceDown) return;
    const { cnt, name } = board.cost;
    const draw = () => {
      MsgSender.CG_LIUJINDRAW_DO(number);
      hold(card, 'GC_LIUJINDRAW_DO');
    };
    askOnce('draw a spirit', getLang('是否花费{1}个{2}进行唤灵', [cnt, esc(name)]), draw, { countsNo: true });
  }

  private reset() {
    if (!asksBeforeReset(this.board?.cards ?? [])) return MsgSender.CG_LIUJINDRAW_RESET();
    panels.Alert.open(2, getLang('奖池中还有未获得的奖励，<br/>是否重置？'), () => {
      MsgSender.CG_LIUJINDRAW_RESET();
      hold(this.ui.btnReset, 'GC_LIUJINDRAW_QUERY');
    });
  }
}

register({ TotemDrawPanel });
