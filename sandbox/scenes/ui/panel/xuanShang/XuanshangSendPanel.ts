import { box, button, frame, image, ink, label, popup } from '../../../frames';
import { camps, head, headList } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';

export const scene = popup(
  { width: 680, height: 1060, title: '派遣英雄' },
  box({
    var: 'task',
    runtime: 'module/xuanShang/XuanshangTaskItem',
    x: 40,
    y: 92,
    width: 688,
    height: 138,
    scaleX: 0.872,
    scaleY: 0.872,
  }),
  camps('camps', { y: 124, centerX: 0 }),
  headList('list', { x: 48, y: 330, width: 584, height: 436, repeatX: 4, spaceX: 21 }),
  frame('quietRow', { x: 40, y: 784, width: 600, height: 160 }),
  ...inOnePlace(
    image('ui/com/common/grid_bg_add.png', { var: 'imgEmpty', x: 72, y: 804, width: 118, height: 118 }),
    head({ var: 'head', x: 66, y: 796 }),
  ),
  label('派遣要求', { x: 222, y: 812, color: ink.faint }),
  upTo('13星及以上', label('', { var: 'txtNeed', x: 330, y: 810, fontSize: 24, color: ink.title })),
  label('派遣消耗', { x: 222, y: 872, color: ink.faint }),
  image('', { var: 'imgCost', x: 326, y: 860, width: 44, height: 44 }),
  upTo('888', label('', { var: 'txtCost', x: 378, y: 870, fontSize: 24 })),
  button('btnOneKey', '一键选择', { x: 110, y: 954 }, { color: 'green' }),
  button('btnSend', '派遣', { x: 364, y: 954 }),
);
