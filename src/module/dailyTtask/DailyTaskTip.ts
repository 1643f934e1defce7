import { enter } from '../../core/Entrance';
import { all, once, panel, panels, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { SubPanel } from '../../core/ui/BasePanel';
import { RoleData } from '../../data/RoleData';
import { timers } from '../../engine/timers';
import { tweens } from '../../engine/tweens';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { RoleHead } from '../comp/role/RoleHead';
import { taskLook } from './taskRules';

/** In ms. */
const GROWING = 500;
const STAYING = 1500;
const SHRINKING = 200;

/** Tells of a finished task over whatever is on the screen, and leads to it. It doesn't disturb a summoning. */
export class DailyTaskTip extends panel(
  {
    scene: 'ui/panel/dailyTask/DailyTaskTip.scene',
    res: ['ui/com/dailyTask.atlas'],
    layer: 'top',
    controls: { box: Node, imgBg: Image, head: RoleHead, ...all(Label, 'txtTitle', 'txtDesc'), btnGo: Button },
  },
  SubPanel,
) {
  private type = 1;
  private desc = '';
  /** The heroes of a summoning will be shown, or are being shown. */
  private hasSummoned = false;
  private isWaiting = false;

  GC_DRAWCARD_DRAW(_items: readonly ItemData[]) {
    this.hasSummoned = true;
    panels.DrawCardList.closeCallback = () => {
      this.hasSummoned = false;
      if (this.isWaiting) this.appear();
    };
  }

  GC_DAILY_TASK_FINISH(type: number, _title: string, desc: string) {
    this.type = type;
    this.desc = desc;
    const isAtSummoning = panels.DrawCardMainPanel.inStage();
    if (isAtSummoning && this.hasSummoned) this.isWaiting = true;
    // Who has left without seeing them waits for nothing.
    else if (!isAtSummoning || !this.isWaiting) this.appear();
    this.hasSummoned = false;
  }

  protected override init() {
    const { box, head, btnGo } = this.ui;
    for (const node of [this, this.body!, box]) node.mouseThrough = true;
    head.mouseEnabled = false;
    once(btnGo, () => this.goToTasks(), 'GC_YUNYING_GROUP_LIST');
  }

  protected override onShow() {
    const shrink = { wait: STAYING, ms: SHRINKING, scale: 0 };
    enter(this.ui.box, { scale: 0 }, { ms: GROWING, scale: 1 }, shrink);
    timers.once(GROWING + STAYING + SHRINKING, this, () => this.close(), { key: 'end' });
  }

  protected override draw() {
    const { imgBg, head, txtTitle, txtDesc } = this.ui;
    const { done, row } = taskLook(this.type);
    imgBg.skin = row;
    head.data = RoleData.data ?? null;
    txtTitle.text = done;
    txtDesc.text = this.desc;
  }

  protected override onClose() {
    tweens.stop(this.ui.box);
    if (panels.CommonRewardPanel.isOpen) panels.CommonRewardPanel.close();
  }

  private appear() {
    this.isWaiting = false;
    this.open();
  }

  private goToTasks() {
    if (CombatManager.isPlaying) panels.MenuBar.onHome();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2900, String(taskLook(this.type).panelID));
  }
}

register({ DailyTaskTip });
