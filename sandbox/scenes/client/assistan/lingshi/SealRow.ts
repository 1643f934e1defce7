import { brush, button, label, row } from '../../../frames';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

const line = (number: number) => [
  upTo('气血：12800', label('', { var: `txtAttr${number}`, x: 134, y: 46 + 30 * (number - 1), fontSize: 20 })),
  upTo('（+12800）', label('', { var: `txtChange${number}`, x: 270, y: 46 + 30 * (number - 1), fontSize: 20 })),
];

export const scene = row(
  556,
  126,
  slot({ var: 'grid', x: 14, y: 8 }),
  label('', { var: 'txtName', x: 134, y: 10, width: 170, height: 30, font: brush, fontSize: 26, fit: true }),
  upTo(
    '九尾青丘穿戴中',
    label('', { var: 'txtWearer', x: 310, y: 14, width: 230, align: 'right', fontSize: 20, color: '#9b4e41' }),
  ),
  ...line(1),
  ...line(2),
  button('btnDo', '穿戴', { x: 408, y: 52, width: 132, height: 54 }, { small: true }),
);
