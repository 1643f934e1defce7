import { element } from '../../../../../../src/engine/scene/builder';
import { box, image, label, part } from '../../../../frames';

const levelText = { fontSize: 20, color: '#e8e4da', stroke: 2, strokeColor: '#3b352e', align: 'right' } as const;

/** The outline keeps it readable over the dark place. */
const lockText = {
  fontSize: 20,
  color: '#6f6d67',
  stroke: 4,
  strokeColor: '#efe6cf',
  align: 'center',
  fit: true,
} as const;

export const scene = part(
  110,
  110,
  image('ui/com/hero/grid_bg.png', { var: 'bg', width: 110, height: 110 }),
  box(
    { var: 'spFabao', x: -3, y: -1, width: 110, height: 110 },
    image('', { var: 'gridBg', x: 3, y: 1, width: 110, height: 110 }),
    image('', { var: 'imgIcon', x: 16, y: 14, scaleX: 0.75, scaleY: 0.75 }),
    box({ var: 'spFx', width: 110, height: 110 }),
    image('ui/com/common/frame_dengjidi.png', { var: 'spLv', x: 59, y: 88, width: 54, height: 24 }),
    label('', { var: 'txtLv', x: 74, y: 89, width: 34, ...levelText }),
    image('', { var: 'imgJob', width: 25, height: 23 }),
  ),
  element(
    'Image',
    { var: 'spLock', skin: 'ui/com/common/icon_lock.png', width: 110, height: 110, visible: false },
    label('', { var: 'txtLock', x: 1, y: 72, width: 107, height: 25, ...lockText }),
  ),
  image('', { var: 'imgLimit', x: 80.25, scaleX: 0.8, scaleY: 0.8 }),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 88, y: -7, visible: false }),
);
