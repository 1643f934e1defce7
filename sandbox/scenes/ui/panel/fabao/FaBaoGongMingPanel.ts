import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../frames';
import { colorTabs } from '../../../treasures';

export const scene = view(
  closeHint(),
  dialog(
    { width: 700, height: 1040, title: '法宝共鸣' },
    colorTabs({ x: 30, y: 96, width: 640 }),
    element(
      'List',
      { var: 'list', x: 42, y: 168, width: 616, height: 812, spaceY: 12, repeatX: 1 },
      element('Box', { runtime: 'module/fabao/ResonanceRow', width: 616, height: 262 }),
    ),
  ),
);
