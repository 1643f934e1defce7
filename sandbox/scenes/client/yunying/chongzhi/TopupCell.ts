import { frame, image, ink, label, part } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  210,
  232,
  frame('row', { width: 210, height: 232 }),
  upTo(
    '6480仙玉',
    label('', {
      var: 'txtName',
      y: 20,
      x: 20,
      width: 186,
      align: 'center',
      fontSize: 24,
      color: ink.title,
    }),
  ),
  image('client/com/chongzhi/x_icon_1.png', { var: 'imgIcon', x: 45, y: 58, width: 120, height: 110 }),
  image('ui/com/common/cm_btn_cheng2.png', { x: 30, y: 166, width: 150, height: 52, sizeGrid: '20,46,20,46' }),
  upTo(
    'US$99.99',
    label('', { var: 'txtPrice', y: 177, x: 30, width: 150, align: 'center', fontSize: 26, color: '#fff3d6' }),
  ),
  image('ui/cn/chongzhi/shouchong.png', { var: 'imgFirst', x: 0, y: 56, width: 72, height: 36 }),
);
