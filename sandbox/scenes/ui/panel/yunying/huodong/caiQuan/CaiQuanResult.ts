import { box, brush, button, closeHint, frame, image, label, pale, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';

const side = (name: string, x: number) => [
  box(
    { x, y: 680, scaleX: 0.86, scaleY: 0.86 },
    box({ var: `${name.toLowerCase()}Figure`, runtime: 'module/comp/role/FigureView' }),
  ),
  upTo(
    '六个字的名字',
    label('', { var: `txt${name}`, x: x - 140, y: 700, width: 280, align: 'center', color: pale.title, fontSize: 26 }),
  ),
  image('', { var: `img${name}`, x: x - 70, y: 750, width: 140, height: 140 }),
];

export const scene = view(
  closeHint(),
  frame('tip', { x: 16, y: 120, width: 688, height: 1066 }),
  upTo(
    '胜利',
    label('', {
      var: 'txtOutcome',
      y: 150,
      width: 720,
      align: 'center',
      font: brush,
      fontSize: 80,
      color: pale.title,
      stroke: 5,
    }),
  ),
  ...side('Left', 190),
  ...side('Right', 530),
  label('获得以下奖励', { y: 916, width: 720, align: 'center', color: pale.text }),
  box({ x: 60, y: 956, width: 600, height: 110 }, slotRow('items', 5, { centerX: 0 })),
  button('btnShare', '分享', { centerX: 0, y: 1092 }),
);
