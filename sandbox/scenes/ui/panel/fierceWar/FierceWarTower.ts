import { brush, label, part } from '../../../frames';
import { upTo } from '../../../hints';

const line = { width: 240, x: -22, align: 'center', stroke: 3, strokeColor: '#231a2a' } as const;

export const scene = part(
  196,
  372,
  label('', { var: 'txtName', ...line, y: 308, font: brush, fontSize: 24, color: '#fff3d6' }),
  upTo('摧毁倒计时：12时59分', label('', { var: 'txtTime', ...line, y: 342, fontSize: 20, color: '#f0a08a' })),
);
