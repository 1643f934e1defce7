import { box, list, page } from '../../../frames';

export const scene = page(
  { title: '云游商人', back: 'btnBack' },
  box({ var: 'numJade', runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 551, y: 100 }),
  box({ var: 'merchant', runtime: 'module/comp/role/FigureView', x: 360, y: 380, scaleX: 1.4, scaleY: 1.4 }),
  list(
    { var: 'list', x: 36, y: 420, width: 648, height: 700, repeatX: 3, spaceX: 12, spaceY: 48 },
    box({ runtime: 'module/comp/feature/GoodsRow', width: 206, height: 262 }),
  ),
);
