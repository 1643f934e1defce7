/*
 * Popup with a text field and a confirm button for renaming a plan.
 */
import { element } from '../../../../../../src/engine/scene/builder';
import { button, frame, ink, popup } from '../../../../frames';

/**
 * The input is inset by 20 on both sides of its frame, so typed text keeps off the border.
 */
export const scene = popup(
  { width: 560, height: 340, title: '修改方案名称' },
  frame('row', { x: 70, y: 116, width: 420, height: 64 }),
  element('TextInput', {
    ...{ var: 'input', prompt: '请输入新的名称', x: 90, y: 116, width: 380, height: 64 },
    ...{ fontSize: 26, color: ink.text, align: 'center' },
  }),
  button('btnOK', '确定', { centerX: 0, y: 216 }),
);
