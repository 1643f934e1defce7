/*
 * Draws one level sign: a board with its number, standing on a base, and a tick for a win.
 */
import { frame, image, ink, label, part } from '../../../../../frames';

/**
 * The board overlaps the base by 12 and must be drawn after it.
 */
export const scene = part(
  150,
  110,
  image('ui/com/copy/shenmo/image_dizuo1.png', { y: 50, width: 150, height: 60 }),
  frame('row', { x: 13, width: 124, height: 62 }),
  label('', { var: 'txtLevel', centerX: 0, y: 16, fontSize: 30, color: ink.title }),
  image('ui/com/common/cm_ico_gou.png', { var: 'imgWin', x: 106, y: -12, width: 48, height: 48 }),
);
