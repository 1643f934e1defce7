import { box, brush, button, image, ink, label, popup } from '../../../frames';
import { slot } from '../../../items';

const WIDTH = 600;

/** What it costs: a word, the other item and a number. */
const price = (text: string, icon: string, name: string, x: number, y: number) => [
  label(text, { x, y, height: 40, valign: 'middle', fontSize: 24, color: ink.faint }),
  image('', { var: icon, x: x + 62, y: y - 8, scaleX: 0.5, scaleY: 0.5 }),
  label('', { var: name, x: x + 122, y, height: 40, valign: 'middle', fontSize: 26, color: ink.text }),
];

export const scene = popup(
  { width: WIDTH, height: 550, title: '购买', titleName: 'txtTitle' },
  slot({ var: 'item', x: 70, y: 108 }),
  label('', { var: 'txtName', x: 206, y: 116, font: brush, fontSize: 30, color: ink.title }),
  ...price('单价', 'iconNeed1', 'txtPri', 206, 170),
  box({ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper', centerX: 0, y: 262 }),
  ...price('总价', 'iconNeed2', 'txtTotalPri1', 206, 350),
  button('btnBuy', '购买', { centerX: 0, y: 430 }),
);
