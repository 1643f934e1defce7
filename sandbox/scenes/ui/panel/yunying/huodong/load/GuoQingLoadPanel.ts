import { dayCells, eventPage, timeLine } from '../../../../../days';
import { box } from '../../../../../frames';

export const scene = eventPage(
  '佳节登录礼',
  'ui/cn/huodong/load/bg1.jpg',
  timeLine(),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 560, scaleX: 0.7, scaleY: 0.7 }),
  ...dayCells({ x: 94, width: 532, bottom: 70, height: 312, repeatX: 4 }),
);
