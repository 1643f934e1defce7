import { label, part } from '../../../frames';
import { head } from '../../../heroes';

export const scene = part(
  130,
  176,
  head({ var: 'head' }),
  label('', { var: 'txtName', width: 130, y: 144, align: 'center' }),
);
