import { ink, label, list, popup, row } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotList } from '../../../../../items';

export const scene = popup(
  { width: 640, height: 900, title: '奖励预览' },
  list(
    { var: 'list', x: 40, y: 104, width: 560, height: 746, spaceY: 8, repeatX: 1 },
    row(
      560,
      178,
      upTo('第12天可选道具', label('', { name: 'txtDay', x: 24, y: 14, color: ink.title })),
      slotList('items', { name: 'items', x: 24, y: 50, width: 512, height: 112, repeatY: 1, direction: 'horizontal' }),
    ),
  ),
);
