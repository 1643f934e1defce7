import { getBitBool } from '../../../core/bits';
import { countDown } from '../../../core/Countdown';
import { all, getLang, once, onceAtATime, panel, panels, register } from '../../../core/screen';
import { CopyStyle } from '../../../core/tables/CopyStyle';
import { PanelId } from '../../../core/tables/PanelId';
import { asPartOf, presses } from '../../../engine/presses';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { countRequests } from '../../../net/requests';
import type { MarbleGameInfo, MarbleUnitInfo, ScoreReward } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { ScoreGame } from '../score/ScoreGame';
import { MarbleField } from './MarbleField';
import { MarbleRun } from './MarbleRun';

const START = 500201;

const chestLook = {
  picture: (isOpen: boolean) => `ui/com/copy/marble/icon_box${isOpen ? 2 : 1}.png`,
  inset: [113, 80],
} as const;

/** Shooting marbles at monsters. The server keeps the run, and hears of each contact. */
export class MarblePanel extends panel({
  scene: 'ui/panel/copy/marble/MarblePanel.scene',
  res: ['ui/com/copy/marble.atlas'],
  full: true,
  loading: true,
  controls: {
    chests: ChestBar,
    field: MarbleField,
    ...all(Label, 'txtPoint', 'txtTime', 'txtScore', 'txtShots'),
    ...all(Node, 'boxScore', 'redTask', 'redPass'),
    ...all(Button, 'btnStart', 'btnEnd', 'btnReset', 'btnTask', 'btnPass', 'btnHelp', 'btnBack'),
  },
}) {
  private readonly day = new ScoreGame(chestLook, {
    claim: () => MsgSender.CG_MARBLE_DAILY_REWARD_GET(0),
    answer: 'GC_MARBLE_QUERY',
  });
  private helpMiscID = 0;
  private isReset = false;
  private redFlag = 0;
  private run: MarbleRun | undefined;
  /** Shots may have gone down with a lost connection, and nobody knows yet which. */
  private isDoubtful = false;
  /** The ball has come to rest meanwhile, which the server hasn't been told. */
  private hasRested = false;
  /** How many requests there had been when the server was last told of the run. */
  private told = 0;
  private stop = () => {};

  GC_MARBLE_QUERY(
    chests: readonly ScoreReward[],
    dailyPoint: number,
    helpMiscID: number,
    leftTime: number,
    isReset: number,
  ) {
    this.day.take(dailyPoint, chests, leftTime);
    this.helpMiscID = helpMiscID;
    this.isReset = isReset === 1;
  }

  GC_MARBLE_REDFLAG(redFlag: number) {
    this.redFlag = redFlag;
  }

  GC_MARBLE_GAME_DETAIL(info: MarbleGameInfo | null) {
    const { run: former, isDoubtful, hasRested } = this;
    // What the server has been told since it was asked isn't in it.
    if (info && former && isDoubtful && !this.wasToldSince(this.told)) return;
    this.isDoubtful = false;
    this.hasRested = false;
    // Shots that the server has never heard of are the player's again.
    const isBehind = isDoubtful && info && former?.isAheadOf(info);
    if (!info || isBehind || !former?.knows(info)) this.run = info ? this.begin(info) : undefined;
    const { run } = this;
    if (!info || !isDoubtful || !former || !run || run.isMoving) return;
    // That the ball rests, or the run has ended, may have gone down, too.
    if (!run.shotsLeft || (former.isOver && !isBehind)) asPartOf(presses.count, this.stop);
    else if (info.curCnt < run.shots || (hasRested && run === former)) this.tell();
  }

  GC_MARBLE_GAME_START() {
    if (this.isOpen) this.addEff(START, this.width / 2, this.height / 2);
  }

  GC_MARBLE_GAME_STOP() {
    this.run = undefined;
  }

  /** The start button waits, too, if another run is asked for from elsewhere. */
  start() {
    this.ui.btnStart.onClick?.();
  }

  override onRefresh() {
    if (!this.run?.isMoving) this.ask();
  }

  /** The answer counts though the server may know no more than before. */
  onReconnect() {
    this.isDoubtful = true;
    this.lastAnswers.forget();
    this.ask();
  }

  protected override init() {
    const { ui } = this;
    PanelLinks.bind(ui, {
      btnTask: () => panels.MarbleTaskPanel.open(),
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_MARBLE),
      btnHelp: () => panels.RulePanel.show(this.helpMiscID),
      btnBack: () => !this.run?.isMoving && this.close(),
    });
    once(ui.btnReset, () => MsgSender.CG_MARBLE_DAILY_REWARD_RESET_QUERY());
    once(ui.btnStart, () => MsgSender.CG_MARBLE_GAME_START(), 'GC_MARBLE_GAME_DETAIL');
    this.stop = onceAtATime(ui.btnEnd, () => MsgSender.CG_MARBLE_GAME_STOP(), 'GC_MARBLE_GAME_STOP');
    ui.btnEnd.onClick = this.stop;
    RedDots.bind(ui.redPass, () => getBitBool(this.redFlag, 0));
    RedDots.bind(ui.redTask, () => getBitBool(this.redFlag, 1) || getBitBool(this.redFlag, 2));
  }

  protected override onShow() {
    this.run?.makeRoom();
  }

  protected override draw() {
    const { ui, run, day } = this;
    day.draw(ui.chests);
    countDown(ui.txtTime, day.end, { text: '剩余时间: {1}' });
    ui.txtPoint.text = day.point;
    ui.btnReset.visible = day.isAllClaimed;
    ui.btnReset.gray = this.isReset;
    ui.btnStart.visible = !run;
    ui.btnEnd.visible = run !== undefined;
    ui.boxScore.visible = run !== undefined;
    ui.txtScore.text = run?.points ?? '';
    ui.txtShots.text = run ? getLang('剩余次数：{1}/{2}', [run.shotsLeft, run.most]) : '';
    ui.field.show(run, () => this.redraw());
  }

  protected override onClose() {
    this.ui.field.clear();
    // It comes anew with the next opening.
    this.run = undefined;
  }

  private begin(info: MarbleGameInfo) {
    return new MarbleRun(info, {
      hit: (unit, points) => this.hit(unit, points),
      pick: (unit) => this.pick(unit),
      rest: () => this.rest(),
      over: () => this.isDoubtful || this.stop(),
    });
  }

  private hit(unit: MarbleUnitInfo, points: number) {
    this.day.reach(this.day.point + points);
    this.tell(unit, points);
    this.ui.field.hit(unit);
    this.redraw();
  }

  private pick(unit: MarbleUnitInfo) {
    this.tell(unit);
    this.ui.field.pick(unit);
  }

  /** Telling that the ball rests would count its shot, which may have to be given back. */
  private rest() {
    this.hasRested = this.isDoubtful;
    if (this.isDoubtful) this.ask();
    else this.tell();
  }

  private ask() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2202, '');
  }

  private tell({ id, curHp } = { id: 0, curHp: 0 }, points = 0) {
    const { shots, position } = this.run!;
    MsgSender.CG_MARBLE_GAME_OP(shots, points, Math.floor(position.x), Math.floor(position.y), id, curHp);
    this.told = countRequests();
    // A ball that rests against a monster has met it once more.
    if (this.isDoubtful && !this.run!.isMoving) this.ask();
  }
}

register({ MarblePanel });
