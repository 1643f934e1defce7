import { image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = part(
  80,
  80,
  image('ui/com/common/cm_frame_touxiangkuangyuan.png', { var: 'bg', x: 1, y: 1, scaleX: 0.8, scaleY: 0.8 }),
  image('', { var: 'icon', x: 1, y: 1, scaleX: 0.8, scaleY: 0.8 }),
  image('ui/com/common/yxpy_frame_jineng1.png', { var: 'lvDi', width: 81, height: 81 }),
  upTo(
    '20',
    label('', { var: 'txtLv', x: 27.5, y: 60, width: 25, height: 20, fontSize: 18, color: '#ffffff', align: 'center' }),
  ),
);
