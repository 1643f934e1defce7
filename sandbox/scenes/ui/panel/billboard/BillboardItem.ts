/*
 * Draws one 640 by 96 ranking row, its columns coming from the shared boardLine.
 */
import { boardLine } from '../../../boards';
import { image, part } from '../../../frames';

export const scene = part(
  640,
  96,
  image('ui/com/billboard/qy_frame_4.png', { var: 'imgBg', width: 640, height: 96, sizeGrid: '24,24,24,24' }),
  ...boardLine(),
);
