/*
 * Builds a 460 by 640 card whose background picture gets its skin at run time.
 */
import { button, image } from '../../../../../frames';
import { yufuCard } from '../../../../../yufu';

export const scene = yufuCard(
  460,
  640,
  image('', { var: 'imgBg', width: 460, height: 640, sizeGrid: '36,48,41,44' }),
  button('btnPut', '佩戴', { x: 127, y: 540 }),
);
