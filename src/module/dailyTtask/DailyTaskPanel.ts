import { all, panel, panels, register, rows } from '../../core/screen';
import { Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { DailyTask, DailyTaskInfo } from '../../net/wire/records';
import { type Chest, ChestBar } from '../comp/feature/ChestBar';
import { CLAIMED } from '../comp/feature/claims';
import { HubPage } from '../comp/tabs/HubPage';
import { DailyTaskItem } from './DailyTaskItem';
import { chestPicture, taskLook, tasksInOrder, unlock } from './taskRules';

/** The tasks of the day, or those of the week, and the chests that the liveness opens which they bring. */
export class DailyTaskPanel extends panel(
  {
    scene: 'ui/panel/dailyTask/DailyTaskPanel.scene',
    res: ['ui/com/dailyTask.atlas'],
    controls: {
      ...all(Label, 'txtTitle', 'txtLiveness'),
      chests: ChestBar,
      list: rows(DailyTaskItem),
    },
  },
  HubPage,
) {
  private type = 1;
  private liveness = 0;
  private chests: readonly DailyTask[] = [];
  private tasks: readonly DailyTaskInfo[] = [];

  GC_DAILY_TASK_QUERY(type: number, liveness: number, chests: readonly DailyTask[], tasks: readonly DailyTaskInfo[]) {
    // The player has turned from the one tab to the other meanwhile.
    if (this.tab && this.tab.panelID !== taskLook(type).panelID) return 'not yet';
    this.type = type;
    this.liveness = liveness;
    this.chests = chests;
    this.tasks = tasks;
  }

  GC_DAILY_TASK_TASK_REWARD_GET(type: number, taskID: number, liveness: number) {
    if (type !== this.type) return;
    this.liveness = liveness;
    for (const task of this.tasks) if (task.taskID === taskID) task.status = CLAIMED;
    unlock(this.chests, liveness);
    this.redraw();
  }

  GC_DAILY_TASK_LIVENESS_REWARD_GET(type: number, rewardIndex: number) {
    if (type !== this.type) return;
    for (const chest of this.chests) if (chest.rewardIndex === rewardIndex) chest.status = CLAIMED;
    this.redraw();
  }

  override onRefresh() {
    MsgSender.CG_DAILY_TASK_QUERY(this.type);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: DailyTaskItem, _index, task: DailyTaskInfo) => this.drawTask(row, task);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, liveness } = this;
    ui.txtTitle.text = taskLook(this.type).name;
    ui.txtLiveness.text = liveness;
    this.drawChests();
    ui.list.array = tasksInOrder(this.tasks);
  }

  protected override onClose() {
    panels.DailyTaskRewardPanel.close();
  }

  private drawChests() {
    const { type, chests, liveness } = this;
    const shown = chests.map(({ liveness: need, status, reward }): Chest => ({ need, state: status, items: reward }));
    const look = { picture: chestPicture(type), size: 80 };
    this.ui.chests.show(liveness, shown, look, {
      claim: (index) => MsgSender.CG_DAILY_TASK_LIVENESS_REWARD_GET(type, chests[index].rewardIndex),
      answer: 'GC_DAILY_TASK_LIVENESS_REWARD_GET',
      preview: () => panels.DailyTaskRewardPanel.open(chests),
    });
  }

  private drawTask(row: DailyTaskItem, task: DailyTaskInfo) {
    const { type } = this;
    const { taskID, isDeliver, panelID, panelParam } = task;
    const claim = isDeliver === 1 ? MsgSender.CG_DAILY_TASK_DELIVER : MsgSender.CG_DAILY_TASK_TASK_REWARD_GET;
    row.show(task, taskLook(type).row, {
      label: isDeliver === 1 ? '交付' : '领取',
      claim: () => claim(type, taskID),
      answer: 'GC_DAILY_TASK_TASK_REWARD_GET',
      go: () => this.leaveFor(panelID, panelParam),
    });
  }
}

register({ DailyTaskPanel });
