import { Countdown } from '../../../core/Countdown';
import { setBarWidth } from '../../../core/display/bar';
import { Global } from '../../../core/Global';
import { SoundManager } from '../../../core/SoundManager';
import { Area, all, getLang, onceAtATime, Picture, panel, panels, register } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { MenuTab } from '../../../core/tables/MenuTab';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import { askToLoad } from '../../../core/ui/askToLoad';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { tweenFrom } from '../../../engine/tweens';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { isToldAgain } from '../../../net/answers';
import { MsgSender } from '../../../net/MsgSender';
import type { BattleInfo, MainTaskInfo } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';
import { Campaign } from './Campaign';
import { CampaignStage } from './CampaignStage';
import { fightLook, idleClock, isLocked, shareOf, stageName, unlockText } from './campaignRules';
import { showPoints } from './chapterMap';
import { Gourd } from './Gourd';
import { goOn, nextSteps, openBounties, openIdle, openRewards, openStore } from './goOn';

const IDLE_WIDTH = 255;
const BOUNTY_WIDTH = 108;
/** So many hints are enough for a bounty. */
const ENOUGH_HINTS = 2000;
/** Until then the tutorial keeps the place of the tasks free. */
const FIRST_TASK_STEP = 1700;
const RIGHT_X = 331;
const SLIDE_MS = 100;
const OPEN_MS = 150;
/** A scene in which nothing is asked for. */
const QUIET_SCENE = 3;
const BUBBLE_ROOM = 25;

const askAnew = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1036, '1');

/** The campaign: the map of the chapter, the way that goes on by itself, and the next fight. */
export class YouliPanel extends panel(
  {
    scene: 'ui/panel/mainUI/youli/YouliPanel.scene',
    res: ['ui/com/mainUI/youli.atlas', 'ui/cn/combat.atlas', 'ui/panel/mainUI/youli/YouliPoint.scene'],
    name: 'youli',
    full: true,
    controls: {
      imgMap: Picture,
      ...all(Image, 'imgPassRed', 'imgQiyuRed', 'imgQiyuBar', 'imgHulu', 'imgBar', 'redBar', 'imgFight'),
      boxBack: Area,
      boxMap: Area,
      boxRole: Area,
      ...all(Node, 'box', 'boxBottom'),
      ...all(Area, 'imgName', 'btnReward', 'btnQiyu', 'boxLeft'),
      ...all(Node, 'boxRight', 'taskBar'),
      ...all(Area, 'btnHang', 'btnFight', 'boxQipao'),
      ...all(Label, 'txtName', 'txtGuan', 'txtRate', 'txtFight'),
      ...all(HtmlText, 'htmlReward', 'htmlQiyu', 'htmlCond'),
    },
  },
  CampaignStage,
) {
  /** It carries the bottom menu. */
  readonly hasMenu = true;

  taskData: readonly MainTaskInfo[] = [];

  /** When the next fight is allowed, in ms; 0 is now. */
  private nextFightTime = 0;
  private gourd!: Gourd;
  private hasMusic = false;
  private readonly wait = new Countdown(this, {
    format: (seconds) => unlockText(this.info?.needLv ?? 0, seconds),
    show: (html) => this.showCondition(html),
    onEnd: () => this.askAnew(),
  });

  /** Asks how the campaign stands; the page opens with the answer. */
  override open() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1036, '');
  }

  /** The tutorial leads nobody here again. */
  override onErr() {
    super.onErr();
    if (GuideManager.data) askToLoad(() => this.open());
  }

  GC_BATTLE_QUERY(info: BattleInfo, isUpdate: number) {
    if (isUpdate === 1 && !this.inStage()) return;
    const { needJuLingTs } = info;
    this.info = info;
    this.nextFightTime = isLocked(info) && needJuLingTs ? Date.now() + needJuLingTs * 1000 : 0;
    if (panels.XuanshangPanel.inStage() && !isToldAgain()) panels.XuanshangPanel.close();
    // What is covered asks anew when it is seen again, and keeps its music to itself until then.
    if (this.inStage() && this.visible) this.onShow();
  }

  showTask(tasks: readonly MainTaskInfo[]) {
    this.taskData = tasks;
  }

  // The screen

  override onHide() {
    this.wait.stop();
    this.campaign.clear();
    // The next answer sets it going again, though it may say nothing new.
    this.lastAnswers.forget();
  }

  override onRefresh() {
    this.onHide();
    this.showBars();
    this.askAnew();
  }

  override onResize() {
    super.onResize();
    if (panels.MenuBar.parent === this) panels.MenuBar.onResize();
  }

  protected override init() {
    const { ui } = this;
    this.gourd = new Gourd(ui.boxLeft, openStore);
    this.campaign = new Campaign(ui, ui.box.width / 2 - 60, () => this.gourd.take());
    ui.imgHulu.visible = false;
    ui.taskBar.mouseThrough = true;
    ui.txtFight.font = Global.font2;
    ui.txtName.font = Global.font2;
    set(ui.htmlQiyu, { width: 150, color: '#508769', fontSize: 18, stroke: 4, strokeColor: '#f2eee4' });
    set(ui.htmlReward, { color: '#f5ca5c', fontSize: 20, stroke: 4, strokeColor: '#252423' });
    set(ui.htmlCond, { color: '#8d7541', fontSize: 20, leading: 8, width: ui.boxQipao.width - BUBBLE_ROOM });
    this.bindButtons();
  }

  protected override onShow() {
    this.stop();
    if (!this.isStory) this.start();
    this.showBars();
    this.playMusic();
    this.playEntrance();
    GuideManager.check(GuideEvent.YOULI_SHOW);
    timers.once(OPEN_MS, this, () => GuideManager.check(GuideEvent.YOULI_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { ui, info } = this;
    if (!info) return;
    const { time, maxTime, canGetTongguan } = info;
    ui.imgMap.skin = `res/image/com/main/youli/map/${info.bg}.jpg`;
    showPoints(ui.imgMap, info);
    ui.btnReward.visible = canGetTongguan !== -1;
    ui.imgPassRed.visible = canGetTongguan === 0;
    setBarWidth(ui.imgBar, shareOf(time, maxTime) * IDLE_WIDTH);
    ui.txtRate.text = idleClock(time);
    ui.redBar.visible = info.isJungLingDot > 0;
    this.drawFight(info);
    this.drawBounties(info);
    ui.taskBar.visible = !GuideManager.data || GuideManager.data.id >= FIRST_TASK_STEP;
    this.gourd.show(info);
  }

  protected override onClose() {
    this.wait.stop();
    this.campaign.clear();
    this.gourd.hide();
    this.hasMusic = false;
    SoundManager.playRecordMusic();
  }

  private bindButtons() {
    const { ui } = this;
    ui.btnHang.onClick = () => this.gourd.click();
    const next = onceAtATime(ui.btnFight, () => this.info && goOn(this.info), nextSteps);
    ui.btnFight.onClick = () => {
      next();
      GuideManager.check(GuideEvent.YOULI_FIGHT);
    };
    ui.btnReward.onClick = apart(openRewards);
    ui.btnQiyu.onClick = apart(openBounties);
    ui.imgName.onClick = () => this.info && panels.NextZhangOpenPanel.show(this.info.nowChapterID);
    ui.htmlCond.on('link', openIdle);
  }

  private showBars() {
    panels.HeadBar.show(this);
    panels.MenuBar.show(MenuTab.YOULI, this);
  }

  /** The music from before comes back when the page closes. */
  private playMusic() {
    if (!this.hasMusic) SoundManager.saveMusic();
    this.hasMusic = true;
    if (this.info?.music) SoundManager.playMusic(this.info.music);
  }

  private playEntrance() {
    const { boxLeft, boxRight } = this.ui;
    this.alpha = 1;
    boxLeft.x = 0;
    boxRight.x = RIGHT_X;
    tweenFrom(this, { alpha: 0.3 }, 500);
    tweenFrom(boxLeft, { x: -boxLeft.width }, SLIDE_MS, { ease: 'quadOut' });
    tweenFrom(boxRight, { x: 720 }, SLIDE_MS, { ease: 'quadOut' });
  }

  private drawFight(info: BattleInfo) {
    const { ui } = this;
    const { label, picture, color, strokeColor } = fightLook(info.canNextChapter);
    ui.txtName.text = info.mapName;
    ui.txtGuan.text = stageName(info);
    ui.imgFight.skin = `ui/com/mainUI/youli/yl_btn_tiaozhan${picture}.png`;
    set(ui.txtFight, { text: label, color, strokeColor });
    if (this.nextFightTime) return this.wait.start(this.nextFightTime);
    this.wait.stop();
    const link = `<a href='idle'>${font(getLang('挂机收益'), '#48765f')}</a>`;
    this.showCondition(isLocked(info) ? getLang('领取{1}后即解锁', [link]) : '');
  }

  /** Why there can't be a fight yet. */
  private showCondition(html: string) {
    const { boxQipao, htmlCond } = this.ui;
    boxQipao.visible = html !== '';
    htmlCond.html = html;
    htmlCond.y = (boxQipao.height - htmlCond.contentHeight) / 2;
  }

  private drawBounties({ isBarTaskRed, isBarOpen, qingBaoNow, qingBaoMax }: BattleInfo) {
    const { btnQiyu, imgQiyuRed, imgQiyuBar, htmlQiyu } = this.ui;
    const hints = `${qingBaoNow}/${qingBaoMax}`;
    imgQiyuRed.visible = isBarTaskRed === 1;
    btnQiyu.visible = isBarOpen === 1;
    htmlQiyu.html = qingBaoNow >= ENOUGH_HINTS ? hints : font(hints, '#964d29');
    htmlQiyu.x = imgQiyuBar.x + (BOUNTY_WIDTH - htmlQiyu.contentWidth) / 2 + 1;
    setBarWidth(imgQiyuBar, shareOf(qingBaoNow, qingBaoMax) * BOUNTY_WIDTH);
  }

  private askAnew() {
    if (this.info && Global.sceneType !== QUIET_SCENE) askAnew();
  }
}

/** For a button on something that can be pressed itself. */
const apart = (act: () => void) => (press?: Press) => {
  press?.stop();
  act();
};

register({ YouliPanel });
