import { redDot } from '../../../../../assistants';
import { eventPage } from '../../../../../days';
import { box, brush, image, label, pale } from '../../../../../frames';
import { head } from '../../../../../heroes';
import { upTo } from '../../../../../hints';

export const scene = eventPage(
  '八日登录礼',
  'res/image/com/fuli/eightDay/1.jpg',
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 516, y: 770, scaleX: 0.8, scaleY: 0.8 }),
  box({ var: 'boxDays', x: 24, y: 130, width: 290, height: 640 }),
  box(
    { var: 'boxLast', x: 350, y: 800, width: 346, height: 210 },
    image('ui/com/fuli/eightDay/q_frame_bnlqkda2.png', {
      var: 'imgLast',
      width: 346,
      height: 210,
      sizeGrid: '24,24,24,24',
    }),
    head({ var: 'head', x: 24, y: 48 }),
    upTo(
      '九尾灵狐妲己',
      label('', {
        var: 'txtLast',
        x: 8,
        y: 12,
        width: 330,
        align: 'center',
        font: brush,
        fontSize: 28,
        color: pale.title,
        fit: true,
      }),
    ),
    upTo('第8天', label('', { var: 'txtDay', x: 150, y: 88, width: 180, align: 'center', font: brush, fontSize: 40 })),
    redDot('redLast', { x: 322, y: -6 }),
  ),
);
