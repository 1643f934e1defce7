import { panel, register, rows } from '../../../core/screen';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { QunxingInfo, QunxingTaskInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { tasksInOrder } from './AssistTaskPanel';
import { claimTask } from './eventTasks';
import { TaskCard } from './TaskCard';

const FOLDER = 'res/image/com/huodong/weekzl/';
const colors = { short: '#eb7b64', enough: '#7bcf9f' };
const words = { fontSize: 24, color: '#d8b686', stroke: 2, strokeColor: '#362619', align: 'center' } as const;

/** The tasks of a week's event. */
export class WeekzlDailyPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/tasks/WeekzlDailyPanel.scene',
    controls: { txtTime: Label, txtDesc: HtmlText, imgBg: Image, list: rows(TaskCard) },
  },
  ActivityPage<QunxingInfo>,
) {
  GC_ABS_QUNXING_QUERY(info: QunxingInfo) {
    return this.take(info);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, info } = this;
    ui.imgBg.skin = `${FOLDER}bg/${info.ad}.jpg`;
    this.drawHeader({ time: ui.txtTime });
    set(ui.txtDesc, words, { html: info.desc });
    ui.list.renderHandler = (card: TaskCard, _index, task: QunxingTaskInfo) => this.drawTask(card, task);
    ui.list.array = tasksInOrder(info.task);
  }

  private drawTask(card: TaskCard, task: QunxingTaskInfo) {
    const { absID, body } = this.info;
    const { index, desc, nowCnt, maxCnt, state, items, panelID, panelParam } = task;
    const line = font(`${nowCnt}/${maxCnt}`, nowCnt < maxCnt ? colors.short : colors.enough);
    const shown = { title: desc, line, items: items.slice(0, 2), state };
    card.show(
      shown,
      { color: '#d8b686', ground: `${FOLDER}task/${body}.png` },
      {
        claim: () => claimTask(absID)(index),
        answer: 'GC_ABS_QUNXING_QUERY',
        go: () => this.leaveFor(panelID, panelParam),
      },
    );
  }
}

register({ WeekzlDailyPanel });
