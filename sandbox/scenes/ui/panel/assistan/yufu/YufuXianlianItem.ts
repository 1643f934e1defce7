/*
 * Lays out one 310 by 470 card: a tip line, an item slot, name, level and four tick boxes.
 */
import { brush, frame, ink, label, part, tickBox } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

/**
 * The tick boxes ckb1 to ckb4 step down by 54, at y 246, 300, 354 and 408, so a fifth would start
 * at 462 and run off the card.
 */
export const scene = part(
  310,
  470,
  frame('row', { width: 310, height: 470 }),
  label('', { var: 'txtTip', y: 16, width: 310, align: 'center', fontSize: 21, color: ink.text }),
  slot({ var: 'grid', x: 100, y: 54 }),
  label('', {
    ...{ var: 'txtName', x: 10, y: 174, width: 290, height: 34, align: 'center', fit: true },
    ...{ font: brush, fontSize: 26 },
  }),
  upTo(
    '炼制等级:100',
    label('', { var: 'txtLv', y: 210, width: 310, align: 'center', fontSize: 20, color: ink.faint }),
  ),
  ...[1, 2, 3, 4].map((number) =>
    upTo('物理防御+12345', tickBox(`ckb${number}`, '', { x: 26, y: 246 + 54 * (number - 1) })),
  ),
);
