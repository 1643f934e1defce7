/*
 * Describes the dialog that tells how production has risen: a row for each product and one extra
 * item below.
 */
import { box, frame, image, ink, label, list, popup } from '../../../frames';
import { slot } from '../../../items';

/**
 * Three rows of 84 with two gaps of 9 make exactly the list's 270. The row's parts have names
 * because the row is repeated, while the single slot below has a var.
 */
export const scene = popup(
  { width: 560, height: 640, title: '产出提升' },
  list(
    { var: 'list', x: 55, y: 108, width: 450, height: 270, spaceY: 9 },
    box(
      { width: 450, height: 84 },
      frame('row', { width: 450, height: 84 }),
      image('', { name: 'imgItem', x: 16, y: 8, scaleX: 0.62, scaleY: 0.62 }),
      label('', {
        name: 'txtName',
        x: 100,
        width: 126,
        height: 84,
        valign: 'middle',
        fontSize: 24,
        color: ink.title,
        fit: true,
      }),
      label('', { name: 'txtCnt', x: 232, width: 76, height: 84, valign: 'middle', fontSize: 24, fit: true }),
      label('', { name: 'txtRate', x: 318, width: 120, height: 84, valign: 'middle', color: '#2d5f45', fit: true }),
    ),
  ),
  label('额外获得', { centerX: 0, y: 404, color: ink.faint }),
  slot({ var: 'grid', x: 225, y: 444 }),
);
