import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 690, height: 1000, title: '地图' },
    element('Box', { var: 'boxMap', x: 30, y: 100, width: 630, height: 840 }),
  ),
);
