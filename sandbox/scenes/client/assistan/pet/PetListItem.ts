import { redDot } from '../../../assistants';
import { box, brush, frame, image, ink, label, pale, part } from '../../../frames';
import { inOnePlace } from '../../../hints';

export const scene = part(
  312,
  150,
  image('', { var: 'imgBg', width: 312, height: 150 }),
  image('', { var: 'imgHead', x: 16, y: 22, width: 104, height: 104 }),
  label('', {
    var: 'txtName',
    x: 130,
    y: 20,
    width: 130,
    height: 32,
    font: brush,
    fontSize: 26,
    color: pale.title,
    fit: true,
  }),
  box(
    { var: 'boxDivine', x: 10, y: 8, width: 60, height: 30 },
    frame('field', { width: 60, height: 30 }),
    label('神卫', { x: 8, y: 4, fontSize: 18, color: '#f4e9c7' }),
    label('', { var: 'txtStage', x: 62, y: 0, fontSize: 24, stroke: 3, color: '#fff251', strokeColor: '#3a2a1c' }),
  ),
  ...inOnePlace(
    [
      label('', { var: 'txtLv', x: 240, y: 22, width: 48, height: 30, align: 'right', fontSize: 24, color: '#f0b861' }),
      box({ var: 'stars', runtime: 'module/comp/star/Stars', x: 122, y: 58, width: 176, height: 36 }),
      box(
        { var: 'boxLineUp', x: 122, y: 100, width: 176, height: 30 },
        label('上阵中', { width: 176, align: 'center', color: '#8fc99a' }),
      ),
    ],
    box(
      { var: 'boxWake', x: 126, y: 60, width: 176, height: 80 },
      frame('row', { width: 176, height: 80 }),
      label('', { var: 'txtPieces', y: 12, width: 176, align: 'center', fontSize: 22 }),
      label('', { var: 'txtWake', y: 40, width: 176, align: 'center', fontSize: 26, font: brush, color: ink.title }),
    ),
  ),
  redDot('imgRed', { x: 284, y: -4 }),
);
