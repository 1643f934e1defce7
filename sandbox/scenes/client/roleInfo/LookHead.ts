import { box, image, ink, label, part } from '../../frames';
import { chosenMark, wornMark } from '../../looks';

export const scene = part(
  140,
  158,
  box(
    { var: 'boxHead', x: 15, y: 8, width: 110, height: 110 },
    image('ui/com/common/cm_frame_touxiangkuangyuan.png', { width: 110, height: 110 }),
    image('', { var: 'imgHead', width: 110, height: 110 }),
  ),
  chosenMark({ x: 8, y: 1, width: 124, height: 124 }, 'cm_select_yuan'),
  wornMark({ x: 86, y: 82 }),
  label('', { var: 'txtName', fit: true, y: 126, width: 140, height: 28, align: 'center', color: ink.title }),
);
