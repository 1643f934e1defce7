import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 860, title: '幻化神通' },
    element(
      'List',
      { var: 'list', x: 50, y: 98, width: 540, height: 710, spaceY: 8, repeatX: 1 },
      element('Box', { runtime: 'module/hero/skin/SkinSkillItem', width: 540, height: 140 }),
    ),
  ),
);
