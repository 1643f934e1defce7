import { box, frame, part } from '../../frames';
import { slotRow } from '../../items';

export const scene = part(
  600,
  172,
  frame('row', { y: 48, width: 600, height: 124 }),
  box({ var: 'row', runtime: 'module/comp/rank/RankRow', width: 600, height: 96 }),
  slotRow('rewards', 5, { x: 100, y: 100, scaleX: 0.6, scaleY: 0.6 }),
);
