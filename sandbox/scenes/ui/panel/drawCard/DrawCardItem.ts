import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, image, label, part } from '../../../frames';

/** It turns about its middle. */
export const scene = part(
  200,
  366,
  box(
    { var: 'box', x: 100, y: 183, width: 200, height: 366, pivotX: 100, pivotY: 183 },
    image('ui/com/drawCard/zs_frame_di6.png', { var: 'imgBg', width: 200, height: 366 }),
    // The back of the card, which its picture covers.
    image('ui/com/hero/image_taiji.png', { x: 50, y: 133, width: 100, height: 100, alpha: 0.55 }),
    image('', { var: 'imgBody', width: 200, height: 366 }),
    image('ui/com/drawCard/zs_frame_6.png', { var: 'imgFrame', width: 200, height: 366 }),
    element('Sprite', { var: 'spFx', x: 100, y: 183 }),
    label('', {
      ...{ var: 'txtName', x: 16, y: 312, width: 168, height: 40, align: 'center', valign: 'middle' },
      ...{ font: brush, fontSize: 30, color: '#fff3d6', stroke: 4, strokeColor: '#2a1c14', fit: true },
    }),
    image('', { var: 'imgColor', x: 130, y: 8 }),
    image('', { var: 'imgCamp', x: 10, y: 10, width: 52, height: 52 }),
  ),
);
