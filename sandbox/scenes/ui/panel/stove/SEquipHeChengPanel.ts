import { button, frame, html, popup } from '../../../frames';
import { slotList } from '../../../items';

export const scene = popup(
  { width: 640, height: 640, title: '一键合成', titleName: 'txtTitle' },
  html({ var: 'txtTip', x: 70, y: 100, width: 500, height: 64, align: 'center', lineHeight: 30 }),
  frame('row', { x: 48, y: 178, width: 544, height: 330 }),
  slotList('list', { x: 70, y: 196, width: 500, height: 296 }, { height: 142 }),
  button('btnNo', '取消', { x: 84, y: 526 }, { color: 'green' }),
  button('btnYes', '确定', { x: 350, y: 526 }),
);
