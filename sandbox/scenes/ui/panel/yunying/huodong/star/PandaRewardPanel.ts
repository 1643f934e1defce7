import { box, brush, button, closeHint, frame, label, pale, view } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';

const mark = (name: string, text: string, color: string) =>
  label(text, {
    var: name,
    y: 640,
    width: 720,
    align: 'center',
    font: brush,
    fontSize: 40,
    color,
    stroke: 4,
    strokeColor: '#231a12',
  });

export const scene = view(
  closeHint(),
  box(
    { centerX: 0, centerY: 0, width: 720, height: 860 },
    frame('tip', { var: 'imgBg', x: 360, width: 660, height: 760, y: 40, anchorX: 0.5 }),
    box(
      { var: 'boxTitle', x: 110, y: 70, width: 500, height: 80 },
      upTo(
        '十五星洪荒大奖',
        label('', {
          var: 'txtTitle',
          y: 14,
          width: 500,
          align: 'center',
          font: brush,
          fontSize: 46,
          color: pale.title,
          stroke: 5,
          strokeColor: '#4a2c18',
          fit: true,
        }),
      ),
    ),
    box({ x: 360, y: 600, scaleX: 0.9, scaleY: 0.9 }, box({ var: 'figure', runtime: 'module/comp/role/FigureView' })),
    ...inOnePlace(mark('spNo', '未达成', pale.faint), mark('spYes', '已达成', '#f7dc8c')),
    button('btnGo', '前往查看', { centerX: 0, y: 700 }),
  ),
);
