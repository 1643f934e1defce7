import { attach } from '../../core/Attach';
import { setBarWidth } from '../../core/display/bar';
import { enter } from '../../core/Entrance';
import { SoundManager } from '../../core/SoundManager';
import { all, getLang, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { UpCheckType } from '../../core/tables/UpCheckType';
import { font, toClockHMS2 } from '../../core/text';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
import { JulingGetInfo } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { listSize } from '../comp/grid/listSize';
import { RoleHead } from '../comp/role/RoleHead';
import { GuideManager } from '../guide/GuideManager';
import { type ExpStep, runOfExp, startOfRun } from './expRun';

const REWARD_SOUND = 104;
/** The effects come first. */
const DRAW_MS = 200;
const STEP_MS = 10;
const BAR_WIDTH = 347;
/** The middle of the page, and of the list in it. */
const MIDDLE = 250;
const LIST_MIDDLE = 210;
const BONUS_MIDDLE = 251;

const proud = ['连我的缺点都散发着该死的甜美', '现在的我强的自己都害怕', '每天我都被自己帅醒'];

/** What the player has collected, and what his leader has learnt meanwhile. */
export class StoveRewardPanel extends panel({
  scene: 'ui/panel/stove/StoveRewardPanel.scene',
  res: ['ui/com/stove.atlas', 'ui/cn/stove.atlas', 'res/spine/600010.png', 'res/spine/600011.png'],
  name: 'stoveReward',
  mask: 0.7,
  dialog: true,
  loading: true,
  controls: {
    ...all(Node, 'spFx', 'boxHead', 'boxTalk'),
    ...all(Label, 'txtTime', 'txtLv', 'txtTalk'),
    ...all(HtmlText, 'txtBonus', 'txtExp'),
    imgBar: Image,
    head: RoleHead,
    list: GridList,
  },
}) {
  private info = new JulingGetInfo();
  private run: Iterator<ExpStep, void> | undefined;

  GC_STOVE_JULING_GET(info: JulingGetInfo) {
    this.info = info;
    if (this.inStage()) this.onShow();
  }

  protected override init() {
    const { list, txtBonus, txtExp, head } = this.ui;
    set(list, { showName: true, itemNameSize: 22, itemNameColor: '#644734' });
    set(txtBonus, { width: 600, height: 20, fontSize: 20, color: '#626470', leading: 2, wordWrap: false });
    set(txtExp, { width: 500, fontSize: 22, color: '#48765f', wordWrap: false });
    head.mouseEnabled = false;
    this.onClick = () => this.onBgTouch();
  }

  protected override onShow() {
    const { boxHead, boxTalk, txtBonus, list } = this.ui;
    timers.clear(this, this.runOn);
    txtBonus.html = '';
    boxHead.alpha = 0;
    boxTalk.visible = false;
    list.data = [];
    this.playEffects();
    timers.once(DRAW_MS, this, this.drawResult);
    SoundManager.playSound(REWARD_SOUND);
    GuideManager.check(GuideEvent.JULING_REWARD_OPEN);
  }

  protected override onClose() {
    GuideManager.check(GuideEvent.JULING_REWARD_CLOSE);
    panels.LeaderUpPanel.checkUp(UpCheckType.STOVE);
  }

  private playEffects() {
    const { spFx } = this.ui;
    const middle = { x: MIDDLE, y: 1020 };
    for (const name of ['ground', 'title', 'sparks']) attach(spFx, name, null);
    attach(spFx, 'ground', { effect: 600010, first: 0, action: 'idle', rate: 1.5, ...middle });
    attach(spFx, 'title', { effect: 600011, first: 0, action: null, rate: 1.5, ...middle });
    attach(spFx, 'sparks', { effect: 600003, delay: 500, ...middle });
  }

  private drawResult() {
    const { ui, info } = this;
    ui.boxHead.alpha = 1;
    ui.head.data = RoleData.data && Object.assign(Object.create(RoleData.data), { lv: 0 });
    ui.txtTime.text = toClockHMS2(info.nowTime);
    ui.txtBonus.html = info.isTqActive ? getLang('当前额外收益为：{1}', [`${info.vipAdd}%`]) : '';
    ui.txtBonus.x = BONUS_MIDDLE - ui.txtBonus.contentWidth / 2;
    ui.txtTalk.text = proud[Math.floor(Math.random() * proud.length)];
    this.drawItems();
    this.drawExp(startOfRun(info));
    this.run = runOfExp(info);
    timers.loop(STEP_MS, this, this.runOn, { now: true, catchUp: true });
  }

  private drawItems() {
    const { list } = this.ui;
    const { width, height } = listSize(this.info.items.length);
    list.list.setSize(width, height).setPos(MIDDLE - width / 2, LIST_MIDDLE - height / 2);
    list.data = this.info.items;
    list.list.comeIn((cell, index) => {
      const start = { wait: 40 * index, ms: 0, alpha: 0.6 };
      enter(cell, { alpha: 0, scale: 0.4 }, start, { ms: 80, alpha: 1, scale: 1, ease: 'backInOut' });
    });
  }

  private runOn() {
    const step = this.run?.next().value;
    if (step) this.drawExp(step);
    else timers.clear(this, this.runOn);
  }

  private drawExp({ level, exp, max, share, hasRisen, isLast }: ExpStep) {
    const { txtLv, txtExp, imgBar, boxTalk } = this.ui;
    txtLv.text = getLang('等级：') + level;
    const most = font(max || getLang('已满级'), '#53514b', 22);
    txtExp.html = isLast && !max ? most : `${exp}/${most}`;
    setBarWidth(imgBar, BAR_WIDTH * share);
    if (hasRisen) boxTalk.visible = true;
  }
}

register({ StoveRewardPanel });
