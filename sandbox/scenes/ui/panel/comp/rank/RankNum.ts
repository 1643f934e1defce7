import { element } from '../../../../../../src/engine/scene/builder';
import { image, part } from '../../../../frames';

export const scene = part(
  70,
  71,
  image('', { var: 'imgBg', centerX: 0, centerY: 0 }),
  element('Label', { var: 'txtRank', color: '#6b4a2b' }),
);
