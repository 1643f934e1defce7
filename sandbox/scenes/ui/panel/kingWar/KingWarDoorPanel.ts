import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';
import { signButton } from '../../../people';

const arena = (number: number) =>
  box(
    { var: `box${number}`, x: 40, y: 300 + (number - 1) * 212, width: 600, height: 202 },
    frame('row', { width: 600, height: 202 }),
    upTo('玄武', label('', { name: 'txtName', x: 24, y: 16, width: 160, fontSize: 32, font: brush, color: ink.title })),
    upTo(
      '・至少上阵10名英雄<br/>・只能上阵13星及以上的英雄。',
      element('HtmlText', {
        name: 'txtRule',
        x: 24,
        y: 60,
        width: 380,
        height: 60,
        fontSize: 20,
        lineHeight: 28,
        color: ink.text,
      }),
    ),
    slotRow('', 4, { name: 'grids', x: 18, y: 122, scaleX: 0.64, scaleY: 0.64 }),
    label('符合条件的英雄不足', {
      name: 'txtNote',
      x: 390,
      y: 26,
      width: 196,
      align: 'center',
      fontSize: 20,
      color: '#9b4e41',
    }),
    button('', '进入', { name: 'btnEnter', x: 424, y: 112 }, { small: true }),
  );

export const scene = popup(
  { width: 680, height: 980, title: '选择赛场' },
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 340, y: 288, scaleX: 0.38, scaleY: 0.38 }),
  upTo('战斗阶段:10天23时', label('', { var: 'txtTime', x: 50, y: 110, width: 230 })),
  image('ui/cn/kingWar/font_weikaiqi.png', { var: 'imgClosed', x: 50, y: 150, width: 170, height: 60 }),
  signButton('btnRule', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 570, y: 104 }),
  button('btnShop', '商店', { x: 480, y: 200 }, { small: true, color: 'green' }),
  element('Button', { var: 'btnClose', skin: 'ui/com/common/cm_btn_guanbi.png', x: 612, y: 10, width: 56, height: 56 }),
  ...[1, 2, 3].map(arena),
);
