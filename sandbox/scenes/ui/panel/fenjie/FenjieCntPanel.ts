import { box, brush, button, ink, label, popup } from '../../../frames';
import { slot } from '../../../items';

export const scene = popup(
  { width: 600, height: 480, title: '分解数量', titleName: 'txtTitle' },
  slot({ var: 'grid', centerX: 0, y: 100 }),
  label('', { var: 'txtName', y: 222, centerX: 0, font: brush, fontSize: 28, color: ink.title }),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, y: 276 }),
  button('btnBuy', '确定', { centerX: 0, y: 366 }),
);
