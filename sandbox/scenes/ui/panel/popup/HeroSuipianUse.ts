import { box, button, ink, label, list, popup } from '../../../frames';
import { itemHead } from '../../../items';

export const scene = popup(
  { width: 654, height: 802, title: '英雄精魄', titleName: 'txtTitle' },
  ...itemHead(574),
  label('', { var: 'txtTip', y: 236, centerX: 0, color: ink.title }),
  list(
    { var: 'list', x: 52, y: 272, width: 550, height: 320, spaceX: 10, spaceY: 4 },
    box({ runtime: 'module/popup/HeroCell', width: 130, height: 158 }),
  ),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, y: 604 }),
  button('btnBuy', '合成', { centerX: 0, y: 676 }),
);
