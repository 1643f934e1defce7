import { button, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = popup(
  { width: 640, height: 600, title: '燃放礼花' },
  label('燃放奖励', { y: 100, centerX: 0, fontSize: 24, color: ink.title }),
  slotRow('grids1', 5, { y: 148, centerX: 0, scaleX: 0.8, scaleY: 0.8 }),
  label('全服奖励', { y: 270, centerX: 0, fontSize: 24, color: ink.title }),
  slotRow('grids2', 5, { y: 318, centerX: 0, scaleX: 0.8, scaleY: 0.8 }),
  label('剩余次数', { x: 230, y: 438 }),
  upTo('1/1', label('', { var: 'txtCnt', x: 336, y: 438, width: 70 })),
  button('btnFire', '燃放', { y: 476, centerX: 0 }),
);
