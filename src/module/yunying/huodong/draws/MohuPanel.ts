import { attach } from '../../../../core/Attach';
import { addEff } from '../../../../core/actor/effects';
import { setBarWidth } from '../../../../core/display/bar';
import { Global } from '../../../../core/Global';
import { Area, all, getLang, once, panel, panels, register, rows, several } from '../../../../core/screen';
import { font } from '../../../../core/text';
import { FloatTipStack } from '../../../../core/ui/FloatTipStack';
import { BagModel } from '../../../../data/BagModel';
import { timers } from '../../../../engine/timers';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type {
  AbsMohuInfo,
  AbsMohuPreviewInfo,
  ItemData,
  LogEntry,
  MohuInfo,
  MohuLogInfo,
} from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { CycleList } from '../../../comp/base/CycleList';
import { DrawButton } from '../../../comp/draw/DrawButton';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { ItemNum } from '../../../comp/item/ItemNum';
import { MohuBall } from '../dihuo/MohuBall';
import { MohuLogItem } from '../dihuo/MohuLogItem';

const ROWS = 4;
const BURNS_MS = 1000;
/** How far the bar reaches to each fire. */
const reaches = [48, 223, 393, 549, 702];
const FURNACE = { effect: '$dhluzi', x: 0, y: 0 };
const ONCE = 1;
const flagOf = (flag: number) => flag > 0 && { skin: `ui/cn/huodong/dihuo/${flag}.png`, x: 0, y: 0 };

interface Forged {
  kind: number;
  fires: readonly AbsMohuInfo[];
  items: readonly ItemData[];
}

/** Marked prizes come first, then by the event's order, then as in the bag. */
export const previewOrder = (one: AbsMohuPreviewInfo, other: AbsMohuPreviewInfo) =>
  (one.showFlag || Number.POSITIVE_INFINITY) - (other.showFlag || Number.POSITIVE_INFINITY) ||
  other.order - one.order ||
  BagModel.itemSort(one.item, other.item);

/** Forges prizes in a furnace whose fire grows. */
export class MohuPanel extends panel({
  scene: 'ui/panel/yunying/huodong/draws/MohuPanel.scene',
  full: true,
  loading: true,
  controls: {
    ...all(Button, 'btnBack', 'btnRules', 'btnPreview'),
    ...all(DrawButton, 'btnOne', 'btnTen'),
    balls: several(5, Area, MohuBall),
    ...all(Node, 'furnace'),
    btnLog: Area,
    ...all(Label, 'txtTime', 'txtGood'),
    ...all(Image, 'imgBg', 'imgBar'),
    logs: rows(MohuLogItem, CycleList),
    numCost: ItemNum,
  },
}) {
  private info!: MohuInfo;
  private end = 0;
  private shownLogs = '';
  private readonly run = new DrawRun<Forged>(this, {
    play: (forged, done) => this.burn(forged, done),
    show: (forged) => this.showForged(forged),
    answer: 'GC_ABS_MOHU_DO',
  });

  GC_ABS_MOHU_QUERY(info: MohuInfo) {
    this.info = info;
    this.end = Date.now() + info.leftTime * 1000;
  }

  GC_ABS_MOHU_DO(kind: number, fires: readonly AbsMohuInfo[], items: readonly ItemData[]) {
    this.run.take({ kind, fires, items });
  }

  GC_ABS_MOHU_LOG(everybody: readonly LogEntry[], own: readonly LogEntry[]) {
    if (this.inStage()) panels.WukuLogPanel.show(own, everybody, '奖励记录');
  }

  GC_ABS_MOHU_PREVIEW(list: readonly AbsMohuPreviewInfo[]) {
    const prizes = [...list].sort(previewOrder);
    const items = prizes.map(({ item }) => item);
    panels.ProbabilityPreviewPanel.show3(items, (slot, index) => {
      attach(slot, 'imgFlag', flagOf(prizes[index]?.showFlag ?? 0));
    });
  }

  /** What is paid with may come from elsewhere. */
  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    const { ui } = this;
    ui.btnBack.onClick = () => this.close();
    ui.btnOne.onClick = () => this.forge(1);
    ui.btnTen.onClick = () => this.forge(2);
    once(ui.btnLog, () => MsgSender.CG_ABS_MOHU_LOG(this.info.absID));
    once(ui.btnPreview, () => MsgSender.CG_ABS_MOHU_PREVIEW(this.info.absID));
    ui.numCost.removeBtnAdd();
    ui.logs.setViewCnt(ROWS);
    ui.logs.renderHandler = (row: MohuLogItem, _index, log: MohuLogInfo) => row.show(log);
  }

  protected override onShow() {
    this.shownLogs = '';
    attach(this.ui.furnace, 'fire', FURNACE);
  }

  protected override draw() {
    const { ui, info } = this;
    const { costItem, cost1, cost2, list, logs, ad, drawLeftCnt, nowColor } = info;
    const owned = costItem.cnt;
    drawHeader({ time: ui.txtTime, rules: ui.btnRules }, info, this.end);
    ui.imgBg.skin = `res/image/com/huodong/huicui/${ad}.jpg`;
    ui.txtGood.text = drawLeftCnt;
    ui.numCost.data = costItem;
    ui.numCost.setCount(owned);
    ui.btnOne.show(getLang('锻造1次'), { ...costItem, cnt: cost1 }, { owned });
    ui.btnTen.show(getLang('锻造10次'), { ...costItem, cnt: cost2 }, { owned, isRed: owned >= cost2 });
    const now = list.findIndex(({ color }) => color === nowColor);
    setBarWidth(ui.imgBar, reaches[now] ?? 0);
    ui.balls.children.forEach((ball, index) => {
      (ball as MohuBall).show(list[index], index === now);
    });
    const lines = JSON.stringify(logs);
    if (lines !== this.shownLogs) ui.logs.start(logs);
    this.shownLogs = lines;
  }

  protected override onClose() {
    this.ui.logs.stop();
  }

  private forge(kind: number) {
    this.run.ask(() => MsgSender.CG_ABS_MOHU_DO(this.info.absID, kind));
  }

  /** The last fire burns up on its ball; one that has none is told of at once. */
  private burn({ fires }: Forged, done: () => void) {
    const { ui, run, info } = this;
    const color = fires.at(-1)?.color;
    const ball = ui.balls.children[info.list.findIndex((one) => one.color === color)];
    if (!ball) return undefined;
    const rest = () => attach(ui.furnace, 'fire', FURNACE);
    addEff(ball, '$dhjihuo', ball.width / 2, ball.height / 2);
    attach(ui.furnace, 'fire', { ...FURNACE, first: 'animation2' });
    timers.once(BURNS_MS, run, done);
    return () => {
      timers.clearAll(run);
      rest();
    };
  }

  private showForged({ kind, fires, items }: Forged) {
    const { costItem, cost1, cost2 } = this.info;
    const lines = fires.map(({ name, color }) => getLang('燃起了{1}', [font(name, Global.color[color])]));
    FloatTipStack.showArr(
      lines,
      lines.map(() => '#ffffff'),
    );
    const cost = { ...costItem, cnt: kind === ONCE ? cost1 : cost2 };
    const again = () => {
      panels.WukuRewardPanel.close();
      this.forge(kind);
    };
    const label = kind === ONCE ? '锻造1次' : '锻造10次';
    // What is left after this forging comes with the page's next answer.
    const owned = () => this.info.costItem.cnt;
    panels.WukuRewardPanel.show(items, null, '', false, [label, cost, again, owned]);
    this.askAgain();
  }
}

register({ MohuPanel });
