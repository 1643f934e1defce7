import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';
import { windowTabs } from '../../../../rewards';

export const scene = view(
  closeHint(),
  dialog(
    { title: '争锋成就', width: 640, height: 880 },
    windowTabs('tab', ['击败对手', '门派胜场'], { x: 140, y: 92 }),
    element(
      'List',
      { var: 'list', x: 40, y: 162, width: 560, height: 670, spaceY: 8 },
      element('Box', { runtime: 'module/clan/clanBattle/CBChengJiuItem', width: 560, height: 146 }),
    ),
  ),
);
