import { Area, getLang, once, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { BillboardAimInfo } from '../../net/wire/records';
import { claimMarks, OPEN, READY } from '../comp/feature/claims';
import { Grid } from '../comp/grid/Grid';
import { RoleHead } from '../comp/role/RoleHead';

/** A goal, who has reached it first, and what everybody gets for that. */
export class GoalRewardItem extends widget({
  scene: 'ui/panel/billboard/GoalRewardItem.scene',
  controls: { head: RoleHead, txtName: Label, txtDesc: Label, grid: Grid, imgUnmet: Area },
}) {
  private goal: BillboardAimInfo | undefined;

  setData(goal: BillboardAimInfo) {
    this.goal = goal;
    this.redraw();
  }

  protected override init() {
    const { grid } = this.ui;
    grid.showTip = false;
    once(grid, () => this.tapReward(), 'GC_BILLBOARD_AIM_QUERY');
  }

  protected override draw() {
    const { ui, goal } = this;
    if (!goal) return;
    const { roleBase: first, desc, items, state } = goal;
    ui.head.data = first;
    set(ui.txtName, { raw: true, fit: true, text: first?.name ?? getLang('虚位以待') });
    ui.txtDesc.text = desc;
    ui.grid.data = items[0] ?? null;
    ui.grid.marks = claimMarks(state);
    ui.imgUnmet.visible = state === OPEN;
  }

  private tapReward() {
    const { goal } = this;
    if (!goal) return;
    if (goal.state === READY) MsgSender.CG_BILLBOARD_AIM_GET(goal.aimID);
    else Grid.onOpenTip(goal.items[0]);
  }
}
