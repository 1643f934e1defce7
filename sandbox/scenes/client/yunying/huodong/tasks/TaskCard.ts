import { box, frame, html, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

const middle = { x: 10, width: 190, align: 'center' } as const;

export const scene = part(
  210,
  292,
  frame('row', { var: 'imgBg', width: 210, height: 292 }),
  upTo(
    '完成三个悬赏任务并收取奖励',
    html({ var: 'txtDesc', y: 14, height: 52, fontSize: 20, color: ink.title, ...middle }),
  ),
  upTo('1000/1000', html({ var: 'txtCount', y: 76, fontSize: 20, ...middle })),
  slotRow('items', 2, { x: 10, y: 116, scaleX: 0.8, scaleY: 0.8 }),
  upTo('每日', label('', { var: 'txtFlag', x: 160, y: 76, width: 40, fontSize: 18, color: '#b04a3a' })),
  box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 30, y: 216 }),
);
