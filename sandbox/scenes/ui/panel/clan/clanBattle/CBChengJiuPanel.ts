import { box, list, popup } from '../../../../frames';
import { windowTabs } from '../../../../rewards';

export const scene = popup(
  { title: '争锋成就', width: 640, height: 880 },
  windowTabs('tab', ['击败对手', '门派胜场'], { x: 140, y: 92 }),
  list(
    { var: 'list', x: 40, y: 162, width: 560, height: 670, spaceY: 8 },
    box({ runtime: 'module/clan/clanBattle/CBChengJiuItem', width: 560, height: 146 }),
  ),
);
