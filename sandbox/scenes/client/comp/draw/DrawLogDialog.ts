import { element } from '../../../../../src/engine/scene/builder';
import { dialogTabs } from '../../../contests';
import { closeHint, dialog, view } from '../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { title: '奖励记录', titleName: 'txtTitle', width: 660, height: 900 },
    dialogTabs(['我的记录', '全服记录']),
    element('Box', { var: 'boxLog', x: 48, y: 170, width: 564, height: 676 }),
  ),
);
