import { footTabs, redDot } from '../../../assistants';
import { bar, box, brush, button, frame, image, label, list, page, pale, tickBox } from '../../../frames';
import { bubble } from '../../../furnace';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';
import { amount } from '../../../shops';

/** Pictures 2 and 1 of the look are those of the tabs and of the selected one. */
const tabs = (name: string, y: number, width: number, height: number, look: string) =>
  list(
    { var: name, x: 20, y, width: 680, height, spaceX: 6, repeatY: 1, direction: 'horizontal' },
    box(
      { width, height },
      image(`ui/com/${look}2.png`, { width, height }),
      image(`ui/com/${look}1.png`, { name: 'spSelect', width, height }),
      upTo(
        '九重天商店',
        label('', {
          ...{ name: 'txtName', x: 8, width: width - 16, height, align: 'center', valign: 'middle' },
          ...{ font: brush, fontSize: 24, fit: true },
        }),
      ),
    ),
  );

export const scene = page(
  { title: '商店', back: 'btnBack' },
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 128, y: 356, scaleX: 0.56, scaleY: 0.56 }),
  bubble('boxGift', { x: 206, y: 100, width: 270, height: 150 }, [
    label('老顾客送你两个', { y: 14, width: 270, align: 'center', color: '#6b4a2b' }),
    slotRow('gifts', 2, { centerX: 0, y: 44, scaleX: 0.68, scaleY: 0.68 }),
    redDot('redGift', { x: 244, y: -6, visible: true }),
  ]),
  amount('numFirst', { x: 545, y: 104 }),
  amount('numSecond', { x: 545, y: 152 }),
  tickBox('ckbAuto', '自动购买', { x: 396, y: 262 }),
  button('btnAuto', '购买设置', { x: 545, y: 206 }, { small: true, color: 'green' }),
  box(
    { var: 'boxTime', x: 206, y: 318, width: 260, height: 54 },
    frame('strip', { width: 260, height: 34 }),
    upTo(
      '下次刷新：23时59分',
      label('', { var: 'txtTime', y: 6, width: 260, align: 'center', fontSize: 20, color: pale.title }),
    ),
    ...bar('imgTime', { x: 13, y: 36, width: 233, height: 14 }),
  ),
  ...inOnePlace(
    upTo('免费刷新 10/10', button('btnFree', '', { x: 480, y: 306, width: 220, labelSize: 26 }, { color: 'green' })),
    [
      upTo(
        '10000（10/10）',
        button('btnCost', '', { x: 480, y: 306, width: 220, labelSize: 20, labelPadding: '0,8,0,50' }),
      ),
      image('', { var: 'imgCost', x: 494, y: 320, width: 46, height: 46, mouseEnabled: false }),
    ],
  ),
  tabs('listShops', 392, 132, 58, 'common/cm_tab_yeqian1_'),
  tabs('listGroup', 458, 164, 50, 'shop/btn_fenye'),
  list(
    { var: 'list', x: 41, width: 638, top: 518, bottom: 112, spaceX: 10, spaceY: 10, repeatX: 3 },
    box({ runtime: 'module/comp/feature/GoodsRow', width: 206, height: 262 }),
  ),
  footTabs(['日常', '斗法', '试炼'], 590),
);
