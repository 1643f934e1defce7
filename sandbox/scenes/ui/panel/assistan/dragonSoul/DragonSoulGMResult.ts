/*
 * Shows a rise in resonance: the old and new level on top, and the bonus before and after below,
 * with the gain between them.
 */
import { arrowRight } from '../../../../assistants';
import { brush, frame, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * The two levels span 130 to 250 and 370 to 490, mirrored about the popup's middle at 310.
 */
const level = (name: string, x: number, color: string) =>
  upTo(
    '10',
    label('', { var: name, x, y: 112, width: 120, height: 60, align: 'center', font: brush, fontSize: 52, color }),
  );

/**
 * The columns have to fit the row frame, which runs from 48 to 572; the last one ends at 452 + 96
 * = 548.
 */
const text = (name: string, most: string, x: number, width: number, color: string) =>
  upTo(most, label('', { var: name, x, y: 206, width, height: 34, valign: 'middle', fontSize: 24, color, fit: true }));

export const scene = popup(
  { width: 620, height: 320, title: '龙魂共鸣提升' },
  level('txtLv', 130, '#5f5c56'),
  arrowRight('', { x: 288, y: 124 }),
  level('txtNextLv', 370, '#508769'),
  frame('row', { x: 48, y: 194, width: 524, height: 58 }),
  text('txtName', '龙魂强化加成', 72, 160, '#5f5c56'),
  text('txtNow', '12.5%', 244, 84, '#5f5c56'),
  text('txtAdd', '+12.5%', 338, 96, '#508769'),
  text('txtNext', '12.5%', 452, 96, '#6b4a2b'),
);
