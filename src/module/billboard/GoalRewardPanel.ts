import { panel, register, rows } from '../../core/screen';
import type { BillboardAimInfo } from '../../net/wire/records';
import { sortGoals } from './boardRules';
import { GoalRewardItem } from './GoalRewardItem';

/** What a board promises to everybody as soon as one player has reached a goal. */
export class GoalRewardPanel extends panel({
  scene: 'ui/panel/billboard/GoalRewardPanel.scene',
  res: ['ui/com/billboard.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(GoalRewardItem) },
}) {
  private goals: readonly BillboardAimInfo[] = [];

  GC_BILLBOARD_AIM_QUERY(goals: readonly BillboardAimInfo[]) {
    this.goals = sortGoals(goals);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: GoalRewardItem, _index, goal: BillboardAimInfo) => row.setData(goal);
  }

  protected override draw() {
    this.ui.list.array = this.goals;
    this.ui.list.scrollValue = 0;
  }
}

register({ GoalRewardPanel });
