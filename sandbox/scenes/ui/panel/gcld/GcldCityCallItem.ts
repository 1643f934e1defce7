import { button, image, ink, label, row } from '../../../frames';
import { headList } from '../../../heroes';
import { upTo } from '../../../hints';

export const scene = row(
  594,
  170,
  label('', { var: 'txtName', x: 20, y: 18, width: 200, color: ink.title, fontSize: 24 }),
  upTo('战斗力：128888888', label('', { var: 'txtPower', x: 230, y: 20, width: 200, fontSize: 20, fit: true })),
  headList('heroes', {
    ...{ x: 18, y: 60, width: 680, height: 140, scaleX: 0.62, scaleY: 0.62 },
    ...{ repeatY: 1, direction: 'horizontal', spaceX: 8 },
  }),
  image('', { var: 'imgCost', x: 450, y: 24, width: 36, height: 36 }),
  upTo('3调遣', label('', { var: 'txtCost', x: 490, y: 30 })),
  button('btnCall', '调遣', { x: 444, y: 84, width: 140 }, { small: true }),
);
