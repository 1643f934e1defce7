import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { title: '战报', width: 660, height: 880 },
    element('Box', { var: 'boxLog', x: 40, y: 104, width: 580, height: 730 }),
  ),
);
