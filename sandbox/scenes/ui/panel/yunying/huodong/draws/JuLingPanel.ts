import { timeLine } from '../../../../../days';
import { box, button, frame, html } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slotRow } from '../../../../../items';
import { amount } from '../../../../../shops';
import { eventScreen } from '../../../../../wheels';

const text =
  '※ 活动期间，聚灵（含快速聚灵）有概率掉落【灵珠碎片】，可在限时兑换中使用【灵珠碎片】兑换超值奖励。<br/>※ 活动结束后，【灵珠碎片】将会回收。';

export const scene = eventScreen(
  '聚灵奇遇',
  timeLine(),
  amount('numCost', { x: 24, y: 150 }),
  frame('row', { x: 40, centerY: 130, width: 640, height: 420 }),
  box(
    { x: 40, centerY: 130, width: 640, height: 420 },
    box({ x: 30, y: 36, width: 580, height: 110 }, slotRow('items', 5, { centerX: 0, scaleX: 0.9, scaleY: 0.9 })),
    upTo(text, html({ var: 'txtDesc', x: 40, y: 170, width: 560, lineHeight: 34 })),
  ),
  button('btnGo', '前往聚灵', { centerX: 0, bottom: 140 }),
);
