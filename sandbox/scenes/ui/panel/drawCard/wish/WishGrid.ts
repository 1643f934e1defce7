import { image, label, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { inOnePlace } from '../../../../hints';

export const scene = part(
  130,
  176,
  head({ var: 'head' }),
  ...inOnePlace(
    image('ui/com/drawCard/frame_add.png', { var: 'imgAdd', x: 10, y: 10, width: 110, height: 110 }),
    image('ui/com/drawCard/icon_huan.png', { var: 'imgChange', x: 90, y: 4, width: 40, height: 40 }),
    image('ui/cn/common/img_geted.png', { var: 'imgDone', x: 5, y: 40, width: 120, height: 60 }),
  ),
  label('', { var: 'txtName', y: 144, width: 130, align: 'center', fit: true }),
);
