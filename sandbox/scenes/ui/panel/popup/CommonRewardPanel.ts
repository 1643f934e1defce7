import { box, button, closeHint, html, image, label, view } from '../../../frames';
import { slotList } from '../../../items';

export const scene = view(
  closeHint(),
  box(
    { width: 502, height: 300, x: 107, centerY: 9 },
    box({ var: 'spFx' }),
    slotList('gridList', { x: -10, width: 522, height: 300, spaceY: 0 }, { height: 140, pivotX: 55, pivotY: 70 }),
    html({ var: 'txtDes', width: 400, y: 330 }),
  ),
  box(
    { var: 'spBtn', width: 476, height: 110, centerX: 0, bottom: 180 },
    button('btn1', '确定', {}, { color: 'green' }),
    button('btn2', '再来一次', { x: 270 }),
    box(
      { var: 'spTen', width: 120, height: 26, x: 313, y: 80 },
      image('', { var: 'imgTen', y: -4, width: 35, height: 35 }),
      label('', { var: 'txtTen', x: 40, height: 26, fontSize: 24, valign: 'middle' }),
    ),
  ),
);
