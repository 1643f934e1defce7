import { encounter } from '../../../encounters';
import { box, ink, label, list } from '../../../frames';
import { emptyMark } from '../../../rewards';

const note = { fontSize: 20, color: ink.faint, centerX: 0 };

export const scene = encounter(
  { width: 700, height: 1040, title: 'ui/cn/maze/font_zengyi.png' },
  list(
    { var: 'list', x: 38, y: 100, width: 624, height: 820, repeatX: 4, spaceX: 6, spaceY: 10 },
    box({ runtime: 'module/maze/MazeBuffItem', width: 151, height: 436 }),
  ),
  emptyMark('boxEmpty', { centerX: 0, y: 380 }, '暂无增益'),
  label('增益效果仅对本轮探索生效', { ...note, y: 942 }),
  label('且本次探索结束后，获得的增益效果会清空', { ...note, y: 970 }),
);
