/*
 * Lays out a small popup with one centred row of five slots.
 */
import { popup } from '../../../frames';
import { slotRow } from '../../../items';

export const scene = popup(
  { width: 640, height: 280, title: '宝箱奖励' },
  slotRow('items', 5, { centerX: 0, y: 118, scaleX: 0.84, scaleY: 0.84 }),
);
