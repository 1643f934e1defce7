import { box, button, image, label, list, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { rewardList, windowTabs } from '../../../../rewards';

export const scene = popup(
  { width: 640, height: 1010, title: '每日奖励', titleName: 'txtTitle' },
  windowTabs('tab', ['每日奖励', '进度奖励'], { x: 140, y: 92 }),
  ...inOnePlace(
    box(
      { var: 'boxDaily', y: 164, width: 640, height: 816 },
      list(
        { var: 'sweeps', x: 40, width: 560, height: 690, spaceY: 8 },
        box({ runtime: 'module/copy/fuben/FubenSweepRow', width: 560, height: 220 }),
      ),
      label('合计', { x: 60, y: 736, fontSize: 24 }),
      image('res/image/com/item/102.png', { x: 116, y: 728, width: 44, height: 44 }),
      label('', { var: 'txtTotal', x: 168, y: 736, fontSize: 28 }),
      button('btnSweep', '一键扫荡', { x: 370, y: 712 }),
    ),
    box(
      { var: 'boxProgress', y: 164, width: 640, height: 816 },
      windowTabs('chapterTab', ['云栈', '黄风', '流沙', '五庄', '白虎', '平顶'], { x: 47, width: 91 }),
      rewardList('rewards', { y: 70, height: 730 }),
    ),
  ),
);
