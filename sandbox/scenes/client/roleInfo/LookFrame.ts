import { image, part } from '../../frames';
import { chosenMark, wornMark } from '../../looks';

export const scene = part(
  140,
  150,
  image('ui/com/common/cm_frame_touxiangkuangyuan.png', { x: 17, y: 22, width: 106, height: 106 }),
  image('', { var: 'imgFrame', x: 3, y: 8, width: 134, height: 134 }),
  chosenMark({ y: 5, width: 140, height: 140 }, 'cm_select_yuan'),
  image('ui/com/common/icon_lock.png', { var: 'imgLock', x: 50, y: 50, width: 40, height: 48 }),
  wornMark({ x: 92, y: 98 }),
);
