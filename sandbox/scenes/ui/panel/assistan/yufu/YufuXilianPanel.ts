import { arrowRight } from '../../../../assistants';
import { button, closeHint, dialog, view } from '../../../../frames';
import { item } from '../../../../yufu';

export const scene = view(
  closeHint(),
  dialog(
    { width: 712, height: 720, title: '洗炼', titleName: 'txtTitle' },
    item('itemWorn', 'YufuXianlianItem', { x: 30, y: 96, width: 310, height: 470 }),
    item('itemOther', 'YufuXianlianItem', { x: 372, y: 96, width: 310, height: 470 }),
    arrowRight('', { x: 342, y: 320, width: 28, height: 26, scaleX: -1, anchorX: 1 }),
    button('btnXilian', '洗炼', { x: 253, y: 590 }),
  ),
);
