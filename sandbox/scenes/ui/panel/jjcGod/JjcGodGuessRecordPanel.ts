import { element } from '../../../../../src/engine/scene/builder';
import { dialogTabs, duelDialog } from '../../../contests';

export const scene = duelDialog(
  '竞猜',
  70,
  dialogTabs(['竞猜奖励', '竞猜记录']),
  element(
    'List',
    { var: 'listGoals', x: 50, y: 206, width: 560, height: 680, spaceY: 8, visible: false },
    element('Box', { runtime: 'module/comp/feature/RewardRow', width: 560, height: 148 }),
  ),
);
