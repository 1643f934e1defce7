import { redDot } from '../../../../assistants';
import { brush, frame, image, label, pale, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { box } from '../../../../roots';

const need = { y: 262, height: 28, fontSize: 20, color: pale.text } as const;

export const scene = part(
  220,
  310,
  frame('tip', { var: 'imgBg', width: 220, height: 310 }),
  image('ui/com/common/cm_select_kuang.png', { var: 'imgSelect', width: 220, height: 310, sizeGrid: '30,30,30,30' }),
  image('', { var: 'imgIcon', x: 110, y: 97, anchorX: 0.5, anchorY: 0.5, width: 130, height: 130 }),
  image('', { var: 'imgCamp', x: 12, y: 12, width: 44, height: 44 }),
  box(
    'imgLock',
    { x: 160, y: 14, width: 44, height: 44 },
    image('ui/com/common/icon_suo.png', { width: 44, height: 44 }),
  ),
  label('', {
    var: 'txtName',
    y: 204,
    width: 220,
    height: 36,
    align: 'center',
    fit: true,
    font: brush,
    fontSize: 28,
    color: pale.title,
  }),
  ...inOnePlace(
    label('炼制等级:', { var: 'txtNeed', x: 40, ...need }),
    upTo('100', label('', { var: 'txtLv', x: 140, ...need })),
  ),
  redDot('red', { x: 190, y: -4 }),
);
