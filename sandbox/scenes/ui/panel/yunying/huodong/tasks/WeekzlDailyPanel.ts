import { eventPage, taskCards, timeLine } from '../../../../../days';
import { html } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = eventPage(
  '周任务',
  'res/image/com/huodong/weekzl/bg/1.jpg',
  timeLine(),
  upTo('完成任务即可领取奖励，每日零点刷新', html({ var: 'txtDesc', x: 60, y: 250, width: 600, align: 'center' })),
  ...taskCards(300),
);
