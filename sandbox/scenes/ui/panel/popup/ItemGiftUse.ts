import { box, button, ink, label, popup } from '../../../frames';
import { itemCells, itemHead } from '../../../items';

export const scene = popup(
  { width: 640, height: 890, title: '使用', titleName: 'txtTitle' },
  ...itemHead(),
  label('', { var: 'txtTip', y: 240, centerX: 0, color: ink.title }),
  itemCells('list', { top: 280, bottom: 214 }),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, bottom: 130 }),
  button('btnBuy', '确定', { centerX: 0, bottom: 46 }),
);
