import { brush, closeHint, dialog, ink, label, view } from '../../../frames';
import { upTo } from '../../../hints';

const line = (caption: string, name: string, y: number) => [
  label(caption, { x: 150, y: y + 8, fontSize: 24, color: ink.text }),
  upTo('1000', label('', { var: name, x: 330, y, width: 120, fontSize: 36, font: brush, color: ink.title })),
];

export const scene = view(
  closeHint(),
  dialog(
    { width: 560, height: 380, title: '巅峰赛战绩' },
    ...line('最终排名', 'txtRank', 120),
    ...line('参赛场次', 'txtFights', 190),
    ...line('胜利场次', 'txtWins', 260),
  ),
);
