import { rowList } from '../../../../../arenas';
import { box, label, list, popup } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { windowTabs } from '../../../../../rewards';

const tierRow = 'module/comp/contest/TierRow';

export const scene = popup(
  { width: 640, height: 960, title: '排行奖励', titleName: 'txtTitle' },
  windowTabs('tab', ['奖励预览', '排行奖励'], { y: 96, centerX: 0 }),
  ...inOnePlace(
    [
      rowList('list', tierRow, 104, { y: 168, height: 598 }),
      box(
        { var: 'boxOwn', x: 40, y: 782, width: 560, height: 136 },
        label('我的排名', { x: 8 }),
        box({ var: 'own', runtime: tierRow, y: 32, width: 560, height: 104 }),
      ),
    ],
    list(
      { var: 'prizes', x: 62, y: 176, width: 516, height: 740, spaceX: 25, spaceY: 8, repeatX: 4 },
      box(
        { width: 110, height: 150 },
        slot({ name: 'grid' }),
        upTo('12.34%', label('', { name: 'txtRate', y: 116, width: 110, align: 'center', fontSize: 20 })),
      ),
    ),
  ),
);
