import { box, frame, image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  210,
  250,
  image('ui/com/jjcGod/frame_dizuo3.png', { x: 35, y: 154, width: 140, height: 50 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 105, y: 180, scaleX: 0.4, scaleY: 0.4 }),
  box(
    { var: 'boxPower', x: 45, y: 188, width: 120, height: 30 },
    frame('field', { width: 120, height: 30 }),
    upTo('1288万', label('', { var: 'txtPower', y: 4, width: 120, align: 'center', fontSize: 20, color: '#f0b861' })),
  ),
  frame('field', { x: 5, y: 218, width: 200, height: 32 }),
  label('', { var: 'txtName', x: 15, y: 222, width: 180, align: 'center', fit: true }),
);
