/*
 * Puts two of the 310 wide cards side by side with an arrow between them and the 洗炼 button below.
 */
import { arrowRight } from '../../../../assistants';
import { button, popup } from '../../../../frames';
import { item } from '../../../../yufu';

/**
 * Mirroring with scaleX -1 needs anchorX 1: the arrow then covers 342 to 370, inside the gap from
 * 340 to 372, instead of the left card.
 */
export const scene = popup(
  { width: 712, height: 720, title: '洗炼', titleName: 'txtTitle' },
  item('itemWorn', 'YufuXianlianItem', { x: 30, y: 96, width: 310, height: 470 }),
  item('itemOther', 'YufuXianlianItem', { x: 372, y: 96, width: 310, height: 470 }),
  arrowRight('', { x: 342, y: 320, width: 28, height: 26, scaleX: -1, anchorX: 1 }),
  button('btnXilian', '洗炼', { x: 253, y: 590 }),
);
