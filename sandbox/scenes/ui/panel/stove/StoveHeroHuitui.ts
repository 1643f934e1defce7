/*
 * Describes the dialog that confirms setting a hero back: a tip, the returned items, the price,
 * and the buttons to cancel or go ahead.
 */
import { box, button, frame, html, image, ink, label, list, popup } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * Four cells of 110 with gaps of 20 fill the list's width of 500 exactly. Its height of 310 holds
 * two full rows (250) and the top of a third.
 */
export const scene = popup(
  { width: 640, height: 700, title: '英雄回退', titleName: 'txtTitle' },
  upTo('混元圣尊回退至5星1级，100%返还养成消耗', html({ var: 'txtTip', x: 50, y: 100, width: 540, height: 30 })),
  frame('row', { x: 48, y: 146, width: 544, height: 350 }),
  list(
    { var: 'list', x: 75, y: 166, width: 500, height: 310, spaceX: 20, spaceY: 10 },
    box({ runtime: 'module/comp/feature/EntryCell', width: 110, height: 120 }),
  ),
  label('消耗', { x: 226, y: 516, height: 42, valign: 'middle', fontSize: 24, color: ink.faint }),
  image('', { var: 'imgPrice', x: 284, y: 508, scaleX: 0.5, scaleY: 0.5 }),
  label('', { var: 'txtPrice', x: 344, y: 516, height: 42, valign: 'middle', fontSize: 24 }),
  button('btnNo', '取消', { x: 84, y: 582 }, { color: 'green' }),
  button('btnYes', '回退', { x: 350, y: 582 }),
);
