import { timeLine } from '../../../../../days';
import { box, button, page } from '../../../../../frames';
import { boughtMark, paidHeading, passWindow } from '../../../../../funds';
import { inOnePlace } from '../../../../../hints';

export const scene = page(
  { title: '登录豪礼', back: 'btnBack', ground: 'res/image/com/fuli/eightDay/3.jpg' },
  ...inOnePlace(box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 480 }), timeLine(96)),
  ...passWindow(490, '登录天数', paidHeading('尊享好礼', 530)),
  ...inOnePlace(button('btnUnlock', '解锁壕礼', { centerX: 0, bottom: 18 }), boughtMark({ centerX: 0, bottom: 18 })),
);
