import { brush, image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

export const scene = part(
  216,
  330,
  image('ui/com/towerCamp/frame_cengshudi.png', { var: 'imgBase', y: 216, width: 216, height: 84 }),
  upTo(
    '仙家第1980层',
    label('', { var: 'txtFloor', x: -12, y: 250, width: 240, align: 'center', font: brush, fontSize: 28, stroke: 4 }),
  ),
  image('ui/com/towerCamp/btn_jiantou_xia.png', { var: 'imgArrow', x: 88, y: 4, width: 40, height: 40 }),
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
