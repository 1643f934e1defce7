import { button, frame, html, image, label, popup } from '../../../frames';
import { headList } from '../../../heroes';
import { upTo } from '../../../hints';

const camp = (number: number, y: number) => [
  frame('row', { x: 40, y, width: 580, height: 150 }),
  image(`ui/com/common/cm_type${number}.png`, { x: 52, y: y + 50, width: 50, height: 50 }),
  headList(`list${number}`, {
    x: 110,
    y: y + 6,
    width: 494,
    height: 140,
    direction: 'horizontal',
    repeatY: 1,
    spaceX: 6,
  }),
];

export const scene = popup(
  { width: 660, height: 900, title: '积分召唤' },
  ...camp(4, 100),
  ...camp(5, 260),
  ...camp(1, 420),
  image('ui/com/drawCard/jfzh_image_tao3.png', { var: 'imgScore', x: 80, y: 610, width: 120, height: 120 }),
  upTo('400/400', label('', { var: 'txtScore', x: 60, y: 740, width: 160, align: 'center' })),
  html({ var: 'txtCost', x: 220, y: 620, width: 400, align: 'center' }),
  html({ var: 'txtLock', x: 220, y: 670, width: 400, align: 'center' }),
  button('btnDraw', '召唤', { x: 317, y: 730 }),
);
