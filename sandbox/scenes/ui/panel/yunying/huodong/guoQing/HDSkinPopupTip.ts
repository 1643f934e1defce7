import { element } from '../../../../../../../src/engine/scene/builder';
import { button, closeHint, frame, image, label, pale, tickBox, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = view(
  closeHint(),
  element(
    'Box',
    { width: 640, height: 900, centerX: 0, centerY: 0 },
    image('res/image/com/huodong/guoQing/bg/1.png', { var: 'imgBg', width: 640, height: 900 }),
    element(
      'Box',
      { x: 320, y: 690, scaleX: 0.85, scaleY: 0.85, mouseEnabled: false },
      element('Box', { var: 'figure', runtime: 'module/comp/role/FigureView' }),
    ),
    image('res/image/cn/huodong/guoQing/font/1.png', { var: 'imgTitle', x: 80, y: 40, width: 480, height: 110 }),
    frame('strip', { x: 120, y: 716, width: 400, height: 40 }),
    upTo('剩余时间:23小时59分', label('', { var: 'txtTime', y: 724, width: 640, align: 'center', color: pale.title })),
    button('btnGo', '前往', { centerX: 0, y: 770 }),
    tickBox('chkNoMore', '今日登录不再提示', { x: 214, y: 856, labelColors: pale.title }),
  ),
);
