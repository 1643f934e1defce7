import { element } from '../../../../../src/engine/scene/builder';
import { box, image, list, part } from '../../../frames';

export const scene = part(
  720,
  80,
  image('ui/com/common/cm_frame_yeqiankuang.png', { var: 'bg', height: 72, sizeGrid: '24,24,24,24', centerX: 0, y: 4 }),
  list(
    { var: 'list', y: 8, height: 64, repeatY: 1, spaceX: -1, direction: 'horizontal', centerX: 0 },
    box(
      { width: 155, height: 64 },
      image('ui/com/common/cm_tab_yeqian2_1.png', { name: 'bg', width: 155, height: 64 }),
      element('Label', { name: 'txt', fontSize: 24, centerX: 0, centerY: 0 }),
      image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 128, y: -5 }),
    ),
  ),
);
