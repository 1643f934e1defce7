import { script } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, html, image, label, part } from '../../../../frames';

export const scene = part(
  280,
  90,
  box(
    { var: 'box', width: 280, height: 90 },
    // Its left border lies beyond the screen.
    frame('tip', { x: -40, y: 14, width: 266, height: 78 }),
    image('ui/com/mainUI/tiangong/icon_renwu.png', { x: 188, y: 4, width: 84, height: 84 }),
    label('主线', {
      x: 180,
      y: 62,
      width: 100,
      align: 'center',
      font: brush,
      fontSize: 26,
      color: '#ffe9b0',
      stroke: 4,
      strokeColor: '#3b2a21',
    }),
    html({ var: 'txtTask' }),
    image('ui/com/common/cm_icon_hongdian.png', { var: 'imgRed', x: 250, y: 2 }),
  ),
  script('module/comp/base/ScaleButton'),
);
