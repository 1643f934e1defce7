import { encounter } from '../../../encounters';
import { box, button, label, list } from '../../../frames';

export const scene = encounter(
  { width: 660, height: 700, title: 'ui/cn/maze/font_yingxiongzhuzhen.png' },
  label('选择一个英雄加入队伍，助你一臂之力', { centerX: 0, y: 104 }),
  list(
    { var: 'list', centerX: 0, y: 156, width: 564, height: 418, repeatX: 2, spaceX: 16, spaceY: 12 },
    box({ runtime: 'module/maze/MazeCampsiteItem', width: 274, height: 131 }),
  ),
  button('btnOK', '确定', { centerX: 0, y: 594 }),
);
