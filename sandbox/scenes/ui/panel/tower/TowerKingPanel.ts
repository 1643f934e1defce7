import { homeButton, redDot } from '../../../assistants';
import { box, brush, button, frame, image, label, list, page, pale, tappable } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const heading = {
  ...({ y: 276, align: 'center', font: brush, fontSize: 28 } as const),
  ...{ color: pale.title, fit: true, stroke: 4, strokeColor: '#3a2a1c' },
};
const line = { y: 222, color: pale.text, fit: true } as const;

export const scene = page(
  { back: 'btnBack' },
  image('ui/com/zhanling/style_2_bg.jpg', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  upTo(
    '天机迷宫战令',
    label('', { var: 'txtTitle', x: 48, y: 88, width: 520, font: brush, fontSize: 52, stroke: 4, fit: true }),
  ),
  upTo(
    '在迷宫中前行，即可获得丰厚奖励',
    label('', { var: 'txtDesc', x: 53, y: 164, width: 600, fontSize: 22, stroke: 3, fit: true }),
  ),
  tappable({ var: 'btnHelp', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 92, width: 56, height: 56 }),
  frame('strip', { x: -100, width: 920, y: 208, height: 54 }),
  upTo('当前积分：88888', label('', { var: 'txtNow', x: 24, width: 210, ...line })),
  upTo('今日次数：88/88', label('', { var: 'txtCount', x: 244, width: 190, ...line })),
  upTo(
    '剩余时间：23天23时',
    label('', { var: 'txtTime', ...line, x: 444, width: 252, align: 'right', color: pale.title }),
  ),
  upTo('积分', label('', { var: 'txtValue', x: 36, width: 150, ...heading })),
  label('免费奖励', { x: 216, width: 150, ...heading }),
  upTo('迷宫战令', label('', { var: 'txtName', x: 430, width: 210, ...heading })),
  image('ui/com/common/icon_suo.png', { var: 'imgLock', x: 652, y: 274, width: 32, height: 36 }),
  list(
    { var: 'list', x: 20, width: 680, top: 324, bottom: 206, repeatX: 1 },
    box({ runtime: 'module/tower/TowerKingItem', width: 680, height: 149 }),
  ),
  upTo('迷宫战令', button('btnBuy', '解锁', { centerX: 0, bottom: 116, width: 260 })),
  list(
    { var: 'tabList', x: 106, width: 508, bottom: 18, height: 82, spaceX: 4, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 144, height: 82 },
      ...inOnePlace(
        image('ui/com/common/cm_tab_yeqian1_2.png', { y: 10, width: 140, height: 66 }),
        image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', y: 10, width: 140, height: 66 }),
        upTo(
          '浮屠令',
          label('', {
            name: 'txtName',
            x: 8,
            y: 28,
            width: 124,
            align: 'center',
            font: brush,
            fontSize: 28,
            fit: true,
          }),
        ),
        redDot('', { name: 'red', x: 112, y: 2, visible: true }),
      ),
    ),
  ),
  homeButton,
);
