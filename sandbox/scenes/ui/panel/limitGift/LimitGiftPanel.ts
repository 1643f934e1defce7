/*
 * Lays out a gift offer as layers in one place, listed from back to front: background, moon, hero,
 * scroll, and then the title, item slots, arrows, texts and buy button. The slots are called item1
 * to item5, and code fills them and the texts by var. A row of dots under the offer has one cell
 * per page, with spSelect as its mark.
 */
import { box, brush, button, closeHint, html, image, ink, label, list, pale, tappable, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';

/** On both sides of the hero. */
const bubbles = [
  [24, 150],
  [506, 150],
  [24, 290],
  [506, 290],
  [24, 430],
].map(([x, y], index) => slot({ var: `item${index + 1}`, x, y }));

/**
 * The later spread wins, so a turned arrow replaces the right-hand picture with the left-hand one;
 * for false nothing is spread and the first skin stays. The right arrow's x of 588 plus its 52
 * ends exactly at the box's edge of 640.
 */
const arrow = (name: string, x: number, turned: boolean) =>
  tappable({
    ...{ var: name, skin: 'ui/com/common/cm_btn_jiantou_you.png', x, y: 560, width: 52, height: 46 },
    ...(turned && { skin: 'ui/com/common/cm_btn_jiantou_zuo.png' }),
  });

/**
 * The hero's x of 320 is the middle of the 640 wide box, and the scale sits on an outer box, apart
 * from the one that FigureView runs. The width of dots is made for five cells: 5 * 50 + 4 * 16 =
 * 314, so another number of dots needs another width to stay centred.
 */
export const scene = view(
  closeHint(),
  box(
    { centerX: 0, centerY: -20, width: 640, height: 960 },
    ...inOnePlace(
      image('ui/com/limitGift/bg1.png', { var: 'imgBg', width: 640, height: 800 }),
      image('ui/com/common/cm_select_yuan_da.png', { var: 'imgMoon', x: 170, y: 180, width: 300, height: 300 }),
      // The tallest of them has room below the title.
      box(
        { x: 320, y: 620, scaleX: 0.78, scaleY: 0.78 },
        box({ var: 'figure', runtime: 'module/comp/role/FigureView' }),
      ),
      image('ui/com/limitGift/huajuan1.png', { var: 'imgScroll', x: 20, y: 610, width: 600, height: 240 }),
      [
        image('ui/cn/limitGift/title1.png', { var: 'imgTitle', x: 130, y: 30, width: 380, height: 90 }),
        upTo(
          '800%',
          label('', {
            ...{ var: 'txtDiscount', x: 510, y: 70, width: 120, align: 'center', font: brush, fontSize: 40 },
            ...{ color: '#f6dc8a', stroke: 5, strokeColor: '#8a2c20' },
          }),
        ),
        ...bubbles,
        arrow('btnLeft', 0, true),
        arrow('btnRight', 588, false),
        upTo(
          '超值特惠，每日限购一次',
          html({ var: 'txtDesc', x: 90, y: 652, width: 460, align: 'center', fontSize: 24, color: ink.title }),
        ),
        upTo('限购次数：8/8', label('', { var: 'txtLimit', x: 90, y: 700, width: 200, fontSize: 20 })),
        upTo('23天23时', label('', { var: 'txtTime', x: 330, y: 700, width: 220, align: 'right', fontSize: 20 })),
        button('btnBuy', '30元', { centerX: 0, y: 744 }),
      ],
    ),
    list(
      { var: 'dots', centerX: 0, y: 880, width: 314, height: 50, spaceX: 16, repeatY: 1, direction: 'horizontal' },
      box(
        { width: 50, height: 50 },
        image('ui/com/common/cm_frame_huobi.png', { x: 13, y: 13, width: 24, height: 24, sizeGrid: '10,10,10,10' }),
        label('●', { name: 'spSelect', y: 9, width: 50, align: 'center', fontSize: 24, color: pale.title }),
      ),
    ),
  ),
);
