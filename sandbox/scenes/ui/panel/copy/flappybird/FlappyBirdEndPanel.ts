import { element } from '../../../../../../src/engine/scene/builder';
import { gameEnd } from '../../../../games';

export const scene = gameEnd(
  '再来一次',
  element('Box', { var: 'tries', runtime: 'module/copy/flappybird/TryLine', x: 236, y: 470, width: 380, height: 40 }),
);
