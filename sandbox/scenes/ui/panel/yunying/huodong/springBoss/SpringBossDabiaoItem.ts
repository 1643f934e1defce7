import { frame, ink, label, part } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';

const small = { y: 44, scaleX: 0.8, scaleY: 0.8 };

export const scene = part(
  352,
  190,
  frame('row', { width: 330, height: 146 }),
  upTo(
    '单次伤害达到864.32万',
    label('', { var: 'txtHurt', y: 12, width: 330, align: 'center', fontSize: 22, color: ink.title }),
  ),
  slot({ var: 'grid1', x: 23, ...small }),
  slot({ var: 'grid2', x: 121, ...small }),
  slot({ var: 'grid3', x: 219, ...small }),
);
