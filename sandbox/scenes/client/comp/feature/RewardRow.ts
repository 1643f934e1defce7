import { box, frame, html, part } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = part(
  560,
  146,
  frame('row', { var: 'imgBg', width: 560, height: 146 }),
  upTo('通关浮屠塔1980层（1979/1980）', html({ var: 'txtTitle', x: 22, y: 12, width: 510 })),
  slotRow('grids', 6, { x: 18, y: 46, scaleX: 0.56, scaleY: 0.56 }),
  box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 392, y: 62 }),
);
