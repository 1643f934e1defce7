/*
 * Shows the goals in a popup list, where 750 of height holds five rows and part of a sixth.
 */
import { box, list, popup } from '../../../frames';

export const scene = popup(
  { width: 690, height: 900, title: '奖励' },
  list(
    { var: 'list', x: 45, y: 100, width: 600, height: 750, spaceY: 8, repeatX: 1 },
    box({ runtime: 'module/billboard/GoalRewardItem', width: 600, height: 128 }),
  ),
);
