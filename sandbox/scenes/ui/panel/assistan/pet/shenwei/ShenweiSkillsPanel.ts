import { element } from '../../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 700, height: 960, title: '司命预览', titleName: 'txtTitle' },
    element(
      'List',
      { var: 'list', x: 46, y: 100, width: 608, height: 804, repeatX: 1, spaceY: 8 },
      element('Box', { runtime: 'module/assistan/pet/shenwei/ShenweiSkillItem', width: 608, height: 156 }),
    ),
  ),
);
