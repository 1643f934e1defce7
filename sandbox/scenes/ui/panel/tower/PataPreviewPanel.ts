import { box, button, frame, html, image, ink, label, popup } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slotRow } from '../../../items';
import { emptyMark, rewardList, windowTabs } from '../../../rewards';

export const scene = popup(
  { width: 640, height: 1010, title: '每日奖励', titleName: 'txtTitle' },
  windowTabs('tab', ['每日奖励', '进度奖励'], { x: 140, y: 92 }),
  ...inOnePlace(
    box(
      { var: 'boxDaily', y: 164, width: 640, height: 816 },
      rewardList('tiers', { height: 546 }),
      box(
        { var: 'boxOwn', x: 40, y: 566, width: 560, height: 230 },
        frame('quietRow', { width: 560, height: 230 }),
        upTo('通关1980层后开启每日奖励', label('', { var: 'txtFloor', x: 24, y: 18, fontSize: 28, color: ink.title })),
        slotRow('items', 4, { x: 22, y: 62, scaleX: 0.72, scaleY: 0.72 }),
        upTo('灵册加成+15%', html({ var: 'txtBonus', x: 350, y: 90, width: 200, fontSize: 24 })),
        ...inOnePlace(
          button('btnGet', '领取', { centerX: 0, y: 152 }),
          image('ui/cn/common/img_geted.png', { var: 'imgTaken', centerX: 0, y: 160 }),
        ),
      ),
    ),
    box({ var: 'boxProgress', y: 164, width: 640, height: 816 }, rewardList('floors', { height: 800 })),
    emptyMark('imgEmpty', { centerX: 0, centerY: 0 }),
  ),
);
