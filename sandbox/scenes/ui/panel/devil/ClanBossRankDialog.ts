import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, image, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 690, height: 1060, title: '伤害排行' },
    element(
      'List',
      { var: 'list', x: 45, y: 96, width: 600, height: 720, repeatX: 1, spaceY: 6 },
      element('Box', { runtime: 'module/devil/DevilRankRow', width: 600, height: 172 }),
    ),
    image('ui/com/common/cm_line_tips.png', { x: 45, y: 824, width: 600, height: 8 }),
    element('Box', { var: 'own', runtime: 'module/devil/DevilRankRow', x: 45, y: 840, width: 600, height: 172 }),
  ),
);
