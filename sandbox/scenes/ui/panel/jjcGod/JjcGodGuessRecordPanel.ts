import { dialogTabs, duelDialog } from '../../../contests';
import { box, list } from '../../../frames';

export const scene = duelDialog(
  '竞猜',
  70,
  dialogTabs(['竞猜奖励', '竞猜记录']),
  list(
    { var: 'listGoals', x: 50, y: 206, width: 560, height: 680, spaceY: 8, visible: false },
    box({ runtime: 'module/comp/feature/RewardRow', width: 560, height: 148 }),
  ),
);
