import { brush, frame, ink, label, part } from '../../../frames';
import { upTo } from '../../../hints';
import { slot } from '../../../items';

const stamped = { font: brush, fontSize: 26, color: '#c23b2a', stroke: 4, strokeColor: '#fff6dc' };

export const scene = part(
  118,
  146,
  frame('row', { var: 'imgFrame', width: 118, height: 146 }),
  slot({ var: 'grid', x: 13, y: 38, scaleX: 0.84, scaleY: 0.84 }),
  // Above the glow of a gift that can be claimed.
  upTo('第28天', label('', { var: 'txtDay', y: 10, width: 118, align: 'center', fontSize: 20, color: ink.title })),
  upTo('可再领', label('', { var: 'txtMark', y: 66, width: 118, align: 'center', ...stamped })),
);
