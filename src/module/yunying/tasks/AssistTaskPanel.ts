import { getLang, panel, register, rows } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { QunxingInfo, QunxingTaskInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { claimableFirst } from '../../comp/feature/claims';
import { progress } from '../../comp/feature/goals';
import { claimTask } from './eventTasks';
import { TaskCard } from './TaskCard';

const colors = { short: '#b04a3a', enough: '#3f8a56' };

/** What can be claimed first, then by index. */
export const tasksInOrder = (tasks: readonly QunxingTaskInfo[]) =>
  [...tasks].sort((one, other) => claimableFirst(one, other) || one.index - other.index);

/** Tasks for whoever wants more helpers. */
export class AssistTaskPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/tasks/AssistTaskPanel.scene',
    controls: { txtTime: Label, imgBg: Image, list: rows(TaskCard) },
  },
  ActivityPage<QunxingInfo>,
) {
  GC_ABS_QUNXING_QUERY(info: QunxingInfo) {
    return this.take(info);
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override draw() {
    const { ui, info } = this;
    ui.imgBg.skin = 'ui/cn/huodong/assistTask/bg1.jpg';
    this.drawHeader({ time: ui.txtTime }, { stays: true });
    ui.list.renderHandler = (card: TaskCard, _index, task: QunxingTaskInfo) => this.drawTask(card, task);
    ui.list.array = tasksInOrder(info.task);
  }

  private drawTask(card: TaskCard, task: QunxingTaskInfo) {
    const { index, desc, nowCnt, maxCnt, state, items, panelID, panelParam, isDailyReset } = task;
    const line = `(${progress(Math.min(nowCnt, maxCnt), maxCnt, colors)})`;
    const flag = getLang(isDailyReset === 1 ? '每日' : '限时');
    card.show(
      { title: desc, line, items: items.slice(0, 1), state },
      { flag },
      {
        claim: () => claimTask(this.info.absID)(index),
        answer: 'GC_ABS_QUNXING_QUERY',
        go: () => MsgSender.CG_PANEL_OPEN(panelID, panelParam),
      },
    );
  }
}

register({ AssistTaskPanel });
