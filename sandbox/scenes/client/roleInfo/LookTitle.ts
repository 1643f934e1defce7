import { box, frame, html, label, part } from '../../frames';
import { upTo } from '../../hints';
import { chosenMark, wornMark } from '../../looks';

const text = { x: 272, width: 300, height: 28 };

export const scene = part(
  590,
  152,
  frame('row', { width: 590, height: 152 }),
  box({ var: 'boxTitle', x: 48, y: 18, width: 260, height: 180, scaleX: 0.64, scaleY: 0.64 }),
  html({ var: 'txtTime', y: 14, ...text }),
  html({ var: 'txtCondition', y: 46, ...text }),
  upTo('全体气血+12000', label('', { var: 'txtAttr1', y: 78, ...text })),
  upTo('全体气血+12000', label('', { var: 'txtAttr2', y: 110, ...text })),
  chosenMark({ width: 590, height: 152 }),
  wornMark({ x: 538, y: 100 }),
);
