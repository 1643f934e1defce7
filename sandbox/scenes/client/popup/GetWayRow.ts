import { button, frame, label, part } from '../../frames';

export const scene = part(
  530,
  86,
  frame('row', { width: 530, height: 86 }),
  label('', { var: 'txtDesc', x: 28, y: 0, width: 310, height: 86, fontSize: 24, valign: 'middle', wordWrap: true }),
  button('btnGo', '前往', { x: 360, y: 14 }, { small: true }),
);
