import { image, part } from '../../../../frames';
import { slotRow } from '../../../../items';

export const scene = part(
  568,
  170,
  image('', { var: 'imgBg', width: 568, height: 170 }),
  image('', { var: 'imgTitle', x: 24, y: 60, width: 100, height: 50 }),
  slotRow('items', 4, { x: 150, y: 42, scaleX: 0.78, scaleY: 0.78 }),
);
