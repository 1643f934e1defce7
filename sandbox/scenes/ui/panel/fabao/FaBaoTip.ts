import { redDot } from '../../../assistants';
import { box, button, closeHint, view } from '../../../frames';
import { levelList, treasure } from '../../../treasures';

const WIDTH = 600;

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: WIDTH, height: 920, centerX: 0, centerY: 0 },
    ...treasure(WIDTH),
    levelList({ x: 30, y: 354, height: 351 }),
    button('btnChange', '更换', { x: 70, y: 722 }, { color: 'green' }),
    button('btnUp', '前往强化', { x: 324, y: 722 }),
    redDot('redUp', { x: 512, y: 716 }),
    button('btnGet', '前往获取', { centerX: 0, y: 822 }, { color: 'green' }),
  ),
);
