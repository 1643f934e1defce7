import { box, popup } from '../../../../../frames';
import { windowTabs } from '../../../../../rewards';

export const scene = popup(
  { title: '战绩簿', width: 680, height: 900 },
  windowTabs('tab', ['门派战报', '个人战报'], { x: 160, y: 92 }),
  box({ var: 'boxLog', x: 40, y: 164, width: 600, height: 690 }),
);
