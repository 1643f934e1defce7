import { timeLine } from '../../../../../days';
import { box, button, frame, image, label, pale, view } from '../../../../../frames';
import { boughtMark, paidHeading, passWindow } from '../../../../../funds';
import { inOnePlace } from '../../../../../hints';
import { amount } from '../../../../../shops';

export const scene = view(
  image('res/image/com/huodong/supremacy/bg/1.png', { var: 'imgBg', width: 720, height: 1740, centerX: 0, centerY: 0 }),
  timeLine(22),
  ...inOnePlace(
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 180, y: 440 }),
    image('res/image/cn/huodong/supremacy/font/1.png', { var: 'imgTitle', x: 286, y: 355, width: 420, height: 90 }),
    [
      amount('num', { x: 545, y: 80 }),
      label('活跃度', { x: 456, y: 88, color: pale.title, stroke: 3, strokeColor: '#3a2a1c' }),
      frame('strip', { x: 400, y: 300, width: 320, height: 40 }),
      label('完成任务提升活跃度', { x: 400, y: 308, width: 320, align: 'center', color: pale.text }),
    ],
  ),
  ...passWindow(460, '活跃度', paidHeading('至尊奖励', 500, 'txtPaid')),
  ...inOnePlace(button('btnUnlock', '解锁至尊', { centerX: 0, bottom: 14 }), boughtMark({ centerX: 0, bottom: 14 })),
);
