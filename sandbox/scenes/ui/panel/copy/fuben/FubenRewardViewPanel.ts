import { image, popup } from '../../../../frames';
import { rewardList, windowTabs } from '../../../../rewards';

export const scene = popup(
  { width: 640, height: 930, title: '首通奖励' },
  windowTabs('chapterTab', ['云栈', '黄风', '流沙', '五庄', '白虎', '平顶'], { x: 47, y: 94, width: 91 }),
  rewardList('list', { y: 164, height: 730 }),
  image('ui/cn/fuben/img_quanbutongguan.png', { var: 'imgCleared', centerX: 0, y: 440, width: 264, height: 72 }),
);
