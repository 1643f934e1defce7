import { all, getLang, hold, isWaiting, panel, panels, register } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { PanelManager } from '../../../core/ui/PanelManager';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { report } from '../../../net/requests';
import type { ItemData, MerryGameInfo, MerryGameUnit } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { ChestBar } from '../../comp/feature/ChestBar';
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

  GC_ABS_MERRY_GAME_QUERY(info: MerryGameInfo) {
    this.day.take(info.dailyPoint, info.dailyReward);
    return this.take(info);
  }

  GC_ABS_MERRY_GAME_START(
    absID: number,
    curCnt: number,
    maxFreeCnt: number,
    curBuyCnt: number,
    maxBuyCnt: number,
    item: ItemData,
    gaps: readonly MerryGameUnit[],
  ) {
    const { info } = this;
    if (!this.isOpen || !this.isReady || absID !== info?.absID) return;
    Object.assign(info, { curCnt, maxFreeCnt, curBuyCnt, maxBuyCnt });
    this.ui.field.begin({
      gaps,
      item,
      itemsLeft: info.maxExItemCnt - info.curExItemCnt,
      score: () => this.redraw(),
      over: (run) => {
        this.report(run);
        panels.FlappyBirdEndPanel.show(info, run.nowScore, run.itemCnt, item);
      },
    });
  }

  /** Asks for another run, and whether the player wants to pay for it. */
  start(onSent = () => {}) {
    const { absID, buyCost } = this.info;
    const { btnStart } = this.ui;
    const send = () => {
      if (this.ui.field.run || isWaiting(btnStart)) return;
      MsgSender.CG_ABS_MERRY_GAME_START(absID);
      hold(btnStart, 'GC_ABS_MERRY_GAME_START');
      onSent();
    };
    if (nextTry(this.info) !== 'paid') return send();
    const price = font(getLang('{1}仙玉', [buyCost]), greenColor);
    panels.Alert.open(2, getLang('是否消耗{1}，获得一次挑战次数？', [price]), send);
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
    ui.boxDay.visible = !isPlaying;
    ui.boxStart.visible = !isPlaying;
    ui.field.visible = isPlaying;
    ui.boxScore.visible = isPlaying;
    ui.txtScore.text = getLang('本轮积分：{1}', [ui.field.points]);
  }

  protected override onClose() {
    const { run } = this.ui.field;
    // A run that has been begun counts, however it ends.
    if (run && !PanelManager.isClear) this.report(run);
    this.ui.field.clear();
  }

  private report({ nowScore, itemCnt }: FlappyBirdModel) {
    this.info.curExItemCnt += itemCnt;
    const { absID } = this.info;
    report(() => MsgSender.CG_ABS_MERRY_GAME_FINISH(absID, nowScore, itemCnt), ['GC_ABS_MERRY_GAME_QUERY']);
  }
}

register({ FlappyBirdPanel });
