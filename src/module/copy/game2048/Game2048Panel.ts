import { attach } from '../../../core/Attach';
import { countDown } from '../../../core/Countdown';
import { GameSteps } from '../../../core/games/GameSteps';
import { SoundManager } from '../../../core/SoundManager';
import { all, getLang, hold, isWaiting, once, onceAtATime, panel, panels, register } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CopyStyle } from '../../../core/tables/CopyStyle';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PanelManager } from '../../../core/ui/PanelManager';
import { tweens } from '../../../engine/tweens';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { type ScoreReward, SixRuyiInfo } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { PanelLinks } from '../../comp/PanelLinks';
import { ScoreGame } from '../score/ScoreGame';
import { showCombo } from '../score/showCombo';
import { Ball2048 } from './Ball2048';
import { BallBoard } from './BallBoard';
import { type Cell, type Merge, SixRuyiGrid } from './SixRuyiGrid';
import { SixRuyiShot } from './SixRuyiShot';

const START = 602093;
const [SHOT_SOUND, MERGE_SOUND] = [60101, 60102];
/** Where the combo rises from, and to. */
const COMBO = [516, 450] as const;
const HINT = { effect: 600021, x: 440, y: 1040 };
const LESSON = '1、点击任意轨道即可发射如意符<br/>2、相邻的同等级如意符将会自动合并';

/** The chests' actions, by state. */
const CHEST = { effect: 602094, actions: ['idle2', 'idle1', 'idle'] };

/** Balls that merge, on a board that the server keeps between the shots. */
export class Game2048Panel extends panel({
  scene: 'ui/panel/copy/game2048/Game2048Panel.scene',
  res: ['ui/com/copy/game2048.atlas'],
  full: true,
  loading: true,
  controls: {
    chests: ChestBar,
    board: BallBoard,
    next: Ball2048,
    ...all(Label, 'txtToday', 'txtNow', 'txtTime', 'txtCombo'),
    ...all(Node, 'imgTop', 'redPass'),
    ...all(Button, 'btnStart', 'btnEnd', 'btnPass', 'btnRank', 'btnHelp', 'btnHome', 'btnBack'),
  },
}) {
  private readonly day = new ScoreGame(
    {
      effect: (state) => ({ effect: CHEST.effect, action: CHEST.actions[state], scale: 0.8 }),
      text: (need, index) => `${this.day.rewards[index].name} ${txtNum(need)}`,
      colors: ['#b19267', '#eed787'],
    },
    { claim: () => MsgSender.CG_SIXRUYI_REWARD_GET(), answer: 'GC_SIXRUYI_QUERY' },
  );
  private readonly grid = new SixRuyiGrid();
  private readonly steps = new GameSteps(this, () => {});
  private data = new SixRuyiInfo();
  private shot: SixRuyiShot | undefined;
  /** The event is over, and the run has to end with it. */
  private isLate = false;

  GC_SIXRUYI_QUERY(info: SixRuyiInfo) {
    this.day.take(info.todayJiFen, info.rewards, Math.max(info.leftTime, 1));
    // Whatever comes before the answer to a shot doesn't know of it yet.
    if (this.isBusy) return;
    this.data = info;
    this.grid.take(info.grids);
    this.ui?.board.show(this.grid.balls);
  }

  GC_SIXRUYI_TOUCH_FINISH(nextLv: number, rewards: readonly ScoreReward[]) {
    this.data.newGrid = nextLv;
    this.day.rewards = rewards;
  }

  GC_SIXRUYI_FINISH() {
    this.data.newGrid = 0;
  }

  GC_SIXRUYI_START() {
    if (!this.inStage()) return;
    const { imgTop } = this.ui;
    this.addEff(START, imgTop.x + imgTop.width / 2, imgTop.y + imgTop.height);
  }

  start() {
    this.ui.btnStart.onClick?.();
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2203, '');
  }

  protected override init() {
    const { ui } = this;
    PanelLinks.bind(ui, {
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_2048),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_LIULIU),
      btnHelp: PanelLinks.toRules(HelpType.HELP_TYPE748),
      btnHome: PanelLinks.toHome(),
      btnBack: () => this.close(),
      btnEnd: () => panels.Alert.open(2, getLang('确定要结束挑战吗？'), () => this.end()),
    });
    once(ui.btnStart, () => MsgSender.CG_SIXRUYI_START(), ['GC_SIXRUYI_QUERY', 'GC_SIXRUYI_TOUCH_FINISH']);
    ui.board.on('column', (col: number) => this.shoot(col));
  }

  protected override onShow() {
    const { isFirst } = this.data;
    Ball2048.fetch();
    this.ui.txtCombo.visible = false;
    this.ui.board.show(this.grid.balls);
    this.showHint(isFirst === 1);
    if (isFirst === 1) panels.Alert.open4(1, getLang(LESSON), getLang('教程'));
  }

  protected override draw() {
    const { ui, data, day } = this;
    day.draw(ui.chests, data.jinDuJiFen);
    countDown(ui.txtTime, day.end, { text: '剩余时间：{1}', onEnd: () => this.endLate() });
    ui.txtToday.text = txtNum(data.todayJiFen);
    ui.txtNow.text = getLang('本轮积分：{1}', [data.nowJiFen]);
    ui.next.level = data.newGrid;
    ui.next.visible = data.newGrid > 0;
    ui.btnStart.visible = !data.newGrid;
    ui.btnEnd.visible = data.newGrid > 0;
    ui.redPass.visible = data.isRed === 1;
  }

  protected override onClose() {
    // The shot is made, whether the player watches it or not; only another login knows nothing of it.
    if (!PanelManager.isClear) this.shot?.finish();
    this.shot = undefined;
    tweens.stop(this.ui.txtCombo);
    this.showHint(false);
  }

  private get isBusy() {
    return this.shot !== undefined || (this.isReady && isWaiting(this.ui.board));
  }

  private shoot(col: number) {
    const level = this.data.newGrid;
    this.showHint(false);
    if (this.isBusy) return;
    if (!level) return FloatTip.add('请先开始挑战');
    const row = this.grid.landingRow(col, level);
    if (row === undefined) return;
    const { board } = this.ui;
    const cell: Cell = { row, col };
    SoundManager.playSound(SHOT_SOUND);
    const shot = new SixRuyiShot(this.grid, cell, level, {
      land: () => board.land(cell, level),
      merge: (merge) => this.merge(merge),
      rise: (moves) => board.rise(moves),
      done: () => this.endShot(shot),
    });
    this.shot = shot;
    if (shot.flies) board.fly(cell, level);
    this.steps.begin(shot);
  }

  private merge(merge: Merge) {
    const { data } = this;
    data.todayJiFen += merge.points;
    data.jinDuJiFen += merge.points;
    data.nowJiFen += merge.points;
    SoundManager.playSound(MERGE_SOUND);
    this.ui.board.merge(merge);
    this.redraw();
  }

  private endShot({ hits, score }: SixRuyiShot) {
    this.shot = undefined;
    this.steps.end();
    if (hits > 1) showCombo(this.ui.txtCombo, getLang('连击x{1}', [hits]), COMBO);
    MsgSender.CG_SIXRUYI_TOUCH_FINISH(this.grid.levels, score);
    hold(this.ui.board, 'GC_SIXRUYI_TOUCH_FINISH');
    if (this.isLate) this.endLate();
  }

  private end() {
    this.shot?.finish();
    onceAtATime(this.ui.btnEnd, () => MsgSender.CG_SIXRUYI_FINISH(), 'GC_SIXRUYI_FINISH')();
  }

  /** With the event its last run ends, once its last shot has been told. */
  private endLate() {
    this.isLate = this.shot !== undefined;
    if (!this.isLate && this.data.newGrid) this.end();
  }

  private showHint(isShown: boolean) {
    if (this.body) attach(this.body, 'hint', isShown && HINT);
  }
}

register({ Game2048Panel });
