import { getLang, panel, register, rows } from '../../core/screen';
import { font, greenColor } from '../../core/text';
import type { DailyTask } from '../../net/wire/records';
import { RewardRow } from '../comp/feature/RewardRow';

/** What is in the chests of the tasks. */
export class DailyTaskRewardPanel extends panel({
  scene: 'ui/panel/dailyTask/DailyTaskRewardPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private chests: readonly DailyTask[] = [];

  override open(chests: readonly DailyTask[]) {
    this.chests = chests;
    super.open();
  }

  protected override init() {
    this.ui.list.renderHandler = (row: RewardRow, _index, { liveness, reward }: DailyTask) =>
      row.show({ title: getLang('{1}活跃奖励', [font(liveness, greenColor)]), items: reward });
  }

  protected override draw() {
    this.ui.list.array = this.chests;
  }
}

register({ DailyTaskRewardPanel });
