/*
 * Lays out the bag page: two currency counters, a row of main tabs, a row of page tabs, and the
 * item grid or its empty notice in one place. Both tab rows are plain boxes of buttons driven by
 * the same Tab script.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, ink, label, page, pale, tappable } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slotList } from '../../../items';

/**
 * The order fixes the tab indexes, and the last two start hidden because the scene shows indexes
 * below 4.
 */
const tabs = ['道具', '穿戴', '碎片', '命格', '战旗', '妖/仙灵'];

/**
 * Starts hidden and sits 6 above its tab; x differs because the two tab rows have different
 * widths, 164 and 130.
 */
const redDot = (x: number) => image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x, y: -6, visible: false });

/**
 * The padding of btnOneKey moves its caption below the 84 high picture: 74 from the top and -26 at
 * the bottom leave a strip from y 74 to 110, and -30 at the sides widens it to 144. The button's
 * bottom of 34 leaves room for that overhang.
 */
export const scene = page(
  { title: '行囊', back: 'btnBack' },
  box({ var: 'numZuanshi', runtime: 'module/comp/item/ItemNum', x: 380, y: 104 }),
  box({ var: 'numJinbi', runtime: 'module/comp/item/ItemNum', x: 556, y: 104 }),
  box(
    { var: 'tab', x: 24, y: 156, height: 62 },
    ...tabs.map((text, index) =>
      element(
        'Button',
        { label: text, labelFont: brush, labelSize: 30, x: index * 168, width: 164, height: 62, visible: index < 4 },
        redDot(136),
      ),
    ),
    script('module/comp/base/Tab'),
  ),
  frame('window', { left: 0, right: 0, top: 206, bottom: 120 }),
  box(
    { var: 'pageTab', centerX: 0, y: 240, height: 56 },
    ...Array.from({ length: 5 }, (_, index) =>
      element('Button', { labelSize: 24, x: index * 130, width: 130, height: 56 }, redDot(104)),
    ),
    script('module/comp/base/Tab'),
  ),
  ...inOnePlace(
    slotList(
      'gridList',
      { centerX: 0, width: 634, top: 250, bottom: 160, spaceX: 8, spaceY: 8 },
      { pivotX: 55, pivotY: 55, scaleX: 0.9, scaleY: 0.9 },
    ),
    box(
      { var: 'boxEmpty', width: 400, height: 200, centerX: 0, centerY: 20 },
      image('ui/com/common/img_kongbai.png', { centerX: 0 }),
      label('这里空荡荡哎~', { centerX: 0, y: 176, fontSize: 24, color: ink.text }),
    ),
  ),
  button('btnFenjie', '分解', { right: 240, bottom: 24 }, { color: 'green' }),
  tappable({
    var: 'btnOneKey',
    right: 40,
    bottom: 34,
    width: 84,
    height: 84,
    labelFont: brush,
    labelSize: 26,
    labelColors: pale.title,
    labelStroke: 3,
    labelStrokeColor: '#4a2c18',
    labelPadding: '74,-30,-26,-30',
  }),
);
