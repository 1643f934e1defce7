import { brush, button, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = popup(
  { width: 640, height: 760, title: '天地激战' },
  image('ui/com/fierceWar/bg_ruchang.jpg', { x: 40, y: 96, width: 560, height: 260 }),
  label('活动时间', { x: 90, y: 378, color: ink.faint }),
  upTo('5月20日 12:00-5月22日 22:00', label('', { var: 'txtTime', x: 196, y: 378, width: 370 })),
  label('剩余时间', { x: 90, y: 416, color: ink.faint }),
  upTo('12天23时', label('', { var: 'txtLeft', x: 196, y: 416 })),
  label('参战奖励', { centerX: 0, y: 460, font: brush, fontSize: 26, color: ink.title }),
  slotRow('rewards', 4, { centerX: 0, y: 504, scaleX: 0.84, scaleY: 0.84 }),
  button('btnGo', '前往', { centerX: 0, y: 640 }),
);
