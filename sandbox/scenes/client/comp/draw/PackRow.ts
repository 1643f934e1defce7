import { box, brush, image, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = row(
  660,
  196,
  label('', { var: 'txtName', x: 28, y: 16, width: 300, font: brush, fontSize: 28, color: ink.title, fit: true }),
  upTo('每日限购10/10', label('', { var: 'txtLimit', x: 440, y: 20, width: 190, align: 'right', color: ink.faint })),
  slotRow('items', 4, { x: 22, y: 64, scaleX: 0.9, scaleY: 0.9 }),
  box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 480, y: 94 }),
  upTo('8.5折', label('', { var: 'txtDiscount', x: 480, y: 60, width: 150, align: 'center', color: '#b04a3a' })),
  image('ui/cn/common/image_tuijian.png', { var: 'imgBest', x: 336, y: 10, width: 80, height: 34 }),
);
