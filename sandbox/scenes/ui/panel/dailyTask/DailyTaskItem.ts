import { box, html, image, ink, label, part } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = part(
  628,
  148,
  image('ui/com/dailyTask/frame_ri.png', { var: 'imgBg', sizeGrid: '24,24,24,24', width: 628, height: 148 }),
  upTo('完成三个悬赏任务并收取奖励', label('', { var: 'txtDesc', x: 24, y: 14, width: 330, height: 30, fit: true })),
  label('活跃', { x: 370, y: 14 }),
  upTo('+100', label('', { var: 'txtLiveness', x: 416, y: 14, color: ink.title })),
  upTo('1000/1000', html({ var: 'txtProgress', x: 476, y: 14, width: 128, align: 'center', fit: true })),
  slotRow('grids', 5, { x: 20, y: 54, scaleX: 0.56, scaleY: 0.56 }),
  box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 462, y: 62 }),
);
