import { box, brush, image, label } from '../../../../frames';
import { gameEnd } from '../../../../games';

export const scene = gameEnd(
  '再来一轮',
  box(
    { var: 'imgRecord', x: 470, y: 200, width: 150, height: 50 },
    image('ui/com/common/cm_btn_hong2.png', { width: 150, height: 50 }),
    label('刷新记录', { width: 150, y: 10, align: 'center', font: brush, fontSize: 26, color: '#fff3d6' }),
  ),
);
