/*
 * Lays out a result popup with four caption and value lines above a confirm button.
 */
import { button, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * Returns two nodes, so callers must spread it. The value sits 4 higher to level its larger font
 * with the caption.
 */
const line = (text: string, name: string, y: number) => [
  label(text, { x: 120, y, fontSize: 26 }),
  upTo('1200', label('', { var: name, x: 300, y: y - 4, width: 140, align: 'right', fontSize: 30, color: ink.title })),
];

export const scene = popup(
  { width: 560, height: 480, title: '离线战报' },
  ...line('被挑战', 'txtSum', 126),
  ...line('胜', 'txtWin', 180),
  ...line('败', 'txtLose', 234),
  ...line('积分变化', 'txtScore', 288),
  button('btnOk', '确定', { centerX: 0, y: 366 }),
);
