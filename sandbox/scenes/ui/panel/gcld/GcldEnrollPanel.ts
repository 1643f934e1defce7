import { brush, button, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { slotRow } from '../../../items';

export const scene = popup(
  { width: 640, height: 760, title: '涿鹿之战' },
  image('ui/com/gcld/bg_baoming.jpg', { x: 40, y: 96, width: 560, height: 260 }),
  label('活动时间', { x: 190, y: 378, color: ink.faint }),
  upTo('28号-30号', label('', { var: 'txtDays', x: 296, y: 378 })),
  label('四方阵营，逐鹿天下', { centerX: 0, y: 424, font: brush, fontSize: 28, color: ink.title }),
  slotRow('rewards', 4, { centerX: 0, y: 480, scaleX: 0.84, scaleY: 0.84 }),
  button('btnGo', '报名', { centerX: 0, y: 620 }),
);
