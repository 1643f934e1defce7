import { element } from '../../../../../../../src/engine/scene/builder';
import { dayCells, eventPage, timeLine } from '../../../../../days';

export const scene = eventPage(
  '佳节登录礼',
  'ui/cn/huodong/load/bg1.jpg',
  timeLine(),
  element('Box', { var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 560, scaleX: 0.7, scaleY: 0.7 }),
  ...dayCells({ x: 94, width: 532, bottom: 70, height: 312, repeatX: 4 }),
);
