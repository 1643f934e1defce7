import { image, label, part } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = part(
  315,
  44,
  image('ui/com/shouling/sl_frame_shuxingjihuo.png', { var: 'imgBg', width: 315, height: 44 }),
  upTo('暴击伤害+120%', label('', { var: 'txtAttr', x: 20, width: 250, height: 44, valign: 'middle', fit: true })),
);
