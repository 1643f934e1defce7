import { pageTitle } from '../../../../../assistants';
import { goalList, timeLine } from '../../../../../days';
import { box, button, image, view } from '../../../../../frames';

export const scene = view(
  image('res/image/cn/fuli/hdTask/99.png', { var: 'imgAd', y: 100, width: 720, height: 330 }),
  ...pageTitle('聚宝任务'),
  timeLine(),
  box({ x: 640, y: 426, scaleX: 0.66, scaleY: 0.66 }, box({ var: 'figure', runtime: 'module/comp/role/FigureView' })),
  button('btnGo', '前往聚宝', { x: 60, y: 336 }),
  ...goalList(430),
);
