import { element } from '../../../../../../src/engine/scene/builder';
import { box, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  47,
  64,
  image('ui/com/mainUI/youli/yl_icon_ditudian_open1.png', { var: 'imgIcon', x: 23.5, y: 41, anchorX: 0.5, anchorY: 1 }),
  upTo(
    '云栈洞口',
    label('', {
      var: 'txtName',
      x: -32,
      y: 42,
      width: 111,
      align: 'center',
      fit: true,
      fontSize: 18,
      color: '#fff6dc',
      stroke: 3,
      strokeColor: '#3a2a1c',
    }),
  ),
  element(
    'Image',
    {
      var: 'imgMark',
      skin: 'ui/com/mainUI/youli/yl_frame_weizhi.png',
      x: -26,
      y: -79,
      width: 99,
      height: 92,
      visible: false,
    },
    box(
      { var: 'boxHead', x: 24, y: 14, width: 50, height: 50 },
      image('res/image/com/heroHead/100.png', { var: 'imgHead', width: 50, height: 50 }),
    ),
  ),
);
