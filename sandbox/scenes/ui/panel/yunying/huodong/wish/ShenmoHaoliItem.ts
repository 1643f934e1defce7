import { brush, image, label, pale, part } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = part(
  96,
  136,
  image('ui/com/common/cm_select_yuan.png', { var: 'imgSelect', width: 96, height: 96 }),
  image('ui/com/huodong/shenmoHaoli/hyhl_day2.png', { var: 'imgPack', x: 10, y: 10, width: 76, height: 76 }),
  upTo('一转', label('', { var: 'txtStage', y: 60, width: 96, align: 'center', font: brush, fontSize: 24, stroke: 3 })),
  image('ui/com/common/cm_ico_gou.png', { var: 'imgGot', x: 58, y: 4, width: 36, height: 36 }),
  upTo('第七天', label('', { var: 'txtDay', y: 102, width: 96, align: 'center', color: pale.title, stroke: 3 })),
);
