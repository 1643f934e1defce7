import { box, brush, button, closeHint, html, label, pale, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';
import { levelList, treasure } from '../../../treasures';

const WIDTH = 600;

const cost = (index: number) => [
  slot({ var: `grid${index}`, x: 85 + 160 * index, y: 0 }),
  upTo(
    '1.23万/1000',
    html({
      ...{ var: `txtCost${index}`, x: 65 + 160 * index, y: 116, width: 150, height: 30, align: 'center' },
      ...{ color: pale.text, fit: true },
    }),
  ),
];

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: WIDTH, height: 1030, centerX: 0, centerY: 0 },
    ...treasure(WIDTH),
    levelList({ x: 30, y: 354, height: 406 }),
    ...inOnePlace(
      box(
        { var: 'boxAction', y: 772, width: WIDTH, height: 240 },
        ...[0, 1, 2].flatMap(cost),
        button('btnDo', '强化', { x: 324, y: 156 }),
      ),
      box(
        { var: 'imgTop', y: 800, width: WIDTH, height: 100 },
        label('已强化至最高等级', { centerX: 0, y: 30, font: brush, fontSize: 34, color: '#f0b861' }),
      ),
      button('btnGet', '前往获取', { x: 70, y: 928 }, { color: 'green' }),
    ),
  ),
);
