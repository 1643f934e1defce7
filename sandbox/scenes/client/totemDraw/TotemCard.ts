import { box, frame, image, part } from '../../frames';
import { slot } from '../../items';

export const scene = part(
  116,
  136,
  frame('tip', { width: 116, height: 136 }),
  image('ui/com/totemDraw/icon_dengkai.png', { x: 24, y: 34, width: 68, height: 68 }),
  box(
    { var: 'boxFace', width: 116, height: 136 },
    frame('row', { width: 116, height: 136 }),
    slot({ var: 'grid', x: 3, y: 13 }),
  ),
  image('', { var: 'imgMark', x: -4, y: -4, width: 64, height: 32 }),
);
