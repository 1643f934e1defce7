import { box, brush, frame, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';

const line = (caption: string, name: string, y: number) => [
  frame('row', { x: 236, y, width: 316, height: 76 }),
  label(caption, { x: 262, y: y + 25, fontSize: 24, color: ink.text }),
  upTo(
    '1000',
    label('', {
      var: name,
      x: 400,
      y: y + 16,
      width: 130,
      align: 'right',
      fontSize: 40,
      font: brush,
      color: ink.title,
    }),
  ),
];

export const scene = popup(
  { width: 600, height: 420, title: '巅峰赛战绩' },
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 130, y: 366, scaleX: 0.6, scaleY: 0.6 }),
  ...line('最终排名', 'txtRank', 112),
  ...line('参赛场次', 'txtFights', 200),
  ...line('胜利场次', 'txtWins', 288),
);
