import { element } from '../../../../../../../src/engine/scene/builder';
import { rowList } from '../../../../../arenas';
import { closeHint, dialog, label, view } from '../../../../../frames';
import { inOnePlace, upTo } from '../../../../../hints';
import { slot } from '../../../../../items';
import { windowTabs } from '../../../../../rewards';

const tierRow = 'module/comp/contest/TierRow';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 960, title: '排行奖励', titleName: 'txtTitle' },
    windowTabs('tab', ['奖励预览', '排行奖励'], { y: 96, centerX: 0 }),
    ...inOnePlace(
      [
        rowList('list', tierRow, 104, { y: 168, height: 598 }),
        element(
          'Box',
          { var: 'boxOwn', x: 40, y: 782, width: 560, height: 136 },
          label('我的排名', { x: 8 }),
          element('Box', { var: 'own', runtime: tierRow, y: 32, width: 560, height: 104 }),
        ),
      ],
      element(
        'List',
        { var: 'prizes', x: 62, y: 176, width: 516, height: 740, spaceX: 25, spaceY: 8, repeatX: 4 },
        element(
          'Box',
          { width: 110, height: 150 },
          slot({ name: 'grid' }),
          upTo('12.34%', label('', { name: 'txtRate', y: 116, width: 110, align: 'center', fontSize: 20 })),
        ),
      ),
    ),
  ),
);
