import { element } from '../../../../../../../src/engine/scene/builder';
import { rankRewards } from '../../../../../arenas';
import { label } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { slot } from '../../../../../items';

export const scene = rankRewards({
  tabs: ['奖励预览', '排行奖励'],
  more: [
    element(
      'List',
      { var: 'prizes', x: 60, y: 176, width: 520, height: 740, spaceX: 26, spaceY: 8, repeatX: 4 },
      element(
        'Box',
        { width: 110, height: 150 },
        slot({ name: 'grid' }),
        upTo('12.34%', label('', { name: 'txtRate', y: 116, width: 110, align: 'center', fontSize: 20 })),
      ),
    ),
  ],
});
