import { box, brush, frame, ink, label, tappable, tickBox, view } from '../../../frames';
import { windowTabs } from '../../../rewards';

export const scene = view(
  box(
    { var: 'box', x: -10, width: 516, height: 1000, centerY: 0 },
    frame('window', { width: 516, height: 1000 }),
    label('战报', { width: 516, y: 34, align: 'center', font: brush, fontSize: 36, color: ink.title }),
    windowTabs('tab', ['个人', '战场', '调遣'], { x: 40, y: 92, width: 146 }),
    box({ var: 'boxLog', x: 40, y: 164, width: 440, height: 740 }),
    tickBox('ckbSwitch', '允许他人调遣', { x: 60, y: 920 }),
    tappable({ var: 'btnClose', skin: 'ui/com/common/cm_btn_fanhui.png', width: 64, height: 64, x: 424, y: 908 }),
  ),
);
