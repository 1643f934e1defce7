import { box, brush, image, ink, label, row } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';

export const scene = row(
  688,
  215,
  image('', { var: 'imgLogo', x: 24, y: 52, width: 140, height: 140 }),
  label('', { var: 'txtName', x: 24, y: 14, width: 330, font: brush, fontSize: 28, color: ink.title, fit: true }),
  image('ui/cn/common/image_tuijian.png', { var: 'imgBest', x: 370, y: 10, width: 80, height: 34 }),
  slotRow('items', 4, { x: 180, y: 74, scaleX: 0.72, scaleY: 0.72 }),
  upTo('限购：10/10', label('', { var: 'txtLimit', x: 470, y: 18, width: 194, align: 'right', color: ink.faint })),
  upTo('8折', label('', { var: 'txtDiscount', x: 514, y: 76, width: 150, align: 'center', color: '#b04a3a' })),
  box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 514, y: 112 }),
);
