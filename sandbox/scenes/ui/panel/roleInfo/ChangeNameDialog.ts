import { element } from '../../../../../src/engine/scene/builder';
import { button, frame, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';
import { signButton } from '../../../people';

export const scene = popup(
  { width: 600, height: 400, title: '改名' },
  frame('row', { x: 70, y: 116, width: 380, height: 70 }),
  element('TextInput', {
    ...{ var: 'input', x: 90, y: 116, width: 340, height: 70, maxChars: 14, align: 'center' },
    ...{ fontSize: 30, color: '#3f3a33', prompt: '请输入新的名称', promptColor: '#9a9386' },
  }),
  signButton('btnDice', 'ui/com/roleInfo/btn_refresh.png', 64, { x: 466, y: 119 }),
  label('消耗', { x: 214, y: 218, fontSize: 24, color: ink.faint }),
  image('', { var: 'imgCost', x: 274, y: 206, width: 50, height: 50 }),
  upTo('x1000', label('', { var: 'txtCost', x: 332, y: 218, fontSize: 24 })),
  button('btnOK', '确定', { centerX: 0, y: 284 }),
);
