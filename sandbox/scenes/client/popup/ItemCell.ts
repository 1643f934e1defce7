import { frame, label, part, tickBox } from '../../frames';
import { upTo } from '../../hints';
import { slot } from '../../items';

export const scene = part(
  130,
  194,
  frame('row', { var: 'bg', width: 130, height: 194 }),
  slot({ var: 'reward', x: 10, y: 12 }),
  upTo('九尾灵狐残魂', label('', { var: 'txtName', width: 126, x: 2, y: 128, fontSize: 20, align: 'center' })),
  label('', { var: 'txt', width: 126, x: 2, y: 158, fontSize: 20, align: 'center' }),
  tickBox('ckbChoose', '', { x: 92, y: 156 }),
);
