import { box, brush, button, frame, html, image, ink, label, list, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = popup(
  { width: 690, height: 990, title: '', titleName: 'txtTitle' },
  frame('quietRow', { x: 40, y: 96, width: 610, height: 300 }),
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 190, y: 380, scaleX: 0.7, scaleY: 0.7 }),
  label('', { var: 'txtName', x: 330, y: 130, width: 290, font: brush, fontSize: 32, color: ink.title, fit: true }),
  label('战力', { x: 330, width: 52, fit: true, y: 190 }),
  upTo('128888888', label('', { var: 'txtPower', x: 386, y: 186, fontSize: 28, color: ink.title })),
  image('ui/com/iceSword/l_image_jiantou2.png', { var: 'imgDown', x: 560, y: 188, width: 30, height: 30 }),
  ...inOnePlace(
    box(
      { var: 'boxSneak', x: 330, y: 236, width: 310, height: 140 },
      box(
        { var: 'boxCost', x: 186, y: 14, width: 120, height: 40 },
        image('', { var: 'imgCost', width: 40, height: 40 }),
        upTo('1288', label('', { var: 'txtCost', x: 46, y: 8 })),
      ),
      button('btnSneak', '偷袭', { x: 26, y: 4, width: 150 }, { small: true, color: 'green' }),
      html({ var: 'txtDown', y: 78, width: 290, fontSize: 20 }),
    ),
    image('ui/cn/iceSword/font_yitouxi.png', { var: 'imgSneaked', x: 390, y: 252, width: 170, height: 80 }),
  ),
  list(
    {
      var: 'list',
      x: 54,
      y: 424,
      width: 734,
      height: 180,
      scaleX: 0.8,
      scaleY: 0.8,
      repeatY: 1,
      direction: 'horizontal',
      spaceX: 14,
    },
    box({ runtime: 'module/iceSword/IceSwordHealth', width: 130, height: 180 }),
  ),
  label('战胜奖励', { centerX: 0, y: 604, font: brush, fontSize: 28, color: ink.title }),
  slotRow('rewards', 5, { centerX: 0, y: 656, scaleX: 0.84, scaleY: 0.84 }),
  label('仅11星及以上英雄可上阵', { centerX: 0, y: 800, fontSize: 20, color: ink.faint }),
  button('btnFight', '挑战', { centerX: 0, y: 850 }),
);
