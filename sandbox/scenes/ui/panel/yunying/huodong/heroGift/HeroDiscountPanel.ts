import { timeLine } from '../../../../../days';
import { frame, label, page, pale } from '../../../../../frames';
import { heroStage, priceOrMark } from '../../../../../funds';
import { headList } from '../../../../../heroes';
import { slotList } from '../../../../../items';

export const scene = page(
  { title: '英雄特惠', back: 'btnBack', ground: 'res/image/com/fuli/eightDay/2.jpg' },
  timeLine(96),
  ...heroStage(620),
  headList('heads', { x: 30, y: 716, width: 660, height: 146, repeatY: 1, direction: 'horizontal' }),
  frame('tip', { x: 20, y: 876, width: 680, height: 156 }),
  slotList('items', { y: 898, width: 640, height: 110, repeatY: 1, direction: 'horizontal' }),
  ...priceOrMark({ centerX: 0, y: 1050 }),
  label('每个英雄终身限购一次', {
    y: 1132,
    width: 720,
    align: 'center',
    color: pale.title,
    stroke: 3,
    strokeColor: '#3a2a1c',
  }),
);
