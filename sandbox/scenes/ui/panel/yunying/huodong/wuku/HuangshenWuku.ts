import { box, image } from '../../../../../frames';
import { amount } from '../../../../../shops';
import { arsenal } from '../../../../../wheels';

const ring = 'ui/com/common/cm_select_yuan.png';

export const scene = arsenal(
  '荒神武库',
  10,
  'module/comp/draw/PrizeCell',
  box({ var: 'light', mouseEnabled: false }, image(ring, { x: -88, y: -352, width: 176, height: 176 })),
  amount('numOwn', { x: -330, y: -386 }),
);
