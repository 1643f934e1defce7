import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, frame, html, image, label, view } from '../../../frames';

export const scene = view(
  box(
    { var: 'box', width: 588, height: 438, centerX: 0, centerY: 0 },
    frame('tip', { width: 588, top: 0, bottom: 0 }),
    image('ui/com/tip/img_tip_title.png', { x: 30, y: 30 }),
    label('', { var: 'txtTitle', x: 57, y: 25, font: brush, fontSize: 28, color: '#afa473' }),
    element('Panel', { var: 'panel', x: 39, width: 510, top: 65, bottom: 20 }, html({ var: 'txtHtml' })),
  ),
);
