import { box, html, ink, label, list, popup } from '../../../frames';
import { windowTabs } from '../../../rewards';

const row = { runtime: 'module/comp/contest/TierRow', width: 560, height: 104 };

export const scene = popup(
  { width: 690, height: 1000, title: '排行奖励' },
  windowTabs('tab', ['积分', '攻城', '杀敌'], { centerX: 0, y: 92 }),
  list({ var: 'list', x: 65, y: 164, width: 560, height: 620, repeatX: 1, spaceY: 6 }, box(row)),
  label('我的排名', { x: 56, y: 794, fontSize: 20, color: ink.faint }),
  box({ var: 'own', x: 65, y: 822, ...row }),
  html({ var: 'txtNote', x: 60, y: 936, width: 570, align: 'center', fontSize: 20 }),
);
