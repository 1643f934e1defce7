import { redDot } from '../../../../assistants';
import { brush, button, html, image, ink, label, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { box, signButton } from '../../../../roots';

export const scene = row(
  680,
  300,
  image('ui/com/common/image_herostar4.png', { var: 'imgFav', x: 16, y: 12, width: 42, height: 42 }),
  label('', {
    var: 'txtName',
    x: 68,
    y: 16,
    width: 210,
    height: 36,
    valign: 'middle',
    fit: true,
    font: brush,
    fontSize: 28,
    color: ink.title,
  }),
  box(
    'boxStars',
    { x: 290, y: 18, width: 140, height: 32 },
    ...[1, 2, 3, 4].map((number) =>
      image('ui/com/common/image_herostar1.png', { var: `star${number}`, x: 34 * (number - 1), width: 32, height: 32 }),
    ),
  ),
  signButton('btnDetail', 'fangda', { x: 612, y: 12, width: 44, height: 44 }),
  ...[1, 2, 3, 4].map((number) =>
    slot({ var: `cost${number}`, x: 24 + 118 * (number - 1), y: 62, scaleX: 0.78, scaleY: 0.78 }),
  ),
  ...inOnePlace(
    button('btnUp', '激活', { x: 506, y: 108 }, { small: true }),
    box(
      'imgFull',
      { x: 506, y: 100, width: 150, height: 76 },
      image('ui/com/common/cm_bg_yulan_1.png', { width: 150, height: 76, sizeGrid: '20,20,20,20' }),
      label('已满星', {
        width: 150,
        height: 76,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 32,
        color: '#9b4e41',
      }),
    ),
  ),
  redDot('red', { x: 636, y: 102 }),
  upTo('满星属性', label('', { var: 'txtCaption', x: 22, y: 222, fontSize: 22, color: ink.title })),
  upTo(
    '命格灵值+12 物理防御+1234 攻击+1234 魔法防御+1234 气血+1234',
    html({ var: 'txtAttrs', x: 130, y: 224, width: 480, fontSize: 20, leading: 6 }),
  ),
);
