import { brush, frame, image, ink, label, part } from '../../../../../frames';

export const scene = part(
  150,
  70,
  frame('row', { width: 150, height: 70 }),
  label('', { var: 'txtLevel', centerX: 0, centerY: 0, font: brush, fontSize: 30, color: ink.title }),
  image('ui/com/common/cm_ico_gou.png', { var: 'imgWin', x: 112, y: -10, width: 44, height: 44 }),
);
