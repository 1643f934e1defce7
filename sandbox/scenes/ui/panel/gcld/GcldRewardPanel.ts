import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, html, ink, label, view } from '../../../frames';
import { windowTabs } from '../../../rewards';

const row = { runtime: 'module/comp/contest/TierRow', width: 560, height: 104 };

export const scene = view(
  closeHint(),
  dialog(
    { width: 690, height: 1000, title: '排行奖励' },
    windowTabs('tab', ['积分', '攻城', '杀敌'], { centerX: 0, y: 92 }),
    element(
      'List',
      { var: 'list', x: 65, y: 164, width: 560, height: 620, repeatX: 1, spaceY: 6 },
      element('Box', row),
    ),
    label('我的排名', { x: 56, y: 794, fontSize: 20, color: ink.faint }),
    element('Box', { var: 'own', x: 65, y: 822, ...row }),
    html({ var: 'txtNote', x: 60, y: 936, width: 570, align: 'center', fontSize: 20 }),
  ),
);
