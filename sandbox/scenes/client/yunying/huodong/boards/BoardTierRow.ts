import { box, frame, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = part(
  560,
  124,
  frame('row', { var: 'imgGround', width: 560, height: 124 }),
  box({ var: 'rank', runtime: 'module/comp/rank/RankNum', x: 24, y: 26, width: 70, height: 71 }),
  upTo('累计充值达到100000元', label('', { var: 'txtNeed', x: 130, y: 14, width: 400, fontSize: 20 })),
  slotRow('grids', 6, { x: 130, y: 44, scaleX: 0.58, scaleY: 0.58 }),
);
