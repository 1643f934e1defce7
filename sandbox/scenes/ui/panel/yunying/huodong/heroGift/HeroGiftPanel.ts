import { timeLine } from '../../../../../days';
import { frame, ink, label, list, page } from '../../../../../frames';
import { heroStage, priceOrMark } from '../../../../../funds';
import { head } from '../../../../../heroes';
import { slotList } from '../../../../../items';

export const scene = page(
  { title: '祈福英雄礼', back: 'btnBack', ground: 'res/image/com/fuli/eightDay/1.jpg' },
  timeLine(96),
  ...heroStage(620),
  list(
    { var: 'heads', x: 30, y: 716, width: 660, height: 146, spaceX: 14, repeatY: 1, direction: 'horizontal' },
    head({}),
  ),
  frame('tip', { x: 20, y: 876, width: 680, height: 156 }),
  slotList('items', { y: 898, width: 640, height: 110, repeatY: 1, direction: 'horizontal' }),
  ...priceOrMark({ centerX: 0, y: 1050 }),
  label('每期仅能购买一次', { y: 1132, width: 720, align: 'center', color: ink.title }),
);
