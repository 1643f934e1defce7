import { redDot } from '../../assistants';
import { box, brush, button, frame, html, image, label, part } from '../../frames';
import { inOnePlace } from '../../hints';

export const scene = part(
  252,
  470,
  image('', { var: 'imgBg', width: 252, height: 470 }),
  box(
    { var: 'boxPicture', width: 252, height: 290 },
    image('', { var: 'imgPicture', x: 10, y: 10, width: 232, height: 280 }),
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 126, y: 230, scaleX: 0.75, scaleY: 0.75 }),
  ),
  box(
    { var: 'boxSaint', x: 178, y: 14, width: 60, height: 30 },
    frame('field', { width: 60, height: 30 }),
    label('', {
      var: 'txtSaint',
      width: 60,
      height: 30,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
      color: '#f4e9c7',
    }),
  ),
  label('', {
    var: 'txtName',
    x: 18,
    y: 18,
    width: 52,
    height: 260,
    wordWrap: true,
    fit: true,
    font: brush,
    fontSize: 36,
    color: '#f7ecd0',
    stroke: 4,
    strokeColor: '#3a2a1c',
  }),
  frame('row', { x: 10, y: 288, width: 232, height: 108 }),
  label('', { var: 'txtTitle', y: 298, width: 252, align: 'center', fontSize: 22, color: '#6b4a2b' }),
  html({ var: 'txtBonus', x: 16, y: 328, width: 220, align: 'center', fontSize: 20, color: '#86653c', leading: 8 }),
  ...inOnePlace(
    [
      button('btnUp', '激活', { x: 51, y: 398, width: 150, height: 58 }, { small: true }),
      redDot('imgRed', { x: 182, y: 392 }),
    ],
    box(
      { var: 'boxMax', x: 66, y: 408, width: 120, height: 36, visible: false },
      label('已满级', { centerX: 0, fontSize: 28, font: brush, color: '#a0522d' }),
    ),
  ),
);
