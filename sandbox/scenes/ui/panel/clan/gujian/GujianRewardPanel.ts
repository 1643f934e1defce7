import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';
import { windowTabs } from '../../../../rewards';

export const scene = view(
  closeHint(),
  dialog(
    { title: '', titleName: 'txtTitle', width: 712, height: 900 },
    windowTabs('tab', ['', '', '', '', ''], { x: 46, y: 92, width: 124 }),
    element(
      'List',
      { var: 'list', x: 76, y: 162, width: 560, height: 690, spaceY: 8 },
      element('Box', { runtime: 'module/clan/gujian/GujianRewardItem', width: 560, height: 146 }),
    ),
  ),
);
