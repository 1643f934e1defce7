/*
 * Draws a small gourd cell with a selection frame, an icon, a lock and a level.
 */
import { redDot } from '../../../../assistants';
import { frame, image, label, pale, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box } from '../../../../roots';

/**
 * The selection and the lock are boxes around their images, so their vars reach a box and not an
 * image. The lock follows the icon in the list and so covers it, while the selection frame lies
 * beneath the icon.
 */
export const scene = part(
  103,
  114,
  frame('tip', { width: 103, height: 114 }),
  box(
    'imgSelect',
    { width: 103, height: 114 },
    image('ui/com/common/cm_select_kuang.png', { width: 103, height: 114, sizeGrid: '30,30,30,30' }),
  ),
  image('', { var: 'imgIcon', scaleX: 0.24, scaleY: 0.24 }),
  box(
    'imgLock',
    { x: 32, y: 36, width: 40, height: 40 },
    image('ui/com/common/icon_suo.png', { width: 40, height: 40 }),
  ),
  upTo(
    '60级',
    label('', {
      ...{ var: 'txtLv', y: 84, width: 103, height: 26, align: 'center', valign: 'middle' },
      ...{ fontSize: 20, color: pale.title, stroke: 2, strokeColor: '#2c2018' },
    }),
  ),
  redDot('red', { x: 80, y: -4 }),
);
