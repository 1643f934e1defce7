import { SoundManager } from '../../../../core/SoundManager';
import { Area, all, getLang, panel, panels, several } from '../../../../core/screen';
import { timers } from '../../../../engine/timers';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { ItemData, ZhuanpanInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { DrawButton } from '../../../comp/draw/DrawButton';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { inOrder, onWheel, PrizeCell } from '../../../comp/draw/PrizeCell';
import { Wheel } from '../../../comp/draw/Wheel';
import { ItemNum } from '../../../comp/item/ItemNum';
import { withExtra } from './WukuRewardPanel';

const TURNS = 5;
const SPIN_MS = 3000;
/** The result comes while the arrow still slows down. */
const RESULT_MS = 2500;
const SOUND = 'zp3001';

export interface Drawn {
  count: number;
  items: readonly ItemData[];
}

/** What a draw of one or of ten is shown with, and how it goes on from there. */
export function showDrawn({ count, items }: Drawn, info: ZhuanpanInfo, again: () => void, onClose?: () => void) {
  const cost = count === 1 ? info.costItem1 : info.costItem2;
  const label = count === 1 ? '再抽1次' : '再抽10次';
  if (items.length) panels.WukuRewardPanel.show(items, onClose, '', false, [label, cost, again]);
}

/** An arrow that runs over the prizes of an arsenal. */
export abstract class ArsenalWheel extends panel({
  scene: '',
  full: true,
  loading: true,
  controls: {
    ...all(Button, 'btnBack', 'btnLog', 'btnPreview'),
    ...all(DrawButton, 'btnOne', 'btnTen'),
    ...all(Label, 'txtTime', 'txtGood'),
    prizes: several(1, Area, PrizeCell),
    ...all(Node, 'boxGood'),
    imgBg: Image,
    arrow: Wheel,
    numCost: ItemNum,
  },
}) {
  protected abstract readonly panelID: number;
  protected abstract readonly logTitle: string;
  /** Some of its prizes run out. */
  protected readonly isLimited: boolean = false;
  protected info!: ZhuanpanInfo;
  private end = -1;
  private readonly run = new DrawRun<Drawn>(this, {
    play: (_drawn, done) => this.spin(done),
    show: (drawn, again) => {
      showDrawn(drawn, this.info, again);
      MsgSender.CG_PANEL_OPEN(this.panelID, String(this.info.absID));
    },
    answer: 'GC_ABS_ZHUANPAN_DRAW',
  });

  GC_ABS_ZHUANPAN_QUERY(info: ZhuanpanInfo) {
    this.info = info;
    this.end = info.leftTime === -1 ? -1 : Date.now() + info.leftTime * 1000;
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
      panels.WukuLogPanel.show(recordList2, recordList1, this.logTitle);
    };
    ui.numCost.removeBtnAdd();
  }

  protected override draw() {
    const { ui, info, isLimited } = this;
    const { ad, list, costItem1, costItem2, goodLeftCnt } = info;
    const prizes = onWheel(list);
    ui.imgBg.skin = `res/image/com/huodong/huicui/${ad}.jpg`;
    ui.prizes.children.forEach((cell, index) => {
      (cell as PrizeCell).setData(prizes[index]);
    });
    ui.btnOne.show(getLang('抽1次'), costItem1, { hasGlow: true });
    ui.btnTen.show(getLang('抽10次'), costItem2, { hasGlow: true });
    ui.numCost.data = costItem2;
    ui.txtGood.text = goodLeftCnt;
    ui.boxGood.visible = !isLimited || prizes.some(({ leftCnt }) => leftCnt > 0);
    drawHeader({ time: ui.txtTime }, info, this.end, { stays: true });
  }

  private ask(count: number) {
    this.run.ask(() => MsgSender.CG_ABS_ZHUANPAN_DRAW(this.info.absID, count));
  }

  /** The arrow has stopped there; with `null` it runs. */
  protected mark(_angle: number | null) {}

  /** Where the arrow stops is chance: it doesn't tell what was won. */
  private get anyAngle() {
    const places = this.ui.prizes.children.length || 1;
    return 360 * TURNS + (360 / places) * Math.floor(Math.random() * places);
  }

  private spin(done: () => void) {
    const { arrow } = this.ui;
    const sound = SoundManager.playSound(SOUND, true);
    const angle = this.anyAngle;
    const finish = () => {
      sound?.stop();
      this.mark(angle);
      done();
    };
    this.mark(null);
    arrow.halt(0);
    arrow.spin(angle, SPIN_MS, 'circInOut', () => arrow.idle());
    timers.once(RESULT_MS, this.run, finish);
    return () => {
      timers.clear(this.run, finish);
      sound?.stop();
      this.mark(angle);
      arrow.halt(angle);
      arrow.idle();
    };
  }
}
