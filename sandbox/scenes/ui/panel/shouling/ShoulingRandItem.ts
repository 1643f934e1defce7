import { image, label, part, tickBox } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  320,
  44,
  image('ui/com/shouling/sl_frame_shuxingjihuo.png', { var: 'imgBg', width: 320, height: 44 }),
  upTo('暴击伤害+120%', label('', { var: 'txtAttr', x: 20, width: 240, height: 44, valign: 'middle', fit: true })),
  tickBox('ckbLock', '', { x: 274, y: 4 }),
);
