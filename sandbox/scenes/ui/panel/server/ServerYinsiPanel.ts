import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, html, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 660, height: 900, title: '', titleName: 'txtTitle' },
    element('Panel', { var: 'area', x: 56, y: 106, width: 548, height: 730 }, html({ var: 'txt', width: 548 })),
  ),
);
