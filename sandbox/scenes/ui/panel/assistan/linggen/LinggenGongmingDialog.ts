import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 700, height: 980, title: '灵根共鸣' },
    element(
      'List',
      { var: 'list', x: 50, y: 96, width: 600, height: 830, spaceY: 10, repeatX: 1 },
      element('Box', { runtime: 'module/assistan/linggen/LinggenGongmingItem', width: 600, height: 196 }),
    ),
  ),
);
