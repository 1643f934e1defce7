import { element } from '../../../../../src/engine/scene/builder';
import { button, frame, popup } from '../../../frames';

export const scene = popup(
  { width: 640, height: 540, title: '反馈' },
  frame('row', { x: 48, y: 100, width: 544, height: 300 }),
  element('TextInput', {
    ...{ var: 'input', x: 70, y: 120, width: 500, height: 260, multiline: true, maxChars: 100 },
    ...{ fontSize: 24, leading: 8, color: '#3f3a33', promptColor: '#9a9386' },
  }),
  button('btnOK', '提交', { centerX: 0, y: 420 }),
);
