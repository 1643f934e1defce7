import { element } from '../../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { title: '通关奖励', width: 640, height: 900 },
    element(
      'List',
      { var: 'list', x: 40, y: 104, width: 560, height: 746, spaceY: 8 },
      element('Box', {
        ...{ runtime: 'module/yunying/huodong/shenmiao/ShenmiaoLevelRewardItem', width: 560, height: 146 },
      }),
    ),
  ),
);
