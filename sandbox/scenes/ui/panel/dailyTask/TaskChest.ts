import { script } from '../../../../../src/engine/scene/builder';
import { image, label, part } from '../../../frames';

const point = { x: 43, y: 94, width: 24, height: 24 };

export const scene = part(
  110,
  150,
  image('ui/com/dailyTask/img_baoxiang_ri.png', { var: 'imgChest', x: 15, width: 80, height: 80 }),
  image('ui/com/common/cm_ico_gou.png', { var: 'imgGot', x: 35, y: 22, width: 40, height: 40, visible: false }),
  image('ui/com/dailyTask/icon_dian0.png', point),
  image('ui/com/dailyTask/icon_dian1.png', { var: 'imgPoint', ...point }),
  label('100', { var: 'txtNeed', y: 122, width: 110, align: 'center' }),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'imgRed', x: 78, y: -4 }),
  script('module/comp/base/ScaleButton'),
);
