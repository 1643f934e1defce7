import { box, brush, button, frame, image, ink, label, view } from '../../../frames';
import { upTo } from '../../../hints';
import { roleHead } from '../../../people';

export const scene = view(
  box(
    { var: 'box', x: 360, y: 250, width: 620, height: 130, pivotX: 310, pivotY: 65 },
    frame('tip', { x: -8, y: -8, width: 636, height: 146 }),
    image('ui/com/dailyTask/frame_ri.png', { var: 'imgBg', sizeGrid: '24,24,24,24', width: 620, height: 130 }),
    roleHead('head', 104, { x: 18, y: 12 }),
    label('日常任务已完成', { var: 'txtTitle', x: 138, y: 26, font: brush, fontSize: 30, color: ink.title }),
    upTo('完成三个悬赏任务并收取奖励', label('', { var: 'txtDesc', x: 138, y: 72, width: 300, height: 30, fit: true })),
    button('btnGo', '前往', { x: 448, y: 36 }, { small: true }),
  ),
);
