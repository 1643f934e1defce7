import { frame, image, ink, label, part } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  393,
  81,
  frame('row', { width: 393, height: 81 }),
  image('', { var: 'imgStatus', x: 16, y: 25, width: 66, height: 30 }),
  upTo(
    '四洲一区',
    label('', { var: 'txtName', x: 94, width: 140, height: 81, valign: 'middle', fontSize: 26, color: ink.title }),
  ),
  image('', { var: 'imgHead', x: 314, y: 8, width: 64, height: 64 }),
  label('', { var: 'txtLv', x: 236, width: 72, height: 81, align: 'right', valign: 'middle', color: ink.text }),
);
