import { bar, label, part } from '../../frames';
import { head } from '../../heroes';
import { upTo } from '../../hints';

export const scene = part(
  130,
  180,
  head({ var: 'head' }),
  ...bar('imgHp', { x: 8, y: 144, width: 114, height: 14 }),
  upTo('100%', label('', { var: 'txtHp', y: 158, width: 130, align: 'center', fontSize: 18 })),
);
