import { element } from '../../../../../src/engine/scene/builder';
import { button, dialog, html, ink, view } from '../../../frames';
import { inOnePlace } from '../../../hints';

export const scene = view(
  dialog(
    { width: 600, height: 440, title: '提示', titleName: 'txtTitle' },
    html({ var: 'txt', x: 70, y: 92 }),
    element('CheckBox', {
      var: 'ckbNone',
      skin: 'ui/com/common/cm_checkbox.png',
      label: '不再提示',
      labelSize: 22,
      labelColors: ink.text,
      centerX: 0,
      y: 264,
    }),
    ...inOnePlace(
      [button('btnNo', '取消', { x: 72, y: 320 }, { color: 'green' }), button('btnYes', '确定', { x: 322, y: 320 })],
      button('btnOK', '确定', { centerX: 0, y: 320 }),
    ),
  ),
);
