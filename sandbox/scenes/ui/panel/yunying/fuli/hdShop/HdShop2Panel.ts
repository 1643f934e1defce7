import { eventPage, timeLine } from '../../../../../days';
import { box } from '../../../../../frames';
import { amount, packList } from '../../../../../shops';

export const scene = eventPage(
  '活动商店',
  'ui/cn/fuli/hdShop/bg1.jpg',
  timeLine(),
  amount('num', { x: 545, y: 142 }),
  box({ var: 'btnBox', x: 30, y: 140, width: 10, height: 10, visible: false }),
  packList(194),
);
