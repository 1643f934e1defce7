/*
 * Shows a bond's name and level, a row of its heroes and a list of its levels, with arrows to both
 * sides and a button for the attributes. Both lists take their cells from templates given here,
 * and the arrows come with red dots of their own.
 */
import { redDot } from '../../../../assistants';
import { box, brush, button, closeHint, frame, image, ink, label, list, tappable, view } from '../../../../frames';
import { head } from '../../../../heroes';
import { upTo } from '../../../../hints';

/**
 * Returns the arrow and its dot as siblings, so the mirroring scale doesn't touch the dot. Its x
 * depends on the direction: 92 - 10 = 82 on the left, 608 + 26 = 634 on the right. The dot lies
 * over the arrow, so mouseEnabled false leaves the click to the arrow.
 */
const arrow = (name: string, red: string, x: number, scaleX: number) => [
  tappable({ var: name, skin: 'ui/com/common/cm_btn_jiantou.png', x, y: 62, width: 50, height: 66, scaleX }),
  redDot(red, { x: x - (scaleX < 0 ? 10 : -26), y: 52, mouseEnabled: false }),
];

/**
 * The name is right-aligned and ends at 420, with the level starting at 430, so they read as one
 * line whatever the name's length. Five heads of 109 fill the 545 of the row.
 */
export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  closeHint(),
  box(
    { width: 700, height: 1000, centerX: 0, centerY: -20 },
    frame('window', { left: 0, right: 0, top: 0, bottom: 0 }),
    ...arrow('btnLeft', 'redLeft', 92, -1),
    ...arrow('btnRight', 'redRight', 608, 1),
    upTo(
      '三界战神:',
      label('', {
        var: 'txtName',
        x: 150,
        y: 72,
        width: 270,
        align: 'right',
        font: brush,
        fontSize: 40,
        color: ink.title,
        fit: true,
      }),
    ),
    label('', { var: 'txtLv', x: 430, y: 72, font: brush, fontSize: 40, color: ink.title }),
    list(
      { var: 'heads', centerX: 0, y: 146, width: 545, height: 130, repeatY: 1, direction: 'horizontal' },
      box({ width: 109, height: 118 }, head({ name: 'head', scaleX: 0.82, scaleY: 0.82 })),
    ),
    list(
      { var: 'levels', x: 50, y: 300, width: 600, height: 560, spaceY: 10, repeatX: 1 },
      box({ runtime: 'module/hero/book/JibanLevel', width: 600, height: 120 }),
    ),
    button('btnAttr', '查看属性', { x: 275, y: 880, width: 150, height: 58 }, { small: true }),
    tappable({ var: 'btnHelp', skin: 'ui/com/common/cm_btn_wenhao.png', x: 590, y: 884, width: 50, height: 50 }),
  ),
);
