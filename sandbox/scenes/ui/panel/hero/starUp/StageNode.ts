import { image, label, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';

const round = { x: 18, width: 70, height: 70 };

export const scene = part(
  106,
  96,
  image('ui/com/common/cm_frame_touxiangkuangyuan.png', round),
  ...inOnePlace(
    image('ui/com/hero/jx_frame_jinengwu.png', { var: 'imgActive', ...round }),
    image('ui/com/common/icon_lock.png', { var: 'imgLock', x: 36, y: 16, width: 34, height: 38 }),
  ),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 74, y: -4 }),
  upTo('归元', label('', { var: 'txtName', y: 70, width: 106, fontSize: 21, align: 'center' })),
);
