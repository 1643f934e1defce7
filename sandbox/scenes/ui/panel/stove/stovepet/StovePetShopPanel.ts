import { element } from '../../../../../../src/engine/scene/builder';
import { closeHint, dialog, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  dialog(
    { title: '灵宠商店', titleName: 'txtTitle', width: 640, height: 920 },
    element('Box', { var: 'num', runtime: 'module/comp/item/ItemNum', x: 440, y: 96, width: 151, height: 39 }),
    element(
      'List',
      { var: 'list', x: 40, y: 150, width: 560, height: 720, spaceY: 8, repeatX: 1 },
      element('Box', { runtime: 'module/stove/stovepet/StovePetShopItem', width: 560, height: 146 }),
    ),
  ),
);
