import { button, ink, label, row } from '../../frames';
import { head } from '../../heroes';
import { inOnePlace, upTo } from '../../hints';

export const scene = row(
  594,
  136,
  head({ var: 'head', x: 14, y: 10, scaleX: 0.82, scaleY: 0.82 }),
  label('', { var: 'txtName', x: 140, y: 20, width: 260, color: ink.title, fontSize: 26, fit: true }),
  upTo('战力：128888888', label('', { var: 'txtPower', x: 140, y: 58 })),
  upTo(
    '来自好友：踏雪寻梅',
    label('', { var: 'txtOwner', x: 140, y: 92, width: 280, fontSize: 20, color: ink.faint, fit: true }),
  ),
  ...inOnePlace(
    button('btnHelp', '助战', { x: 424, y: 40 }, { small: true }),
    button('btnMark', '已上阵', { x: 424, y: 40 }, { small: true, color: 'green' }),
  ),
);
