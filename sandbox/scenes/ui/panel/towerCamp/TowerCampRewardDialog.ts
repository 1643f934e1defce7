import { element } from '../../../../../src/engine/scene/builder';
import { popup } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { emptyMark, rewardList, windowTabs } from '../../../rewards';

export const scene = popup(
  { width: 640, height: 930, title: '进度奖励' },
  element(
    'Panel',
    { var: 'strip', x: 44, y: 84, width: 552, height: 74, direction: 'horizontal' },
    windowTabs('tab', ['太清仙境', '元始魔境', '通天凡境', '一气圣境'], { y: 10, width: 146 }),
  ),
  ...inOnePlace(rewardList('list', { y: 166, height: 730 }), emptyMark('imgEmpty', { centerX: 0, y: 380 })),
);
