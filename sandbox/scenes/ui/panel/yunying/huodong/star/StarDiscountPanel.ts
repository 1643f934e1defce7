import { pageTitle } from '../../../../../assistants';
import { timeLine } from '../../../../../days';
import { box, button, frame, image, list, view } from '../../../../../frames';

const card = { runtime: 'module/yunying/tasks/TaskCard', width: 210, height: 292 };

export const scene = view(
  image('ui/cn/huodong/starPlan/bg2.jpg', { width: 720, height: 1740, centerX: 0, centerY: 0 }),
  ...pageTitle('升星贺礼'),
  timeLine(),
  box({ var: 'main', ...card, x: 110, y: 148 }),
  button('btnGo', '前往升星', { x: 410, y: 270 }),
  frame('window', { x: 8, width: 704, top: 452, bottom: 10 }),
  list({ var: 'list', x: 35, width: 650, top: 488, bottom: 34, spaceX: 10, spaceY: 6, repeatX: 3 }, box(card)),
);
