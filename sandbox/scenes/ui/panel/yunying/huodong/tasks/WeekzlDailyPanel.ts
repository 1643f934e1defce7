import { eventPage, taskCards, timeLine } from '../../../../../days';
import { frame, html } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = eventPage(
  '周任务',
  'res/image/com/huodong/weekzl/bg/1.jpg',
  timeLine(),
  frame('strip', { x: 30, y: 234, width: 660, height: 60 }),
  upTo(
    '完成任务即可领取奖励，每日零点刷新',
    html({ var: 'txtDesc', x: 60, y: 236, width: 600, height: 58, fit: true, valign: 'middle', align: 'center' }),
  ),
  ...taskCards(300),
);
