import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';
import { emptyMark } from '../../../../rewards';

export const scene = view(
  closeHint(),
  dialog(
    { width: 700, height: 1040, title: '已获得增益' },
    element(
      'List',
      { var: 'list', x: 44, y: 100, width: 612, height: 896, repeatX: 4, spaceX: 12, spaceY: 12 },
      element('Box', {
        runtime: 'module/copy/qingshi/BigBattleBuffItem',
        width: 169,
        height: 513,
        scaleX: 0.85,
        scaleY: 0.85,
      }),
    ),
    emptyMark('boxEmpty', { centerX: 0, y: 400 }, '还没有获得增益'),
  ),
);
