/*
 * One row of the plan list: name, three small buttons, treasure slots, page tabs and a selection
 * mark.
 */
import { brush, button, frame, image, ink, label, part } from '../../../../frames';
import { inRows, pageTabs, treasureSlots } from '../../../../wearing';

/**
 * Has no x, so the three buttons give their own, 100 apart with gaps of 8.
 */
const small = { width: 92, height: 42, y: 12 };

/**
 * imgSelect lies over the whole row as the last child, so mouseEnabled false is what keeps the
 * buttons beneath it usable.
 */
export const scene = part(
  600,
  250,
  frame('row', { var: 'imgBg', width: 600, height: 250 }),
  label('', { var: 'txtName', x: 20, y: 16, width: 250, font: brush, fontSize: 28, color: ink.title, fit: true }),
  button('btnEdit', '编辑', { x: 290, ...small }, { color: 'green', small: true }),
  button('btnTop', '置顶', { x: 390, ...small }, { color: 'green', small: true }),
  button('btnDelete', '删除', { x: 490, ...small }, { color: 'red', small: true }),
  ...treasureSlots(inRows(110, 62, 118, 92, 4), 84),
  pageTabs({ x: 8, y: 128 }, 48, 48),
  image('ui/com/common/cm_select.png', {
    ...{ var: 'imgSelect', width: 600, height: 250, sizeGrid: '24,24,24,24', mouseEnabled: false },
  }),
);
