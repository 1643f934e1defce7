import { box, button, html, ink, label, list, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { emptyMark } from '../../../rewards';

const faint = { fontSize: 20, color: ink.faint };

export const scene = popup(
  { width: 660, height: 900, title: '炼丹道友' },
  ...inOnePlace(
    box(
      { var: 'boxPlaces', x: 56, y: 100, width: 300, height: 60 },
      label('炼制人数', { y: 18, ...faint }),
      upTo('88/88', html({ var: 'txtPlaces', x: 100, y: 16, width: 120 })),
    ),
    box(
      { var: 'boxRobs', x: 56, y: 100, width: 560, height: 60 },
      label('可夺取次数', { y: 18, ...faint }),
      upTo('3/3', label('', { var: 'txtRobs', x: 110, y: 16 })),
      label('可购买次数', { x: 190, y: 18, ...faint }),
      label('', { var: 'txtRobBuys', x: 300, y: 16 }),
      button('btnBuy', '购买', { x: 400, y: 0, width: 150 }, { small: true, color: 'green' }),
    ),
  ),
  list(
    { var: 'list', x: 40, y: 170, width: 580, height: 610, repeatX: 1, spaceY: 10 },
    box({ runtime: 'module/mine/MineRefiner', width: 580, height: 124 }),
  ),
  emptyMark('boxEmpty', { centerX: 0, y: 340 }, '暂无道友'),
  button('btnChange', '换一批', { centerX: 0, y: 794 }),
);
