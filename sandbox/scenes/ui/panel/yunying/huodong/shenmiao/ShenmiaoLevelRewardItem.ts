import { box, frame, html, image, part } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';

export const scene = part(
  560,
  146,
  frame('row', { var: 'imgBg', width: 560, height: 146 }),
  image('ui/com/drawGift/icon_libao.png', { x: 14, y: 6, width: 34, height: 34 }),
  upTo('累计通关10局 (10/10)', html({ var: 'txtTitle', x: 56, y: 12, width: 480 })),
  slotRow('grids', 5, { x: 18, y: 46, scaleX: 0.56, scaleY: 0.56 }),
  box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 392, y: 62 }),
);
