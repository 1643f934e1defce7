import { element } from '../../../../../../src/engine/scene/builder';
import { image } from '../../../../frames';

export const scene = element(
  'View',
  { width: 720, height: 1280, mouseThrough: true },
  image('ui/com/clanFuli/icon_hongbao.png', {
    var: 'imgPacket',
    x: 620,
    y: 520,
    width: 96,
    height: 116,
    pivotX: 48,
    pivotY: 58,
  }),
);
