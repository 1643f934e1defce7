import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, view } from '../../../frames';

export const scene = view(
  closeHint(),
  element(
    'Box',
    { width: 502, height: 300, x: 107, centerY: 9 },
    element('Box', { var: 'spFx', y: -30 }),
    element(
      'List',
      { var: 'list', width: 520, height: 300, spaceX: 20, spaceY: 14 },
      element('Box', {
        runtime: 'module/comp/feature/EntryCell',
        width: 110,
        height: 120,
        pivotX: 55,
        pivotY: 60,
      }),
    ),
  ),
);
