import { timeLine } from '../../../../../days';
import { box, brush, closeHint, frame, image, label, pale, tappable, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';

const day = (number: number) => {
  const [row, place] = number < 5 ? [0, number - 1] : [1, number - 4.5];
  return slot({ var: `grid${number}`, x: 66 + 130 * place, y: 580 + 126 * row });
};

export const scene = view(
  closeHint(),
  box(
    { centerX: 0, centerY: 0, width: 640, height: 860 },
    frame('window', { x: -20, y: -20, width: 680, height: 900 }),
    image('res/image/com/huodong/load/wish_bg1.png', { var: 'imgBg', width: 640, height: 860 }),
    image('res/image/cn/huodong/load/wish_title_1.png', { var: 'imgTitle', x: 320, y: 110, width: 290, height: 90 }),
    box(
      { y: 290 },
      box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 200, y: 212, scaleX: 0.7, scaleY: 0.7 }),
    ),
    image('ui/cn/common/cm_type2.png', { var: 'imgCamp', x: 360, y: 220, width: 52, height: 52 }),
    upTo(
      '九尾灵狐妲己',
      label('', {
        var: 'txtName',
        x: 424,
        y: 228,
        width: 190,
        font: brush,
        fontSize: 30,
        color: pale.title,
        stroke: 4,
        strokeColor: '#231a12',
        fit: true,
      }),
    ),
    timeLine(530),
    ...[1, 2, 3, 4, 5, 6, 7].map(day),
    tappable({ var: 'btnClose', skin: 'ui/com/common/cm_btn_guanbi.png', x: 580, y: -10, width: 64, height: 64 }),
  ),
);
