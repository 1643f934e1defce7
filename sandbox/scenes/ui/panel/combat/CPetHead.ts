/*
 * Lays an 80 by 80 frame over an inset icon.
 */
import { image, part } from '../../../frames';

export const scene = part(
  80,
  80,
  image('', { var: 'imgIcon', x: 8, y: 8, width: 64, height: 64 }),
  image('', { var: 'imgFrame', width: 80, height: 80 }),
);
