import { element } from '../../../../../../src/engine/scene/builder';
import { label, row } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = row(
  560,
  104,
  ...inOnePlace(
    element('Box', { var: 'rank', runtime: 'module/comp/rank/RankNum', x: 24, y: 16, width: 70, height: 71 }),
    upTo(
      '第1001-2000名',
      label('', { var: 'txtText', fit: true, x: 10, y: 38, width: 104, height: 28, align: 'center', fontSize: 22 }),
    ),
  ),
  slotRow('grids', 6, { x: 126, y: 12, scaleX: 0.6, scaleY: 0.6 }),
);
