import { frame, html, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  620,
  110,
  frame('strip', { x: 0, width: 320, height: 40 }),
  label('', { var: 'txtDate', x: 40, y: 8, width: 240, align: 'center', color: '#efe2c4' }),
  upTo('青云加入了门派', html({ var: 'txtLog', x: 16, y: 52, width: 588, leading: 8, color: ink.text })),
);
