import { element } from '../../../../../../src/engine/scene/builder';
import { image, part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

export const scene = part(
  200,
  366,
  ...inOnePlace(
    image('ui/com/fuli/thousandRaffle/zs_frame_di2.png', { var: 'imgEmpty', width: 200, height: 366 }),
    element('Box', { var: 'card', runtime: 'module/comp/card/HeroCard', width: 200, height: 366 }),
  ),
);
