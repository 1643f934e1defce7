import { button, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = popup(
  { width: 640, height: 600, title: '巅峰赛', titleName: 'txtTitle' },
  upTo('12月28日 - 12月31日', label('', { var: 'txtSpan', y: 100, centerX: 0, fontSize: 24, color: ink.title })),
  upTo('100:59:59', label('', { var: 'txtTime', y: 140, centerX: 0, fontSize: 24, color: ink.text })),
  upTo(
    '参与比赛和竞猜可获得丰厚奖励',
    label('', { var: 'txtDesc', x: 60, y: 190, width: 520, align: 'center', wordWrap: true }),
  ),
  label('丰厚奖励', { y: 262, centerX: 0, fontSize: 24, color: ink.title }),
  slotRow('grids', 6, { y: 330, centerX: 0, scaleX: 0.7, scaleY: 0.7 }),
  button('btnGo', '立即前往', { y: 476, centerX: 0 }),
);
