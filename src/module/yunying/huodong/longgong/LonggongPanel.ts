import { attach } from '../../../../core/Attach';
import { ActionName } from '../../../../core/actor/ActionName';
import { addEff } from '../../../../core/actor/effects';
import { enter } from '../../../../core/Entrance';
import { SoundManager } from '../../../../core/SoundManager';
import { Area, all, getLang, once, panel, panels, register } from '../../../../core/screen';
import { toDayHour2 } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { timers } from '../../../../engine/timers';
import { tweens } from '../../../../engine/tweens';
import { Button, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { ItemData } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import type { ActivityHeader } from '../../../comp/activity/header';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { Grid } from '../../../comp/grid/Grid';
import { FigureView } from '../../../comp/role/FigureView';

const SHELL = 603072;
const WATER = 603071;
const SOUND = 65101;
const STARTS_MS = 500;
const PLAY_MS = 1100;
const guests = [2014, 3014];
const GUEST_MS = 4000;
const FAREWELL = 500202;
/** Which of the two come, each with equal chance. */
const visits = [[0], [1], [0, 1]];

interface PotInfo extends ActivityHeader {
  /** What today's doubling has brought. */
  got: ItemData | null;
}

interface Doubled {
  given: ItemData;
  got: ItemData;
}

/** A shell that doubles one thing a day. */
export class LonggongPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/longgong/LonggongPanel.scene',
    controls: {
      ...all(Label, 'txtTime', 'txtState'),
      ...all(Node, 'water', 'shell', 'bubble1', 'bubble2'),
      btnAdd: Area,
      ...all(FigureView, 'figure1', 'figure2'),
      reward: Grid,
      btnPreview: Button,
    },
  },
  ActivityPage<PotInfo>,
) {
  private given: ItemData | undefined;
  private readonly run = new DrawRun<Doubled>(this, {
    play: (doubled, done) => this.double(doubled, done),
    show: ({ got }) => {
      this.given = undefined;
      tweens.stop(this.ui.reward);
      enter(this.ui.reward, { scale: 0, alpha: 1 }, { ms: 200, scale: 1 });
      panels.CommonRewardPanel.show([got]);
      this.redraw();
    },
    answer: 'GC_ABS_CAISHEN_DOUBLE_ADD_DO',
  });

  GC_ABS_CAISHEN_DOUBLE_QUERY(...[absID, leftTime, , got]: Messages['GC_ABS_CAISHEN_DOUBLE_QUERY']) {
    return this.take({ absID, leftTime, got });
  }

  GC_ABS_CAISHEN_DOUBLE_ADD_DO(_absID: number, given: ItemData, got: ItemData) {
    if (!this.inStage()) return;
    this.info.got = got;
    this.run.take({ given, got });
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnAdd, () => MsgSender.CG_ABS_CAISHEN_DOUBLE_ADD_QUERY(this.info.absID!));
    once(ui.btnPreview, () => MsgSender.CG_ABS_CAISHEN_DOUBLE_VIEW(this.info.absID!));
    attach(ui.water, 'water', { effect: WATER, x: 0, y: 0 });
  }

  protected override onShow() {
    this.given = undefined;
    enter(this.ui.reward, { scale: 1, alpha: 1 });
    attach(this.ui.shell, 'shell', { effect: SHELL, action: 'idle', x: 0, y: 0 });
    this.receiveGuests();
  }

  protected override draw() {
    const { ui, info, given } = this;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour2, stays: true });
    ui.btnAdd.visible = !info.got;
    ui.reward.visible = info.got !== null;
    ui.reward.data = given ?? info.got;
    const state = info.got ? { text: '今日已领取', color: '#7ee0a5' } : { text: '请放入道具', color: '#f8f6d5' };
    set(ui.txtState, given ? { text: '' } : { ...state, text: getLang(state.text) });
  }

  protected override onClose() {
    tweens.stop(this.ui.reward);
  }

  private double({ given }: Doubled, done: () => void) {
    const { run, ui } = this;
    this.given = given;
    const open = () => {
      SoundManager.playSound(SOUND);
      enter(ui.reward, { scale: 1, alpha: 1 }, { wait: 400, ms: 300, scale: 0, alpha: 0 });
      attach(ui.shell, 'shell', { effect: SHELL, first: 'show', action: 'idle', x: 0, y: 0 });
      timers.once(PLAY_MS, run, done);
    };
    timers.once(STARTS_MS, run, open);
    return () => timers.clearAll(run);
  }

  private receiveGuests() {
    const { figure1, figure2, bubble1, bubble2 } = this.ui;
    const bubbles = [bubble1, bubble2];
    const come = visits[Math.floor(Math.random() * visits.length)];
    [figure1, figure2].forEach((figure, index) => {
      const isHere = come.includes(index);
      figure.show(isHere ? { body: guests[index], mirrored: index === 1, action: 'idle' } : null);
      bubbles[index].visible = false;
      if (!isHere) return;
      const leave = () => {
        bubbles[index].visible = false;
        figure.show(null);
        addEff(figure.parent, FAREWELL, figure.x, figure.y);
      };
      // Nobody speaks while he jumps.
      figure.play(ActionName.JUMP, () => {
        bubbles[index].visible = true;
        timers.once(GUEST_MS, this, leave, { key: `guest ${index}` });
      });
    });
  }
}

register({ LonggongPanel });
