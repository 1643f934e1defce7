/*
 * Closes a round of the bird game: a figure on the left, praise and result lines on the right, and
 * a button to play again.
 */
import { box, brush, button, dialog, html, ink, label, view } from '../../../../frames';

export const scene = view(
  dialog(
    { width: 600, height: 480 },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 130, y: 350, scaleX: 1.4, scaleY: 1.4 }),
    label('算你厉害', { x: 230, y: 110, width: 310, align: 'center', font: brush, fontSize: 48, color: ink.title }),
    html({ var: 'txtLines', x: 230, y: 210, width: 310, height: 40 }),
    button('btnAgain', '再来一次', { centerX: 0, y: 366 }),
  ),
);
