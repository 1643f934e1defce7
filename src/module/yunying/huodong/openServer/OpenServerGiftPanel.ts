import { Area, all, getLang, panel, panels, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { frame } from '../../../../engine/frame';
import { timers } from '../../../../engine/timers';
import { Button, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { PrizeEntry, ZhuanpanInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { DrawButton } from '../../../comp/draw/DrawButton';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { inOrder, onWheel } from '../../../comp/draw/PrizeCell';
import { ItemNum } from '../../../comp/item/ItemNum';
import { type Drawn, showDrawn } from '../wuku/ArsenalWheel';
import { withExtra } from '../wuku/WukuRewardPanel';
import { OpenServerGiftGrid } from './OpenServerGiftGrid';
import { isBraking, layRibbon, moveRibbon, type RibbonCell, speedAt } from './ribbon';

const GOLD_CARD = 902;
/** The strip's speeds are for each of these. */
const STEP_MS = 1000 / 60;
/** Nobody sees how far it would have drifted while the game was in the background. */
const MOST_STEPS = 60;
const STOPS = 10;
/** The strip stops with its prize in the fourth cell. */
const BEFORE_STOP = 3;

/** A strip of prizes that runs faster and faster, and brakes. Where it stops is chance. */
export class OpenServerGiftPanel extends panel({
  scene: 'ui/panel/yunying/huodong/openServer/OpenServerGiftPanel.scene',
  full: true,
  loading: true,
  controls: {
    ...all(Button, 'btnBack', 'btnLog', 'btnPreview'),
    ...all(DrawButton, 'btnOne', 'btnTen'),
    ...all(ItemNum, 'numCard', 'numCost'),
    ...all(Label, 'txtTime', 'txtGood'),
    strip: Area,
  },
}) {
  private info!: ZhuanpanInfo;
  private end = -1;
  private prizes: readonly PrizeEntry[] = [];
  private ribbon: RibbonCell[] = [];
  private movedAt = 0;
  /** When the present run has begun; 0 while the strip drifts. */
  private startedAt = 0;
  private hasBraked = false;
  private finish = () => {};
  /** A result is read. */
  private isRead = false;
  private readonly run = new DrawRun<Drawn>(this, {
    play: (_drawn, done) => this.race(done),
    show: (drawn, again) => {
      this.startedAt = 0;
      this.isRead = drawn.items.length > 0;
      showDrawn(drawn, this.info, again, () => this.drift());
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2330, String(this.info.absID));
    },
    answer: 'GC_ABS_ZHUANPAN_DRAW',
  });

  GC_ABS_ZHUANPAN_QUERY(info: ZhuanpanInfo) {
    this.info = info;
    this.prizes = onWheel(info.list);
    this.end = Date.now() + info.leftTime * 1000;
  }

  GC_ABS_ZHUANPAN_DRAW(...[, count, , , items, extra]: Messages['GC_ABS_ZHUANPAN_DRAW']) {
    this.run.take({ count, items: withExtra(items, extra) });
  }

  protected override init() {
    const { ui } = this;
    ui.btnBack.onClick = () => this.close();
    ui.btnOne.onClick = () => this.ask(1);
    ui.btnTen.onClick = () => this.ask(10);
    ui.btnPreview.onClick = () => panels.ProbabilityPreviewPanel.show2(inOrder(this.info.list));
    ui.btnLog.onClick = () => {
      const { recordList1, recordList2 } = this.info;
      panels.GQRotationRecordPanel.show2(recordList2, recordList1, '奖励记录');
    };
    layRibbon(0, 0).forEach((_, index) => {
      const cell = ui.strip.addChild(new OpenServerGiftGrid());
      cell.onClick = () => this.explain(index);
    });
    for (const box of [ui.numCard, ui.numCost]) box.removeBtnAdd();
  }

  protected override onShow() {
    this.ribbon = layRibbon(0, this.prizes.length);
    this.startedAt = 0;
    this.drift();
    timers.everyFrames(1, this, this.move);
  }

  protected override draw() {
    const { ui, info } = this;
    const { costItem1, costItem2, showItem, goodLeftCnt } = info;
    drawHeader({ time: ui.txtTime }, info, this.end, { stays: true });
    ui.numCard.data = GOLD_CARD;
    ui.numCost.data = showItem ?? costItem1;
    ui.btnOne.show(getLang('抽1次'), costItem1, { hasGlow: true });
    ui.btnTen.show(getLang('抽10次'), costItem2, { hasGlow: true });
    ui.txtGood.text = goodLeftCnt;
    this.drawStrip();
  }

  protected override onClose() {
    panels.ProbabilityPreviewPanel.close();
    panels.WukuRewardPanel.close();
  }

  private ask(count: number) {
    if (!this.isHeld) this.run.ask(() => MsgSender.CG_ABS_ZHUANPAN_DRAW(this.info.absID, count));
  }

  private drift() {
    this.isRead = false;
    this.movedAt = frame.now;
  }

  /** The strip stands still while the player reads a result, or what a prize is. */
  private get isHeld() {
    return this.isRead || panels.ItemTip.isOpen;
  }

  private explain(index: number) {
    const prize = this.prizeAt(this.ribbon[index]);
    if (prize && !this.isHeld && !this.run.isBusy) panels.ItemTip.open(prize.item);
  }

  private race(done: () => void) {
    this.startedAt = frame.now;
    this.hasBraked = false;
    this.finish = done;
    return () => {
      this.startedAt = 0;
    };
  }

  private move() {
    const { now } = frame;
    const steps = Math.min(MOST_STEPS, (now - this.movedAt) / STEP_MS);
    this.movedAt = now;
    if (this.isHeld) return;
    const { length } = this.prizes;
    const ms = this.startedAt ? now - this.startedAt : 0;
    if (isBraking(ms) && !this.hasBraked) {
      this.hasBraked = true;
      this.ribbon = layRibbon(Math.floor(Math.random() * STOPS) - BEFORE_STOP, length);
    }
    const speed = speedAt(ms);
    this.ribbon = moveRibbon(this.ribbon, speed * steps, length);
    this.drawStrip();
    if (!speed) this.finish();
  }

  /** A cell is drawn again only when another prize has come into it. */
  private drawStrip() {
    this.ribbon.forEach((place, index) => {
      const cell = this.ui.strip.children[index] as OpenServerGiftGrid;
      const prize = this.prizeAt(place);
      cell.x = place.x;
      if (cell.dataSource === prize) return;
      cell.dataSource = prize;
      cell.show(prize);
    });
  }

  /** There may be fewer prizes than when the cell got its place. */
  private prizeAt({ place }: RibbonCell): PrizeEntry | undefined {
    return this.prizes[place % this.prizes.length];
  }
}

register({ OpenServerGiftPanel });
