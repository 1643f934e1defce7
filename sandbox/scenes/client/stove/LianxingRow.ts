import { image, row, tickBox } from '../../frames';
import { head } from '../../heroes';

const SCALE = { scaleX: 0.84, scaleY: 0.84 };

export const scene = row(
  572,
  142,
  tickBox('ckb', '', { x: 16, y: 52 }),
  head({ var: 'target', x: 64, y: 12, ...SCALE }),
  image('client/com/common/cm_btn_jiantou_you.png', { x: 180, y: 50, width: 42, height: 42, scaleX: -1, anchorX: 1 }),
  head({ var: 'own', x: 230, y: 12, ...SCALE }),
  head({ var: 'first', x: 342, y: 12, ...SCALE }),
  head({ var: 'second', x: 454, y: 12, ...SCALE }),
);
