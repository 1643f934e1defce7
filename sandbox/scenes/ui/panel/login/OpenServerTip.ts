/*
 * Lays out a small notice dialog with a title and three centred lines, the largest on a strip. All
 * of them spread line first, so a fontSize given afterwards replaces its 30.
 */
import { box, brush, dialog, frame, ink, label, view } from '../../../frames';

const line = { centerX: 0, fontSize: 30 };

export const scene = view(
  dialog(
    { width: 600, height: 430 },
    box(
      { var: 'title', width: 600, height: 60, y: 44 },
      label('敬请期待', { ...line, font: brush, fontSize: 44, color: ink.title }),
    ),
    label('', { ...line, var: 'txtOpen', y: 130 }),
    frame('strip', { width: 440, height: 90, centerX: 0, y: 196 }),
    label('', { ...line, var: 'txtTime', y: 210, font: brush, fontSize: 52, color: '#f3dfa8' }),
    label('', { ...line, var: 'txtCome', y: 324, fontSize: 26, color: ink.faint }),
  ),
);
