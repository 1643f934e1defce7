import { image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const round = { x: 18, width: 70, height: 70 };

export const scene = part(
  106,
  96,
  image('ui/com/common/cm_frame_touxiangkuangyuan.png', round),
  ...inOnePlace(
    image('client/com/common/image_herostar4.png', { var: 'imgActive', x: 31, y: 12, width: 44, height: 44 }),
    image('ui/com/common/icon_lock.png', { var: 'imgLock', x: 25, y: 7, width: 56, height: 56 }),
  ),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 74, y: -4 }),
  upTo('归元', label('', { var: 'txtName', y: 70, width: 106, fontSize: 21, align: 'center' })),
);
