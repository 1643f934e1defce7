import { image, part } from '../../../../frames';
import { slotRow } from '../../../../items';

export const scene = part(
  600,
  170,
  image('', { var: 'imgBg', width: 600, height: 170 }),
  image('', { var: 'imgTitle', x: 24, y: 60, width: 100, height: 50 }),
  slotRow('items', 4, { x: 219, y: 44, scaleX: 0.74, scaleY: 0.74 }),
);
