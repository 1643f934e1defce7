/*
 * Draws one goal row, read from left to right: head, name and description, the 未达成 mark and the
 * reward slot.
 */
import { frame, ink, label, part } from '../../../frames';
import { slot } from '../../../items';
import { emptyHead, roleHead } from '../../../people';

/**
 * roleHead covers the empty head at the same spot; imgUnmet is a text label despite its name.
 */
export const scene = part(
  600,
  128,
  frame('row', { width: 600, height: 128 }),
  emptyHead(108, 10, 10),
  roleHead('head', 108, { x: 10, y: 10 }),
  label('', { var: 'txtName', fit: true, x: 130, y: 20, width: 240, height: 30, fontSize: 24, color: ink.title }),
  label('', { var: 'txtDesc', x: 130, y: 56, width: 240, height: 60, fontSize: 20, wordWrap: true, fit: true }),
  label('未达成', { var: 'imgUnmet', x: 384, y: 52, width: 84, align: 'center', fontSize: 20, color: ink.faint }),
  slot({ var: 'grid', x: 480, y: 9 }),
);
