import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 680, height: 960, title: '命魂技能' },
    element(
      'List',
      { var: 'list', x: 45, y: 104, width: 590, height: 800, repeatX: 1, spaceY: 10 },
      element('Box', { runtime: 'module/hero/faxiang/FaxiangSkillItem', width: 590, height: 150 }),
    ),
  ),
);
