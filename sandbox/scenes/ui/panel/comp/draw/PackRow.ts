import { brush, button, image, ink, label, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = row(
  660,
  196,
  label('', { var: 'txtName', x: 28, y: 16, width: 300, font: brush, fontSize: 28, color: ink.title, fit: true }),
  upTo('每日限购10/10', label('', { var: 'txtLimit', x: 440, y: 20, width: 190, align: 'right', color: ink.faint })),
  slotRow('items', 4, { x: 22, y: 64, scaleX: 0.9, scaleY: 0.9 }),
  image('', { var: 'imgCost', x: 480, y: 62, width: 40, height: 40 }),
  label('', { var: 'txtPrice', x: 522, y: 66, width: 110, fontSize: 26, color: ink.title, fit: true }),
  ...inOnePlace(
    button('btnBuy', '购买', { x: 480, y: 114 }, { small: true }),
    label('已售罄', {
      var: 'imgSold',
      x: 480,
      y: 114,
      width: 150,
      align: 'center',
      font: brush,
      fontSize: 34,
      color: ink.faint,
    }),
  ),
  image('ui/cn/common/image_tuijian.png', { var: 'imgBest', x: 336, y: 10, width: 80, height: 34 }),
);
