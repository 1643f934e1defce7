import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { width: 690, height: 900, title: '奖励' },
    element(
      'List',
      { var: 'list', x: 45, y: 100, width: 600, height: 750, spaceY: 8, repeatX: 1 },
      element('Box', { runtime: 'module/billboard/GoalRewardItem', width: 600, height: 128 }),
    ),
  ),
);
