import { element } from '../../../../../src/engine/scene/builder';
import { html, popup } from '../../../frames';

export const scene = popup(
  { width: 660, height: 900, title: '', titleName: 'txtTitle' },
  element('Panel', { var: 'area', x: 56, y: 106, width: 548, height: 730 }, html({ var: 'txt', width: 548 })),
);
