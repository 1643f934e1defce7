import { frame, ink, label, popup } from '../../../../../frames';
import { slotRow } from '../../../../../items';

const rows = ['胜利奖励', '平局奖励', '失败奖励'].flatMap((title, index) => [
  frame('row', { x: 40, y: 104 + 184 * index, width: 560, height: 176 }),
  label(title, { x: 64, y: 118 + 184 * index, color: ink.title, fontSize: 24 }),
  slotRow(`items${index + 1}`, 4, { x: 60, y: 154 + 184 * index }),
]);

export const scene = popup({ title: '奖励预览', width: 640, height: 710 }, ...rows);
