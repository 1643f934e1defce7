import { box, button, image, ink, label, row } from '../../frames';
import { inOnePlace, upTo } from '../../hints';
import { slot } from '../../items';

export const scene = row(
  143,
  290,
  label('', { var: 'txtName', x: 6, y: 16, width: 131, align: 'center', color: ink.title, fit: true }),
  slot({ var: 'grid', x: 28, y: 58, scaleX: 0.8, scaleY: 0.8 }),
  box(
    { var: 'boxDiscount', x: 82, y: 46, width: 58, height: 30 },
    image('client/com/maze/frame_zhekou.png', { width: 58, height: 30 }),
    upTo('8折', label('', { var: 'txtDiscount', width: 58, y: 4, align: 'center', fontSize: 20, color: '#fff3d6' })),
  ),
  ...inOnePlace(
    [
      box(
        { var: 'boxPrice', centerX: 0, y: 164, width: 120, height: 40 },
        image('', { var: 'imgCost', width: 40, height: 40 }),
        upTo('1288', label('', { var: 'txtPrice', x: 46, y: 8 })),
      ),
      button('btnBuy', '购买', { centerX: 0, y: 216, width: 124 }, { small: true }),
    ],
    image('ui/cn/maze/font_yishouqing.png', { var: 'imgSold', centerX: 0, y: 184, width: 124, height: 58 }),
  ),
);
