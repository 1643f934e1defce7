import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 710, height: 988, title: '地图' },
    element('Box', { var: 'boxMap', x: 40, y: 104, width: 630, height: 840 }),
  ),
);
