import { box, list, popup } from '../../../frames';
import { itemHead } from '../../../items';

export const scene = popup(
  { width: 640, height: 666, title: '获取途径', titleName: 'txtTitle' },
  ...itemHead(),
  list(
    { var: 'list', x: 55, y: 240, width: 530, height: 374, spaceY: 10 },
    box({ runtime: 'module/popup/GetWayRow', width: 530, height: 86 }),
  ),
);
