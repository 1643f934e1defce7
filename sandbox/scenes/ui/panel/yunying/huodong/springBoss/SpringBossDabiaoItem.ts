import { frame, ink, label, part } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';

const small = { y: 52, scaleX: 0.72, scaleY: 0.72 };

export const scene = part(
  352,
  190,
  frame('row', { width: 330, height: 146 }),
  upTo(
    '单次伤害达到864.32万',
    label('', { var: 'txtHurt', y: 8, width: 330, align: 'center', fontSize: 22, color: ink.title }),
  ),
  slot({ var: 'grid1', x: 27, ...small }),
  slot({ var: 'grid2', x: 125, ...small }),
  slot({ var: 'grid3', x: 223, ...small }),
);
