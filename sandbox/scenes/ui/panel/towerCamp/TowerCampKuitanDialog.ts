import { element } from '../../../../../src/engine/scene/builder';
import { redDot } from '../../../assistants';
import { box, brush, button, frame, image, ink, label, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';
import { sideButton } from '../../../rewards';

export const scene = popup(
  { width: 680, height: 960, title: '窥探天命' },
  sideButton('btnRule', '', 'ui/com/towerCamp/btn_guize.png', { x: 572, y: 28, width: 56, height: 56 }),
  image('ui/com/towerCamp/bg_tianming.jpg', { x: 42, y: 100, width: 597, height: 476 }),
  box(
    { var: 'boxFigure', x: 42, y: 180, width: 597, height: 396 },
    // The figures are taller than the window, some by a head.
    box(
      { x: 90, y: 108, scaleX: 0.7, scaleY: 0.7 },
      element('Sprite', { var: 'figure', runtime: 'module/comp/role/FigureView' }),
    ),
  ),
  image('', { var: 'imgCamp', x: 56, y: 116, width: 62, height: 62 }),
  label('', { var: 'txtCamp', x: 126, y: 134, fontSize: 24, color: '#fff3d6', stroke: 3, strokeColor: '#3a2a1c' }),
  image('', { var: 'imgJob', x: 566, y: 116, width: 62, height: 62 }),
  frame('strip', { centerX: 0, y: 522, width: 480, height: 54 }),
  image('', { var: 'imgQuality', x: 150, y: 518, width: 58, height: 58 }),
  label('', {
    var: 'txtName',
    x: 216,
    y: 530,
    width: 250,
    align: 'center',
    font: brush,
    fontSize: 32,
    color: '#fff3d6',
    fit: true,
  }),
  box(
    { x: 42, y: 590, width: 372, height: 190 },
    frame('row', { width: 372, height: 190 }),
    label('可得奖励', { x: 20, y: 14, color: ink.title }),
    slot({ var: 'grid1', x: 82, y: 54 }),
    slot({ var: 'grid2', x: 204, y: 54 }),
  ),
  upTo('窥探次数：12', label('', { var: 'txtLeft', x: 434, y: 664, fontSize: 24, color: ink.title })),
  image('res/image/com/item/102.png', { var: 'imgPrice', x: 102, y: 796, width: 36, height: 36 }),
  upTo('50（3/5）', label('', { var: 'txtPrice', x: 142, y: 802, color: ink.title })),
  ...inOnePlace(
    button('btnRefresh', '刷新', { x: 90, y: 838 }, { color: 'green' }),
    redDot('redRefresh', { x: 276, y: 834 }),
  ),
  ...inOnePlace(button('btnDo', '窥探', { x: 384, y: 838 }), redDot('redDo', { x: 570, y: 834 })),
);
