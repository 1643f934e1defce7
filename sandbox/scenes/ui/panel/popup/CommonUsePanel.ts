import { box, brush, button, image, ink, label, popup } from '../../../frames';

export const scene = popup(
  { width: 600, height: 550, title: '选择数量', titleName: 'txtTitle' },
  box(
    { var: 'item', width: 110, height: 110, centerX: 0, y: 100 },
    image('', { var: 'itemBg', width: 110, height: 110 }),
    image('', { var: 'itemIcon' }),
  ),
  label('', { var: 'txtName', y: 222, centerX: 0, font: brush, fontSize: 28, color: ink.title }),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, y: 276 }),
  box(
    { var: 'boxGet', width: 190, height: 44, centerX: 0, y: 364 },
    label('获得', { height: 44, valign: 'middle', fontSize: 24, color: ink.faint }),
    image('', { var: 'imgGetIcon', x: 58, y: -6, scaleX: 0.5, scaleY: 0.5 }),
    label('', { var: 'txtGetCnt', x: 120, height: 44, valign: 'middle', fontSize: 26, color: ink.text }),
  ),
  button('btnBuy', '使用', { centerX: 0, y: 430 }),
);
