import { eventPage, timeLine } from '../../../../../days';
import { button, frame, html, label, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { packList } from '../../../../../shops';

export const scene = eventPage(
  '至尊特惠',
  'ui/cn/fuli/tehui/bg1.jpg',
  timeLine(),
  frame('tip', { x: 24, y: 146, width: 672, height: 128 }),
  upTo(
    '超值礼包，每日可重置一次',
    html({ var: 'txtDesc', x: 48, y: 162, width: 430, height: 42, fit: true, align: 'center', color: pale.title }),
  ),
  upTo(
    '再充值6480元获得重置次数',
    html({ var: 'txtNote', x: 48, y: 206, width: 430, align: 'center', color: pale.text }),
  ),
  upTo('剩余次数：10', label('', { var: 'txtLeft', x: 496, y: 162, width: 176, align: 'center', color: pale.text })),
  button('btnReset', '重置', { x: 509, y: 196 }, { small: true }),
  packList(282),
);
