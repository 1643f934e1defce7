import { label, part } from '../../frames';
import { head } from '../../heroes';
import { upTo } from '../../hints';

export const scene = part(
  130,
  158,
  head({ var: 'head' }),
  upTo('九天玄女', label('', { var: 'txtName', width: 130, y: 126, align: 'center' })),
);
