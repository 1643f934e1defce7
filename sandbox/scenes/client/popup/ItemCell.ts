import { frame, image, label, part } from '../../frames';
import { upTo } from '../../hints';
import { slot } from '../../items';

export const scene = part(
  130,
  194,
  frame('row', { var: 'bg', width: 130, height: 194 }),
  slot({ var: 'reward', x: 10, y: 12 }),
  upTo('九尾灵狐残魂', label('', { var: 'txtName', width: 126, x: 2, y: 128, fontSize: 20, align: 'center' })),
  label('', { var: 'txt', width: 126, x: 2, y: 158, fontSize: 20, align: 'center' }),
  image('ui/com/common/cm_ico_gou.png', { var: 'imgSelect', x: 94, y: 156, width: 32, height: 32 }),
);
