import { box, frame, html, ink, part } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = part(
  540,
  138,
  frame('row', { var: 'imgBg', width: 540, height: 138 }),
  upTo('完成三个悬赏任务并收取奖励（10/10）', html({ var: 'txtTitle', x: 20, y: 7, width: 500, color: ink.text })),
  slotRow('items', 4, { x: 18, y: 44, scaleX: 0.62, scaleY: 0.62 }),
  ...inOnePlace(
    box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 374, y: 60 }),
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', x: 374, y: 60 }),
  ),
);
