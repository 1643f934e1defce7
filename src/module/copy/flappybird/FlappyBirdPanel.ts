import { all, getLang, panel, panels, register } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { takeOffer } from '../../../core/ui/offers';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { MerryGameInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { ChestBar } from '../../comp/feature/ChestBar';
import { PaidRun } from '../score/PaidRun';
import { ScoreGame } from '../score/ScoreGame';
import { BirdField } from './BirdField';
import type { FlappyBirdModel } from './FlappyBirdModel';
import { TryLine } from './TryLine';
import { nextTry } from './tries';

const chestLook = {
  picture: (isOpen: boolean) => `ui/com/copy/flappybird/icon_box${isOpen ? 2 : 1}.png`,
  inset: [95, 60],
} as const;

/** A bird between pipes, as the page of an event. The client keeps the run, and tells its score at the end. */
export class FlappyBirdPanel extends panel(
  {
    scene: 'ui/panel/copy/flappybird/FlappyBirdPanel.scene',
    res: ['ui/com/copy/flappybird.atlas'],
    controls: {
      chests: ChestBar,
      field: BirdField,
      tries: TryLine,
      ...all(Label, 'txtPoint', 'txtTime', 'txtScore', 'txtLimit'),
      ...all(Node, 'boxDay', 'boxStart', 'boxScore'),
      btnStart: Button,
    },
  },
  ActivityPage<MerryGameInfo>,
) {
  private readonly day = new ScoreGame(chestLook, {
    claim: () => MsgSender.CG_ABS_MERRY_GAME_DAILY_REWARD_GET(this.info.absID, 0),
    answer: 'GC_ABS_MERRY_GAME_QUERY',
  });

  private readonly runs = new PaidRun(this, {
    start: 'GC_ABS_MERRY_GAME_START',
    answer: 'GC_ABS_MERRY_GAME_QUERY',
    present: () => (this.isReady ? this.ui.field.run : undefined),
    begin: (...start) => this.begin(...start),
    tell: (run) => this.tell(run),
  });

  GC_ABS_MERRY_GAME_QUERY(info: MerryGameInfo) {
    const word = this.take(info);
    if (!word) this.day.take(info.dailyPoint, info.dailyReward);
    return word;
  }

  GC_ABS_MERRY_GAME_START(...start: Messages['GC_ABS_MERRY_GAME_START']) {
    const [absID, curCnt, maxFreeCnt, curBuyCnt, maxBuyCnt] = start;
    if (absID !== this.info?.absID) return;
    this.info = { ...this.info, curCnt, maxFreeCnt, curBuyCnt, maxBuyCnt };
    this.runs.take(...start);
  }

  /** Asks for another run, and whether the player wants to pay for it. */
  start(onSent = () => {}) {
    const { absID, buyCost } = this.info;
    const price = font(getLang('{1}仙玉', [buyCost]), greenColor);
    const question = [2, getLang('是否消耗{1}，获得一次挑战次数？', [price])] as const;
    const isPaid = nextTry(this.info) === 'paid';
    const pay = () => takeOffer(this, this.info, () => MsgSender.CG_ABS_MERRY_GAME_START(absID));
    this.runs.ask(pay, isPaid ? question : undefined, onSent);
  }

  /** The player has seen how the run ended. */
  endRun() {
    if (!this.isOpen || this.ui.field.run) return;
    this.ui.field.clear();
    this.redraw();
  }

  override onRefresh() {
    if (!this.ui.field.run) this.askAgain();
  }

  protected override init() {
    this.ui.btnStart.onClick = () => this.start();
  }

  protected override draw() {
    const { ui, info, day } = this;
    const isPlaying = ui.field.hasRun;
    day.draw(ui.chests);
    this.drawHeader({ time: ui.txtTime });
    ui.txtPoint.text = day.point;
    ui.txtLimit.visible = info.curExItemCnt >= info.maxExItemCnt;
    ui.tries.show(info);
    this.runs.mark(ui.btnStart);
    ui.boxDay.visible = !isPlaying;
    ui.boxStart.visible = !isPlaying;
    ui.field.visible = isPlaying;
    ui.boxScore.visible = isPlaying;
    ui.txtScore.text = getLang('本轮积分：{1}', [ui.field.points]);
  }

  protected override onClose() {
    this.runs.leave();
    this.ui.field.clear();
  }

  private begin(...[, , , , , item, gaps]: Messages['GC_ABS_MERRY_GAME_START']) {
    const { info } = this;
    this.ui.field.begin({
      gaps,
      item,
      itemsLeft: info.maxExItemCnt - info.curExItemCnt,
      score: () => this.redraw(),
      over: (run) => {
        this.runs.end(run);
        panels.FlappyBirdEndPanel.show(info, run.nowScore, run.itemCnt, item);
      },
    });
  }

  private tell({ nowScore, itemCnt }: FlappyBirdModel) {
    this.info.curExItemCnt += itemCnt;
    MsgSender.CG_ABS_MERRY_GAME_FINISH(this.info.absID, nowScore, itemCnt);
  }
}

register({ FlappyBirdPanel });
