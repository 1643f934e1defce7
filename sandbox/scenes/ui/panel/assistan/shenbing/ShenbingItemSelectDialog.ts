import { button, html, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotList } from '../../../../items';
import { emptyMark } from '../../../../roots';

export const scene = popup(
  { width: 660, height: 760, title: '选择材料' },
  slotList('list', { x: 60, y: 104, width: 540, height: 470, repeatX: 4, spaceX: 33, spaceY: 22 }),
  emptyMark('暂无可用的神兵碎片', { x: 130, y: 300 }),
  upTo('已选择：120/120', html({ var: 'txtCount', y: 592, width: 660, align: 'center' })),
  button('btnFill', '一键放入', { x: 94, y: 632 }, { color: 'green' }),
  button('btnYes', '确定', { x: 360, y: 632 }),
);
