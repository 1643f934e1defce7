import { element } from '../../../../../src/engine/scene/builder';
import { box, button, frame, ink, label, popup, tickBox } from '../../../frames';

const volume = (kind: 'Music' | 'Sound', text: string, y: number) => [
  frame('row', { x: 44, y, width: 592, height: 92 }),
  tickBox(`ckb${kind}`, text, { x: 66, y: y + 24, labelSize: 26 }),
  box({
    ...{ var: `step${kind}`, runtime: 'module/comp/numberStepper/NumberStepper' },
    ...{ x: 172, y: y + 13, width: 460, height: 66 },
  }),
];

const choice = (name: string, text: string, y: number) => [
  frame('row', { x: 44, y, width: 592, height: 76 }),
  label(text, { x: 70, y: y + 24, fontSize: 26, color: ink.title }),
  element('RadioGroup', {
    ...{ var: name, x: 320, y: y + 18, skin: 'client/com/common/cm_checkbox.png' },
    ...{ space: 50, labels: '显示,隐藏', labelSize: 24, labelColors: ink.text },
  }),
];

export const scene = popup(
  { width: 680, height: 740, title: '设置' },
  ...volume('Music', '音乐', 100),
  ...volume('Sound', '音效', 200),
  ...choice('rdoVip', '仙班标识', 310),
  ...choice('rdoPower', '画面', 394),
  ...choice('rdoNumbers', '战斗数字', 478),
  element('Button', {
    var: 'btnPrivacy',
    label: '隐私政策',
    labelSize: 20,
    labelColors: '#4f6c91',
    ...{ centerX: 0, y: 564, width: 160, height: 36 },
  }),
  button('btnDefault', '默认', { x: 110, y: 612 }, { color: 'green' }),
  button('btnSave', '保存', { x: 364, y: 612 }),
);
