import { image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

export const scene = part(
  216,
  330,
  // The guardian stands on this one, above the base.
  image('ui/com/towerCamp/frame_cengshud2i.png', { x: 18, y: 186, width: 180, height: 70 }),
  image('ui/com/towerCamp/frame_cengshudi.png', { var: 'imgBase', y: 216, width: 216, height: 84 }),
  upTo(
    '仙家第1980层',
    label('', { var: 'txtFloor', x: -12, y: 250, width: 240, align: 'center', fontSize: 28, stroke: 4 }),
  ),
  image('ui/com/towerCamp/btn_jiantou_xia.png', { var: 'imgArrow', x: 88, y: -112, width: 40, height: 40 }),
  ...inOnePlace(
    image('ui/cn/towerCamp/img_yitongguan.png', { var: 'imgCleared', centerX: 0, y: 130 }),
    label('通关上一层解锁', {
      var: 'txtLock',
      centerX: 0,
      y: 292,
      fontSize: 20,
      color: '#fff3d6',
      stroke: 3,
      strokeColor: '#3a2a1c',
    }),
  ),
);
