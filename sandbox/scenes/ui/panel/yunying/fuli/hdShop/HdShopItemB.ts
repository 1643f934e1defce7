import { box, brush, image, ink, label, row } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';

export const scene = row(
  340,
  215,
  label('', { var: 'txtName', x: 20, y: 14, width: 224, font: brush, fontSize: 24, color: ink.title, fit: true }),
  image('ui/cn/common/image_tuijian.png', { var: 'imgBest', x: 252, y: 10, width: 72, height: 32 }),
  slotRow('items', 4, { x: 20, y: 50, scaleX: 0.62, scaleY: 0.62 }),
  upTo('限购：10/10', label('', { var: 'txtLimit', x: 20, y: 160, width: 146, fontSize: 20, color: ink.faint })),
  upTo('8折', label('', { var: 'txtDiscount', x: 20, y: 184, width: 146, fontSize: 18, color: '#b04a3a' })),
  box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 174, y: 146 }),
);
