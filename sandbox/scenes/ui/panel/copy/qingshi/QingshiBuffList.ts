import { box, list, popup } from '../../../../frames';
import { emptyMark } from '../../../../rewards';

export const scene = popup(
  { width: 700, height: 1040, title: '已获得增益' },
  list(
    { var: 'list', x: 44, y: 100, width: 612, height: 896, repeatX: 4, spaceX: 12, spaceY: 12 },
    box({ runtime: 'module/copy/qingshi/BigBattleBuffItem', width: 169, height: 513, scaleX: 0.85, scaleY: 0.85 }),
  ),
  emptyMark('boxEmpty', { centerX: 0, y: 400 }, '还没有获得增益'),
);
