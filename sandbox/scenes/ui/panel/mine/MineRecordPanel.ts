import { box, popup } from '../../../frames';
import { windowTabs } from '../../../rewards';

export const scene = popup(
  { width: 660, height: 860, title: '记录' },
  windowTabs('tab', ['炼丹记录', '夺取记录'], { centerX: 0, y: 92 }),
  box({ var: 'boxLog', x: 40, y: 166, width: 580, height: 640 }),
);
