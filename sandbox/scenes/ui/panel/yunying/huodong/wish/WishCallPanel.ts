import { eventPage, timeLine } from '../../../../../days';
import { box, brush, button, frame, image, label, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotList } from '../../../../../items';
import { signButton } from '../../../../../people';
import { amount } from '../../../../../shops';
import { drawButtons } from '../../../../../wheels';

export const scene = eventPage(
  '',
  'res/image/com/huodong/guoQing/3.jpg',
  box({ x: 360, y: 640, scaleX: 0.7, scaleY: 0.7 }, box({ var: 'figure', runtime: 'module/comp/role/FigureView' })),
  upTo('许愿', label('', { var: 'txtTitle', y: 32, centerX: 0, font: brush, fontSize: 40, color: pale.title })),
  timeLine(),
  signButton('btnRules', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  amount('numCost', { x: 24, y: 146 }),
  button('btnPreview', '奖励预览', { x: 548, y: 144 }, { small: true, color: 'yellow' }),
  button('btnView', '查看英雄', { x: 548, y: 214 }, { small: true, color: 'green' }),
  box(
    { var: 'boxName', x: 24, y: 220, width: 250, height: 110 },
    frame('tip', { width: 250, height: 110 }),
    image('ui/com/common/cm_type1.png', { var: 'imgCamp', x: 20, y: 32, width: 44, height: 44 }),
    label('', { var: 'txtName', x: 72, y: 36, width: 100, font: brush, fontSize: 30, color: pale.title, fit: true }),
    box({ x: 208, y: 100 }, box({ var: 'small', runtime: 'module/comp/role/FigureView', scaleX: 0.3, scaleY: 0.3 })),
  ),
  button('btnChange', '更换', { x: 74, y: 344 }, { small: true, color: 'green' }),
  frame('strip', { x: 20, y: 664, width: 680, height: 154 }),
  slotList('items', { x: 60, y: 686, width: 600, height: 112, spaceX: 12, repeatY: 1, direction: 'horizontal' }),
  frame('strip', { x: 60, y: 826, width: 600, height: 48 }),
  upTo(
    '188',
    label('', {
      var: 'txtLeft',
      x: 120,
      y: 830,
      width: 80,
      align: 'right',
      fontSize: 28,
      color: pale.title,
    }),
  ),
  upTo('次召唤内必得心愿英雄', label('', { var: 'txtDesc', x: 212, y: 838, width: 400, color: pale.text, fit: true })),
  box(
    { name: 'timeStrip', x: 60, y: 876, width: 600, height: 36 },
    frame('strip', { width: 600, height: 36 }),
    label('活动结束后，每个抽奖道具将转化为仙玉X100', {
      ...{ var: 'txtNote', y: 8, width: 600, align: 'center', fontSize: 20, color: pale.text },
    }),
  ),
  ...drawButtons(50),
);
