import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, image, ink, label, list, popup, row } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { slotRow } from '../../../../items';
import { windowTabs } from '../../../../rewards';

const star = (x: number, y: number) => image('ui/com/jiutian/star1.png', { x, y, width: 44, height: 44 });
const count = { font: brush, fontSize: 34, color: ink.title };

export const scene = popup(
  { width: 640, height: 1010, title: '每日奖励', titleName: 'txtTitle' },
  windowTabs('tab', ['每日奖励', '补星'], { x: 140, y: 92 }),
  ...inOnePlace(
    box(
      { var: 'boxDaily', y: 164, width: 640, height: 816 },
      list(
        { var: 'tiers', x: 40, width: 560, height: 600, spaceY: 8 },
        row(
          560,
          112,
          star(22, 34),
          label('', { name: 'txtNeed', x: 72, y: 36, ...count }),
          slotRow('items', 4, { name: 'items', x: 176, y: 16, scaleX: 0.72, scaleY: 0.72 }),
        ),
      ),
      ...inOnePlace(
        box(
          { var: 'boxOwn', x: 40, y: 620, width: 560, height: 172 },
          frame('quietRow', { width: 560, height: 172 }),
          label('我的星数', { x: 24, y: 16, color: ink.faint }),
          star(22, 72),
          label('', { var: 'txtNow', x: 72, y: 74, ...count }),
          slotRow('items', 4, { x: 146, y: 60, scaleX: 0.56, scaleY: 0.56 }),
          box({ var: 'claim', runtime: 'module/comp/feature/ClaimButton', x: 390, y: 62 }),
        ),
        label('点亮更多星星后可领取每日奖励', { var: 'txtEmpty', centerX: 0, y: 690, fontSize: 24, color: ink.faint }),
      ),
    ),
    element('Panel', { var: 'levels', x: 40, y: 164, width: 560, height: 800 }),
  ),
);
