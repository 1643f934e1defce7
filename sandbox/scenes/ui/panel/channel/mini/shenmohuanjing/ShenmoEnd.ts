/*
 * Shows the end of a challenge: a figure on the left and two lines of text on a framed panel
 * beside it.
 */
import { box, brush, button, frame, ink, label, popup } from '../../../../../frames';
import { upTo } from '../../../../../hints';

/**
 * Both texts share the frame's x and width, 240 and 300, so they stay centred on it when these
 * change together.
 */
export const scene = popup(
  { width: 600, height: 520, title: '挑战结束' },
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 140, y: 396, scaleX: 0.64, scaleY: 0.64 }),
  frame('row', { x: 240, y: 130, width: 300, height: 200 }),
  upTo(
    '算你厉害',
    label('', {
      var: 'txtBubble',
      x: 240,
      y: 160,
      width: 300,
      align: 'center',
      font: brush,
      fontSize: 46,
      color: ink.title,
    }),
  ),
  upTo('快随我回家！', label('', { var: 'txtLine', x: 240, y: 250, width: 300, align: 'center', fontSize: 26 })),
  button('btnOK', '确定', { centerX: 0, y: 414 }),
);
