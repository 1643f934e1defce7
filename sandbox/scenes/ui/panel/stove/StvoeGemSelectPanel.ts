/*
 * Describes the dialog for choosing a gem: a grid of gems, the details of the chosen one, and the
 * button to set it.
 */
import { box, button, frame, html, image, label, list, popup } from '../../../frames';
import { slot } from '../../../items';

/**
 * The selection frame and the badge come after the slot and so lie over it; the badge's text is
 * turned to run up across the corner.
 */
const gem = box(
  { width: 130, height: 150 },
  slot({ name: 'grid', x: 10 }),
  image('ui/com/common/cm_select.png', { name: 'imgSelect', x: 10, width: 110, height: 110 }),
  box(
    { name: 'boxInlaid', x: 10, width: 70, height: 70 },
    image('ui/com/common/hqtj_frame_tuijian.png', { width: 70, height: 70 }),
    label('已镶嵌', { x: 0, y: 48, width: 70, align: 'center', fontSize: 20, color: '#e9fef8', rotation: -45 }),
  ),
);

/**
 * Four cells fill 550 of the list's 552, and two rows with their gap make exactly 310.
 */
export const scene = popup(
  { width: 640, height: 760, title: '宝石' },
  list({ var: 'list', x: 44, y: 100, width: 552, height: 310, spaceX: 10, spaceY: 10 }, gem),
  frame('row', { x: 44, y: 430, width: 552, height: 180 }),
  slot({ var: 'grid', x: 70, y: 448 }),
  html({ var: 'txtDes', x: 206, y: 452, width: 370, height: 130 }),
  button('btnDo', '镶嵌', { centerX: 0, y: 636 }),
);
