import { element, script } from '../../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../../assistants';
import { eventPage, timeLine } from '../../../../../days';
import { bar, box, button, frame, label, list, pale } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { amount } from '../../../../../shops';

const tiers = ['一重赏', '二重赏', '三重赏', '四重赏'].map((name, index) =>
  element(
    'Button',
    { label: name, labelSize: 26, x: 160 * index, width: 156, height: 56 },
    redDot('red', { name: 'red', x: 126, y: -6 }),
  ),
);

export const scene = eventPage(
  '龙宫兑换',
  'res/image/com/huodong/longgong/2.jpg',
  timeLine(),
  amount('numCost', { x: 30, y: 146 }),
  button('btnBounty', '每日悬赏', { x: 540, y: 138 }, { small: true, color: 'green' }),
  redDot('redBounty', { x: 668, y: 130 }),
  frame('strip', { x: 60, y: 216, width: 600, height: 158 }),
  slot({ var: 'big', x: 130, y: 240 }),
  box({ x: 300, y: 262, width: 192, height: 18 }, ...bar('imgBar', { width: 192, height: 18 })),
  upTo('6/6', label('', { var: 'txtCount', x: 504, y: 258, color: pale.title })),
  label('兑换全部奖励后可领取', { x: 300, y: 300, color: pale.text }),
  frame('window', { x: 8, width: 704, top: 388, bottom: 10 }),
  box({ var: 'tab', x: 42, y: 424, width: 640, height: 56 }, ...tiers, script('module/comp/base/Tab')),
  list(
    { var: 'list', x: 50, width: 620, top: 500, bottom: 48, spaceX: 10, spaceY: 12, repeatX: 3 },
    box({ runtime: 'module/yunying/huodong/longgong/LonggongExchangeCell', width: 200, height: 210 }),
  ),
);
