import { box, brush, button, image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

const bar = { x: 16, y: 5, width: 262, height: 18, sizeGrid: '0,7,0,7' };

export const scene = part(
  420,
  480,
  upTo(
    '一二三四五六七八',
    label('', {
      ...{ var: 'txtName', y: 330, width: 420, align: 'center', font: brush, fontSize: 26, color: '#fff3d6' },
      ...{ stroke: 3, strokeColor: '#231a2a' },
    }),
  ),
  box(
    { var: 'boxFight', x: 63, y: 372, width: 294, height: 104 },
    box(
      { var: 'boxBar', width: 294, height: 28 },
      image('ui/com/fierceWar/tdaz_bar1_jindutiaodi.png', { var: 'imgTrough', ...bar }),
      image('ui/com/fierceWar/tdaz_bar1_jindutiao.png', { var: 'imgBar', ...bar }),
      upTo(
        '100%',
        label('', {
          ...{ var: 'txtRate', width: 294, align: 'center', fontSize: 20, color: '#fff3d6' },
          ...{ stroke: 3, strokeColor: '#231a2a' },
        }),
      ),
    ),
    button('btnFight', '挑战', { x: 72, y: 40 }, { small: true }),
  ),
);
