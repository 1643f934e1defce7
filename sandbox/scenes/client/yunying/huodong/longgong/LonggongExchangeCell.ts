import { element, script } from '../../../../../../src/engine/scene/builder';
import { frame, image, label, part } from '../../../../frames';
import { slot } from '../../../../items';

export const scene = part(
  200,
  210,
  frame('row', { width: 200, height: 210 }),
  slot({ var: 'slot', x: 45, y: 18 }),
  element(
    'Button',
    {
      var: 'btnBuy',
      skin: 'ui/com/common/cm_btn_cheng2.png',
      sizeGrid: '20,46,20,46',
      ...{ x: 25, y: 140, width: 150, height: 58 },
    },
    image('', { var: 'imgCost', x: 24, y: 9, width: 38, height: 38 }),
    label('', { var: 'txtCost', x: 68, y: 14, width: 70, fontSize: 28, stroke: 3 }),
    script('module/comp/base/ScaleButton'),
  ),
);
