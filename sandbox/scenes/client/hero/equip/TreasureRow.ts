import { box, brush, frame, html, ink, label, row } from '../../../frames';
import { upTo } from '../../../hints';

export const scene = row(
  600,
  130,
  box({ var: 'slot', runtime: 'module/comp/grid/FabaoGrid', width: 110, height: 110, x: 14, y: 10 }),
  label('', { var: 'txtName', x: 152, y: 14, width: 180, font: brush, fontSize: 28, color: ink.title, fit: true }),
  upTo('10/10', label('', { var: 'txtCount', x: 338, y: 18, width: 70, fontSize: 22 })),
  box(
    { var: 'boxMark', x: 420, y: 14, width: 166, height: 32 },
    frame('field', { width: 166, height: 32 }),
    upTo(
      '当前槽位预设',
      label('', {
        ...{ var: 'txtMark', x: 8, width: 150, height: 32, fontSize: 20, color: '#f4e9c7' },
        ...{ align: 'center', valign: 'middle', fit: true },
      }),
    ),
  ),
  upTo(
    '普通攻击有三成机会摄取敌方怒气三十点，并使其下回合造成的伤害减少百分之十五，持续两回合',
    html({ var: 'txtDesc', x: 152, y: 52, width: 428, height: 66, fontSize: 20, fit: true }),
  ),
);
