import { frame, image, label, part } from '../../../frames';

export const scene = part(
  300,
  48,
  frame('quietRow', { var: 'imgBg', width: 300, height: 48 }),
  image('', { var: 'imgLock', x: 6, y: 4, width: 40, height: 40 }),
  label('', { var: 'txtName', x: 52, width: 112, height: 48, valign: 'middle', fit: true }),
  label('', { var: 'txtValue', x: 168, width: 88, height: 48, align: 'right', valign: 'middle', fit: true }),
  image('', { var: 'imgMark', x: 262, y: 10, width: 28, height: 28 }),
);
