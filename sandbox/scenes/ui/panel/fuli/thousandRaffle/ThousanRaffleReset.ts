import { box, button, html, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slotRow } from '../../../../items';

export const scene = popup(
  { title: '重置召唤', width: 640, height: 460 },
  box({ x: 40, y: 120, width: 560, height: 110 }, slotRow('items', 4, { centerX: 0 })),
  upTo(
    '（召唤的结果保留,抽奖次数重置,活动终身限购一次）',
    html({ var: 'txtNote', x: 30, y: 266, width: 580, align: 'center' }),
  ),
  button('btnBuy', '648元', { centerX: 0, y: 334 }),
);
