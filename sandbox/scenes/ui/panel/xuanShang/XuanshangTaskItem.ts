import { box, brush, button, image, ink, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';

const wide = { width: 160, height: 60, labelSize: 26, x: 0, y: 58 };

export const scene = part(
  688,
  138,
  image('ui/cn/xuanShang/qy_frame_1.png', { var: 'imgFrame', width: 688, height: 138, sizeGrid: '24,24,24,24' }),
  label('', { var: 'txtName', x: 30, y: 28, width: 300, font: brush, fontSize: 30, color: ink.title, fit: true }),
  ...inOnePlace(
    box(
      { var: 'boxTime', x: 30, y: 82, width: 240, height: 30 },
      image('ui/com/xuanShang/icon_time.png', { width: 28, height: 28 }),
      upTo('12时30分', label('', { var: 'txtTime', x: 38, y: 3 })),
    ),
    upTo('派遣中：12:30:59', label('', { var: 'txtState', x: 30, y: 85, color: '#508769' })),
  ),
  slot({ var: 'grid', x: 362, y: 18, scaleX: 0.92, scaleY: 0.92 }),
  box(
    { var: 'boxAction', x: 500, y: 8, width: 160, height: 122 },
    box(
      { var: 'boxCost', x: 30, y: 8, width: 120, height: 40 },
      image('', { var: 'imgCost', width: 40, height: 40 }),
      upTo('8888', label('', { var: 'txtCost', x: 48, y: 9, fontSize: 24 })),
    ),
    ...inOnePlace(button('btnSend', '派遣', wide), button('btnQuick', '立即领取', wide, { color: 'yellow' })),
  ),
);
