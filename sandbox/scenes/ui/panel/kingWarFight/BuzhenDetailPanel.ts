import { fighter, pageTabs } from '../../../contests';
import { box, brush, label, page, pale } from '../../../frames';
import { headRow } from '../../../heroes';

export const scene = page(
  { title: '预览阵营', back: 'btnBack', ground: 'ui/com/kingWarFight/bg_saichang_dusk.jpg' },
  pageTabs('tab', ['一', '二', '三'], 130, 120),
  box({ y: 210, width: 720, height: 100 }, ...fighter(1), ...fighter(2)),
  label('VS', { y: 226, centerX: 0, fontSize: 44, font: brush, color: '#e0a35a', stroke: 3 }),
  ...([1, 2] as const).map((side) =>
    box({
      ...{ var: `lineUp${side}`, runtime: 'module/comp/contest/LineUpView' },
      ...{ x: side === 1 ? 10 : 370, y: 400, width: 340, height: 330 },
    }),
  ),
  label('左方阵容', { x: 40, y: 790, color: pale.text }),
  headRow('team1', 6, { x: 40, y: 826, scaleX: 0.82, scaleY: 0.82 }),
  label('右方阵容', { x: 40, y: 960, color: pale.text }),
  headRow('team2', 6, { x: 40, y: 996, scaleX: 0.82, scaleY: 0.82 }),
);
