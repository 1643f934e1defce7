import { attach } from '../../../../core/Attach';
import { addEff } from '../../../../core/actor/effects';
import { askOnce } from '../../../../core/askOnce';
import { setBarWidth } from '../../../../core/display/bar';
import { urlItem } from '../../../../core/Skins';
import {
  Area,
  all,
  controlsIn,
  getLang,
  isWaiting,
  once,
  onceAtATime,
  panel,
  panels,
  register,
  rows,
} from '../../../../core/screen';
import { HelpType } from '../../../../core/tables/HelpType';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { FloatTipStack } from '../../../../core/ui/FloatTipStack';
import { timers } from '../../../../engine/timers';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type {
  AbsShenmiaoDabiaoInfo,
  AbsShenmiaoGonextInfo,
  ItemData,
  ShenmiaoInfo,
} from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { Grid } from '../../../comp/grid/Grid';
import { Cost } from '../../../comp/item/Cost';
import { ItemNum } from '../../../comp/item/ItemNum';
import { FigureView } from '../../../comp/role/FigureView';
import { backOf, isFinal, piecesOf, placeOfPiece, SLOTS } from './boardRules';
import { PIECE, SMNode } from './SMNode';

const BAR = 168;
/** How many pieces a run turns over. */
const RUN = 5;
const WATCH_MS = 200;
const ONWARDS = '601001';
const CLAIMED = 2;
const NONE = -1;
const KEEPER = { body: 3009, action: 'idle' };
/** What floats in the air of the temple. */
const airs = [505022, 505023];

const goalParts = { slot: Grid, txtLevel: Label };

/** Turns over pieces on a board, level by level. */
export class ShenmiaoPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/shenmiao/ShenmiaoPanel.scene',
    res: ['ui/com/huodong/shenmiao.atlas'],
    controls: {
      ...all(Label, 'txtTime', 'txtLevel', 'txtCleared', 'txtCost'),
      ...all(Button, 'btnFive', 'btnPreview', 'btnMore', 'btnRules'),
      btnBox: Area,
      btnFind: Area,
      ...all(Node, 'air', 'imgRed', 'boxCost', 'txtDone'),
      board: Area,
      ...all(Image, 'imgBar', 'imgCost'),
      numCost: ItemNum,
      figure: FigureView,
      list: rows(goalParts),
    },
  },
  ActivityPage<ShenmiaoInfo>,
) {
  private prizes: readonly AbsShenmiaoDabiaoInfo[] = [];
  /** How many pieces the run still turns over; 0 while there is none. */
  private toTurn = 0;
  /** The piece that turns, or whose answer is awaited; none else is turned meanwhile. */
  private turning = NONE;
  /** The next level's board is laid. */
  private isChanging = false;

  GC_ABS_SHENMIAO_QUERY(info: ShenmiaoInfo) {
    this.stopTurning();
    return this.take(info);
  }

  GC_ABS_SHENMIAO_MAIN_DAJIANG(prizes: readonly AbsShenmiaoDabiaoInfo[]) {
    this.prizes = prizes;
  }

  GC_ABS_SHENMIAO_DABIAO_QUERY(_absID: number, _list: unknown, _cleared: number, isRed: number) {
    if (this.inStage()) this.info.isDaBiaoReward = isRed;
  }

  GC_ABS_SHENMIAO_FANPAI(index: number, item: ItemData, isBig: number, nowCnt: number) {
    if (!this.inStage()) return;
    const { info, toTurn } = this;
    this.info = { ...info, nowCnt, itemList: [...info.itemList, { index, item }] };
    if (isBig) this.info.bigIndex = index;
    FloatTipStack.showSingle('', '', item);
    this.pieces[index - 1]?.sparkle();
    this.stopTurning();
    if (isBig || toTurn <= 1) return;
    this.toTurn = toTurn - 1;
    // The board is drawn first.
    timers.once(0, this, this.turnNext);
  }

  /** What still lay face down is shown, then the next board is laid, row by row from below. */
  GC_ABS_SHENMIAO_GONEXT(_absID: number, list: readonly AbsShenmiaoGonextInfo[]) {
    if (!this.inStage()) return;
    const { pieces, info } = this;
    this.stopTurning();
    this.isChanging = true;
    const shown = [...list].sort((one, other) => one.index - other.index);
    shown.forEach(({ index, item }, order) => {
      timers.once(order * 50, this, () => pieces[index - 1]?.reveal(item), { key: `reveal ${order}` });
    });
    const lay = () => {
      pieces.forEach((piece, slot) => {
        const row = Math.floor((SLOTS - 1 - slot) / RUN);
        timers.once(row * 200, this, () => piece.cover(backOf(info.curLv + 1, slot)), { key: `cover ${slot}` });
      });
      timers.once(1200, this, () => this.enterLevel(info.curLv + 1), { key: 'enter' });
    };
    timers.once(shown.length * 100 + 50, this, lay, { key: 'lay' });
  }

  /** What is paid with may come from elsewhere. */
  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    for (let slot = 0; slot < SLOTS; slot++) {
      const piece = ui.board.addChild(new SMNode());
      const { x, y } = placeOfPiece(slot, PIECE.width, PIECE.height);
      piece.setPos(x, y);
      piece.back.onClick = () => {
        if (!this.toTurn) this.turn(slot);
      };
      piece.next.onClick = () => this.goOn(slot);
    }
    const absID = () => this.info.absID;
    for (const button of [ui.btnBox, ui.btnFind]) once(button, () => MsgSender.CG_ABS_SHENMIAO_DABIAO_QUERY(absID()));
    ui.btnRules.onClick = () => panels.RulePanel.show(HelpType.HELP_TYPE755);
    once(ui.btnPreview, () => MsgSender.CG_ABS_SHENMIAO_REWARD_PREVIEW(absID()));
    ui.btnFive.onClick = () => this.startRun();
    ui.btnMore.onClick = () => ui.list.tweenTo(Math.min(ui.list.startIndex + 3, this.prizes.length - 1), 300);
    ui.list.renderHandler = (cell, _index, { items, state, needLv }: AbsShenmiaoDabiaoInfo) => {
      const { slot, txtLevel } = controlsIn(cell, goalParts);
      slot.data = items[0] ?? null;
      slot.marks = { select: state === CLAIMED };
      txtLevel.text = getLang('第{1}局', [needLv]);
    };
    ui.numCost.removeBtnAdd();
    ui.numCost.iconClickFun = () => Grid.onOpenTip(this.info.costItem);
    ui.figure.show(KEEPER);
    for (const effect of airs) attach(ui.air, String(effect), { effect, x: 0, y: 0 });
  }

  protected override draw() {
    const { ui, info, isChanging } = this;
    const { curLv, costItem, nowCnt, curCntDaBiao, maxCntDaBiao, itemList, bigIndex, isDaBiaoReward } = info;
    this.drawHeader({ time: ui.txtTime });
    ui.imgBar.visible = curCntDaBiao > 0;
    setBarWidth(ui.imgBar, maxCntDaBiao ? (BAR * curCntDaBiao) / maxCntDaBiao : 0);
    ui.txtCleared.text = `${curCntDaBiao}/${maxCntDaBiao}`;
    ui.txtLevel.text = isFinal(info) ? getLang('最\n终\n局') : getLang('第\n{1}\n局', [curLv]);
    ui.imgCost.skin = urlItem(costItem.icon);
    ui.txtCost.text = `*${costItem.cnt}`;
    ui.numCost.data = costItem;
    ui.numCost.setText(nowCnt);
    ui.imgRed.visible = isDaBiaoReward > 0;
    ui.btnFive.disabled = isChanging;
    this.drawPrizes();
    const found = piecesOf(itemList);
    const hasHidden = found.includes(undefined);
    ui.boxCost.visible = hasHidden;
    ui.txtDone.visible = !hasHidden;
    if (isChanging) return;
    this.pieces.forEach((piece, slot) => {
      if (slot === this.turning) return;
      const isBig = bigIndex === slot + 1;
      piece.show(backOf(curLv, slot), found[slot], isBig, isBig && !isFinal(info));
    });
  }

  protected override onClose() {
    this.stopTurning();
    this.isChanging = false;
  }

  private get pieces() {
    return this.ui.board.children.filter((piece) => piece instanceof SMNode);
  }

  private drawPrizes() {
    const { ui, prizes } = this;
    if (ui.list.array === prizes) return;
    ui.list.array = prizes;
    const next = prizes.findIndex(({ state }) => state !== CLAIMED);
    ui.list.scrollTo(Math.max(0, next));
  }

  private startRun() {
    const { info } = this;
    const isBusy = this.toTurn > 0 || this.turning !== NONE || this.isChanging;
    if (isBusy || !Cost.check(info.costItem, { owned: info.nowCnt })) return;
    this.toTurn = RUN;
    this.turnNext();
  }

  private turnNext() {
    const slot = piecesOf(this.info.itemList).indexOf(undefined);
    if (slot >= 0) return this.turn(slot);
    this.stopTurning();
    FloatTip.add('本局棋子已全部找到');
  }

  private turn(slot: number) {
    const { ui, info } = this;
    if (this.turning !== NONE || this.isChanging) return;
    if (!Cost.check(info.costItem, { owned: info.nowCnt })) return this.stopTurning();
    this.turning = slot;
    this.pieces[slot].flip(() => {
      const send = () => MsgSender.CG_ABS_SHENMIAO_FANPAI(info.absID, slot + 1);
      onceAtATime(ui.board, send, 'GC_ABS_SHENMIAO_FANPAI')();
      timers.loop(WATCH_MS, this, this.watch);
    });
  }

  /** A refusal ends the run, and the piece lies as it did. If only the answer was lost, the board is told anew. */
  private watch() {
    if (isWaiting(this.ui.board)) return;
    this.stopTurning();
    this.redraw();
    this.askAgain();
  }

  private stopTurning() {
    this.toTurn = 0;
    this.turning = NONE;
    timers.clear(this, this.watch);
    timers.clear(this, this.turnNext);
  }

  private goOn(slot: number) {
    const { ui, info } = this;
    if (this.turning !== NONE || this.isChanging || info.bigIndex !== slot + 1) return;
    addEff(this.pieces[slot], ONWARDS, PIECE.width / 2, PIECE.height / 2, 0, 1, 0.5);
    const send = () => MsgSender.CG_ABS_SHENMIAO_GONEXT(info.absID);
    const go = onceAtATime(ui.board, send, 'GC_ABS_SHENMIAO_GONEXT');
    if (!piecesOf(info.itemList).includes(undefined)) return go();
    askOnce('leave the board of the temple', getLang('前往下一局后无法返回，是否立即前往'), go);
  }

  /** The board lies as it does at the beginning of a level: the player may go on before its answer has come. */
  private enterLevel(curLv: number) {
    const { info } = this;
    this.isChanging = false;
    if (info.curLv !== curLv) this.info = { ...info, curLv, itemList: [], bigIndex: 0 };
    this.askAgain();
    this.redraw();
  }
}

register({ ShenmiaoPanel });
