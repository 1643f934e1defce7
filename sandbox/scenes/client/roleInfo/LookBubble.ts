import { frame, html, image, ink, label, part } from '../../frames';
import { chosenMark, wornMark } from '../../looks';

export const scene = part(
  590,
  124,
  frame('row', { width: 590, height: 124 }),
  image('', { var: 'imgBubble', x: 24, y: 20, width: 210, height: 84 }),
  label('', {
    var: 'txtName',
    fit: true,
    x: 250,
    y: 24,
    width: 308,
    height: 32,
    align: 'center',
    fontSize: 26,
    color: ink.title,
  }),
  html({ var: 'txtTime', x: 250, y: 66, width: 308, height: 30, align: 'center' }),
  chosenMark({ width: 590, height: 124 }),
  wornMark({ x: 538, y: 72 }),
);
