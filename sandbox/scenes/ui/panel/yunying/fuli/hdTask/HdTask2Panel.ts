import { eventPage, goalList, timeLine } from '../../../../../days';
import { button, frame, label, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = eventPage(
  '活动任务',
  'ui/cn/fuli/hdTask/bg1.jpg',
  timeLine(),
  frame('tip', { x: 24, y: 300, width: 672, height: 110 }),
  upTo('活动期间累计唤灵次数', label('', { var: 'txtDesc', x: 56, y: 340, width: 290, color: pale.text, fit: true })),
  upTo('1280', label('', { var: 'txtCount', x: 356, y: 334, width: 100, fontSize: 30, color: '#f0b861' })),
  button('btnGo', '前往唤灵', { x: 472, y: 318 }),
  ...goalList(420),
);
