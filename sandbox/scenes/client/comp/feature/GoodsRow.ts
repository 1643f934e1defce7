import { box, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

const stamped = { fontSize: 22, color: '#c23b2a', stroke: 4, strokeColor: '#fff6dc' };
const middle = { x: 8, width: 190, align: 'center', fit: true } as const;

export const scene = row(
  206,
  262,
  upTo('九尾灵狐残魂', label('', { var: 'txtName', y: 14, color: ink.title, ...middle, x: 5, width: 196 })),
  slot({ var: 'grid', x: 53, y: 46, scaleX: 0.9, scaleY: 0.9 }),
  upTo('8折', label('', { var: 'txtDiscount', x: 138, y: 40, width: 60, align: 'center', ...stamped })),
  upTo(
    '终生限购：10/10',
    label('', { var: 'txtLimit', y: 158, fontSize: 20, color: ink.faint, ...middle, fit: 'whole' }),
  ),
  box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 28, y: 190 }),
);
