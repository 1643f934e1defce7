import { redDot } from '../../../assistants';
import { image, part } from '../../../frames';
import { slot } from '../../../items';

const size = { width: 110, height: 110 };

export const scene = part(
  110,
  110,
  image('ui/cn/shouling/ls_frame_1.png', { var: 'imgBg', ...size }),
  slot({ var: 'grid' }),
  redDot('red', { x: 88, y: -6 }),
  image('ui/com/common/cm_select_wuping.png', { var: 'imgSelect', ...size, mouseEnabled: false }),
);
