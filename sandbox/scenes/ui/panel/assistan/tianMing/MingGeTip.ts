import { brush, button, frame, ink, label, list, part, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

export const scene = popup(
  { width: 600, height: 780 },
  slot({ var: 'grid', x: 56, y: 56 }),
  label('', {
    var: 'txtName',
    x: 186,
    y: 62,
    width: 360,
    height: 40,
    fit: true,
    font: brush,
    fontSize: 30,
    color: ink.title,
  }),
  label('命格', { var: 'txtType', x: 186, y: 108, color: ink.faint }),
  upTo('已激活命格组合：12/12', label('', { var: 'txtCount', x: 186, y: 140, color: ink.text })),
  frame('row', { x: 50, y: 186, width: 500, height: 450 }),
  list(
    { var: 'list', x: 62, y: 198, width: 476, height: 426, repeatX: 1 },
    part(
      476,
      50,
      label('', { name: 'txtComb', x: 20, width: 436, height: 50, valign: 'middle', fit: true, fontSize: 24 }),
    ),
  ),
  button('btnSource', '来源', { x: 197, y: 656 }),
);
