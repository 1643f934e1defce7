import { bracket, pageTabs, phaseBar } from '../../../../contests';
import { box, brush, image, label, pale, view } from '../../../../frames';

export const scene = view(
  phaseBar({ centerX: 0, y: 96 }),
  pageTabs('tab', ['仙家', '妖族', '众生'], 150, 180),
  image('', { var: 'imgZone', x: 200, y: 234, width: 320, height: 52 }),
  image('', { var: 'imgCamp', x: 236, y: 238, width: 44, height: 44 }),
  box({ var: 'boxTitle', x: 600, y: 270 }),
  label('仙家赛区', { var: 'txtZone', y: 244, centerX: 0, fontSize: 28, font: brush, color: pale.title }),
  bracket({ top: 300, bottom: 122 }),
);
