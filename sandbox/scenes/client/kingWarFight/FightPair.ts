import { box, brush, button, label, part } from '../../frames';
import { inOnePlace } from '../../hints';

const stand = (side: number, x: number) =>
  box({ var: `stand${side}`, runtime: 'module/comp/contest/PlayerStand', x, width: 250, height: 400 });

export const scene = part(
  720,
  400,
  stand(1, 20),
  stand(2, 450),
  ...inOnePlace(
    label('VS', { var: 'imgVs', y: 150, centerX: 0, fontSize: 70, font: brush, color: '#e0a35a', stroke: 4 }),
    button('btnWatch', '观战', { y: 170, centerX: 0 }, { small: true, color: 'yellow' }),
  ),
);
