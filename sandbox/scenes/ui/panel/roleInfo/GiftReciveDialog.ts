import { element } from '../../../../../src/engine/scene/builder';
import { pageTitle } from '../../../assistants';
import { box, brush, button, frame, ink, label, view } from '../../../frames';

export const scene = view(
  ...pageTitle('福利码'),
  box(
    { centerX: 0, y: 300, width: 600, height: 360 },
    frame('window', { width: 600, height: 360 }),
    label('点击下方输入福利码', { y: 70, width: 600, align: 'center', font: brush, fontSize: 30, color: ink.title }),
    frame('field', { x: 60, y: 134, width: 480, height: 64 }),
    element('TextInput', {
      ...{ var: 'input', x: 80, y: 134, width: 440, height: 64, valign: 'middle', fontSize: 26, color: '#fff3d6' },
      ...{ prompt: '请输入福利码', promptColor: '#a39a88' },
    }),
    button('btnGet', '领取', { x: 197, y: 236 }),
  ),
);
