import { element } from '../../../../../../src/engine/scene/builder';

export const scene = element(
  'View',
  { width: 638, height: 800 },
  element('Panel', { var: 'panel', width: 638, height: 800 }),
);
