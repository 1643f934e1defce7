/*
 * Shows the result of a link: a heading, both sides compared in one row, and a line asking for a
 * tap.
 */
import { arrowRight, linkSide } from '../../../../../assistants';
import { box, brush, frame, image, ink, label, view } from '../../../../../frames';

/**
 * Both linkSide calls differ only in number and x; a change to the other arguments must be made in
 * both to keep the sides level.
 */
export const scene = view(
  image('ui/com/assistan/pet/bg_new.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    { width: 700, height: 560, centerX: 0, centerY: 0 },
    frame('strip', { centerX: 0, width: 560, height: 92 }),
    label('链接成功', { centerX: 0, y: 18, font: brush, fontSize: 50, color: '#f4e9c7' }),
    frame('row', { x: 46, y: 130, width: 608, height: 330 }),
    ...linkSide(1, 90, 154, false),
    image('ui/com/hero/icon_lianjie.png', { centerX: 0, y: 190, width: 70, height: 70 }),
    arrowRight('', { x: 328, y: 291 }),
    arrowRight('', { x: 328, y: 359 }),
    ...linkSide(2, 450, 154, false),
    label('点击任意处继续', { centerX: 0, y: 490, color: ink.title }),
  ),
);
