import { countDown } from '../../../../core/Countdown';
import { setBarWidth } from '../../../../core/display/bar';
import { Area, all, getLang, once, panel, panels, register } from '../../../../core/screen';
import { frame } from '../../../../engine/frame';
import { timers } from '../../../../engine/timers';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { ItemData, ThousandDrawInfo } from '../../../../net/wire/records';
import { FigureView } from '../../../comp/role/FigureView';
import { HubPage } from '../../../comp/tabs/HubPage';
import { ThousandRaffleItem } from './ThousandRaffleItem';

/** So many groups can be kept; what is drawn after that waits for the player's choice. */
export const GROUPS = 4;
const BAR = 493;
const SUMMONS = 1;
const RESETS = 2;
/** What was drawn isn't shown before its reveal has come. */
export const REVEAL_MS = 800;
const KEEPER = { body: 500021, action: 'idle1' };

interface State {
  groups: readonly ThousandDrawInfo[];
  left: number;
  end: number;
  waitsForPhase: boolean;
  claimedID: number;
  phase: number;
  phases: number;
  /** What its button does: nothing, summon, or reset the draws. */
  status: number;
  help: number;
  hasTask: boolean;
}

/** Whether a group has been drawn that the player has neither kept nor thrown away. */
export const isUndecided = ({ groups, claimedID }: Pick<State, 'groups' | 'claimedID'>) =>
  groups.length > GROUPS && !claimedID;

/** Draws groups of heroes, of which the player keeps one. */
export class ThousandRafflePanel extends panel(
  {
    scene: 'ui/panel/fuli/thousandRaffle/ThousandRafflePanel.scene',
    controls: {
      ...all(ThousandRaffleItem, 'item1', 'item2', 'item3', 'item4'),
      ...all(Button, 'btnDraw', 'btnRules', 'btnTask', 'btnPending'),
      ...all(Label, 'txtCaption', 'txtTime', 'txtLeft'),
      phases: Area,
      ...all(Node, 'redDraw', 'redTask', 'boxKeeper', 'boxTime', 'boxLeft'),
      imgBar: Image,
      keeper: FigureView,
    },
  },
  HubPage,
) {
  private state!: State;
  private hidesTime = false;
  private isSummoning = false;
  private hasSummoned = false;
  private drawsAt = 0;
  private gift: readonly ItemData[] | undefined;

  GC_THOUSAND_DRAW_QUERY(...message: Messages['GC_THOUSAND_DRAW_QUERY']) {
    const [groups, left, seconds, nextPhase, claimedID, phase, phases, status, help, taskRed] = message;
    const end = Date.now() + (nextPhase || seconds) * 1000;
    const hasTask = taskRed === 1;
    this.state = { groups, left, end, waitsForPhase: nextPhase > 0, claimedID, phase, phases, status, help, hasTask };
    if (this.isSummoning) this.drawsAt = frame.now + REVEAL_MS;
    this.isSummoning = false;
    if (groups.length >= GROUPS && !claimedID) panels.ThousanRaffleReplace.take(groups, left);
  }

  /** The heroes themselves are still to come. */
  GC_THOUSAND_DRAW_GET(hidesTime: number) {
    this.hidesTime = hidesTime === 1;
  }

  /** It is offered when the player has seen enough here. */
  GC_HW_GAME_SCORE_QUERY(items: readonly ItemData[]) {
    this.gift = items;
  }

  override onRefresh() {
    this.askAgain();
    if (this.hasSummoned && isUndecided(this.state)) panels.ThousanRaffleReplace.open();
  }

  protected override init() {
    const { ui } = this;
    once(ui.btnDraw, () => this.press(), ['GC_THOUSAND_DRAW_DRAWCARD_LIST', 'GC_THOUSAND_DRAW_RESET_QUERY']);
    once(ui.btnTask, () => MsgSender.CG_THOUSAND_DRAW_TASK_QUERY());
    ui.btnPending.onClick = () => panels.ThousanRaffleReplace.open();
    ui.btnRules.onClick = () => panels.RulePanel.show(this.state.help);
  }

  protected override onShow() {
    this.hidesTime = false;
    panels.DrawCardList.loadFx();
  }

  protected override draw() {
    const { ui, state, drawsAt } = this;
    const wait = drawsAt - frame.now;
    if (wait > 0) return timers.once(wait, this, this.redraw);
    const { groups, left, end, waitsForPhase, claimedID, phase, phases, status, hasTask } = state;
    const canChoose = groups.length >= GROUPS;
    [ui.item1, ui.item2, ui.item3, ui.item4].forEach((item, index) => {
      item.setData(groups[index], { canChoose, claimedID });
    });
    setBarWidth(ui.imgBar, (BAR * Math.min(2, Math.max(0, phase - 1))) / 2);
    ui.imgBar.visible = phase > 1;
    ui.phases.children.forEach((mark, index) => {
      mark.gray = index >= phase;
    });
    ui.btnDraw.visible = status > 0;
    ui.btnDraw.label = getLang(status === RESETS ? '重置' : '召唤');
    ui.redDraw.visible = (status === SUMMONS && left > 0 && groups.length < GROUPS) || status === RESETS;
    ui.boxLeft.visible = status > 0;
    ui.txtLeft.text = `${getLang('剩余次数：')}${left}`;
    ui.btnPending.visible = isUndecided(state);
    ui.redTask.visible = hasTask;
    ui.boxKeeper.visible = status === RESETS;
    ui.keeper.show(status === RESETS ? KEEPER : null);
    ui.boxTime.visible = !this.hidesTime;
    ui.txtCaption.text = getLang(waitsForPhase ? '下轮开放时间：' : '剩余时间：');
    countDown(ui.txtTime, end, { over: phase >= phases ? '已结束' : '已开启' });
  }

  protected override onClose() {
    const { gift } = this;
    this.isSummoning = false;
    this.hasSummoned = false;
    this.drawsAt = 0;
    this.gift = undefined;
    if (gift) panels.ScoreGiftPanel.open(gift);
  }

  private press() {
    const { status } = this.state;
    if (status === RESETS) return MsgSender.CG_THOUSAND_DRAW_RESET_QUERY();
    if (status !== SUMMONS) return;
    if (isUndecided(this.state)) return panels.ThousanRaffleReplace.open();
    this.isSummoning = true;
    this.hasSummoned = true;
    MsgSender.CG_THOUSAND_DRAW_DRAWCARD();
  }
}

register({ ThousandRafflePanel });
