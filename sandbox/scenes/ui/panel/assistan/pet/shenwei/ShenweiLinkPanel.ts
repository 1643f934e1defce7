/*
 * Lays out the dialog that links two pets: both sides with arrows between them, a list of
 * candidates, and buttons to cancel or link.
 */
import { arrowRight, linkSide } from '../../../../../assistants';
import { box, button, dialog, frame, image, list, view } from '../../../../../frames';

/**
 * The add picture comes before the second side, whose parts are drawn over it. Four cells of 120
 * and three gaps of 32 fill the 576 of the list.
 */
export const scene = view(
  dialog(
    { width: 700, height: 1010, title: '链接守护' },
    frame('row', { x: 46, y: 100, width: 608, height: 330 }),
    ...linkSide(1, 90),
    image('ui/com/hero/grid_bg_add.png', { x: 458, y: 126, width: 114, height: 114 }),
    ...linkSide(2, 450),
    image('ui/com/hero/icon_lianjie.png', { var: 'imgLink', centerX: 0, y: 160, width: 70, height: 70 }),
    arrowRight('imgArrow1', { x: 328, y: 254 }),
    arrowRight('imgArrow2', { x: 328, y: 354 }),
    list(
      { var: 'list', x: 62, y: 450, width: 576, height: 420, repeatX: 4, spaceX: 32, spaceY: 12 },
      box({ runtime: 'module/comp/heroSelect/CommonSelectItem', width: 120, height: 144 }),
    ),
    button('btnCancel', '取消', { x: 120, y: 884 }, { color: 'green' }),
    button('btnLink', '链接', { x: 374, y: 884 }),
  ),
);
