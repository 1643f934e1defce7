import { button, part } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = part(
  140,
  124,
  upTo('进攻', button('btnAct', '', { width: 140 }, { small: true })),
  upTo('取消集结', button('btnGather', '', { y: 66, width: 140 }, { small: true, color: 'green' })),
);
