import { brush, button, frame, image, label, popup } from '../../../../frames';
import { slotList } from '../../../../items';

export const scene = popup(
  { width: 620, height: 584, title: '一键合成' },
  label('将合成以下灵印', { y: 98, width: 620, align: 'center', font: brush, fontSize: 26 }),
  frame('row', { x: 44, y: 138, width: 532, height: 260 }),
  slotList('list', { x: 60, y: 152, width: 500, height: 236, repeatX: 4 }),
  label('消耗', { x: 220, y: 418 }),
  image('res/image/com/item/101.png', { x: 272, y: 410, width: 40, height: 40 }),
  label('', { var: 'txtCost', x: 318, y: 416, fontSize: 26 }),
  button('btnNo', '取消', { x: 82, y: 466 }, { color: 'green' }),
  button('btnYes', '确定', { x: 332, y: 466 }),
);
