import { element } from '../../../../../src/engine/scene/builder';
import { button, closeHint, dialog, ink, label, view } from '../../../frames';
import { itemHead } from '../../../items';

export const scene = view(
  closeHint(),
  dialog(
    { width: 654, height: 802, title: '英雄精魄', titleName: 'txtTitle' },
    ...itemHead(574),
    label('', { var: 'txtTip', y: 236, centerX: 0, color: ink.title }),
    element(
      'List',
      { var: 'list', x: 52, y: 272, width: 550, height: 320, spaceX: 10, spaceY: 4 },
      element('Box', { runtime: 'module/popup/HeroCell', width: 130, height: 158 }),
    ),
    element('Box', { var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, y: 604 }),
    button('btnBuy', '合成', { centerX: 0, y: 676 }),
  ),
);
