import { box, ink, label, popup } from '../../../../frames';
import { rewardList, windowTabs } from '../../../../rewards';

export const scene = popup(
  { title: '击杀奖励', width: 640, height: 900 },
  windowTabs('tab', ['门派试炼', '心魔试炼'], { x: 140, y: 92 }),
  rewardList('list', { y: 162, height: 646 }),
  box(
    { var: 'boxNote', x: 40, y: 820, width: 560, height: 30 },
    label('心魔试炼开启后方可领取', { centerX: 0, color: ink.faint }),
  ),
);
