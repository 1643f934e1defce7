import { element } from '../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../frames';
import { itemHead } from '../../../items';

export const scene = view(
  closeHint(),
  dialog(
    { width: 640, height: 666, title: '获取途径', titleName: 'txtTitle' },
    ...itemHead(),
    element(
      'List',
      { var: 'list', x: 55, y: 240, width: 530, height: 374, spaceY: 10 },
      element('Box', { runtime: 'module/popup/GetWayRow', width: 530, height: 86 }),
    ),
  ),
);
