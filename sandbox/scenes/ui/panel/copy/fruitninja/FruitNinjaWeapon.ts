import { box, brush, frame, image, label, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

export const scene = part(
  200,
  260,
  frame('row', { width: 200, height: 260 }),
  box(
    { var: 'imgChosen', width: 200, height: 260, visible: false },
    image('ui/com/copy/fruitninja/frame_chosen.png', { x: -6, y: -6, width: 212, height: 272 }),
    image('ui/com/common/cm_ico_gou.png', { x: 156, y: -14, width: 52, height: 52 }),
  ),
  image('', { var: 'imgWeapon', x: 40, y: 26, width: 120, height: 120 }),
  upTo(
    'x1.5',
    label('', { var: 'txtRate', y: 156, width: 200, align: 'center', font: brush, fontSize: 36, color: '#9b4e41' }),
  ),
  ...inOnePlace(
    box(
      { var: 'boxPrice', x: 52, y: 206, width: 120, height: 34 },
      image('ui/com/common/cm_icon_xianyu.png', { width: 34, height: 34 }),
      upTo('88888', label('', { var: 'txtPrice', x: 42, y: 4, width: 78 })),
    ),
    label('免费', { var: 'txtFree', y: 210, width: 200, align: 'center', color: '#508769' }),
  ),
);
