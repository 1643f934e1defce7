import { button, dialog, html, tickBox, view } from '../../../frames';
import { inOnePlace } from '../../../hints';

export const scene = view(
  dialog(
    { width: 600, height: 440, title: '提示', titleName: 'txtTitle' },
    html({ var: 'txt', x: 70, y: 92 }),
    tickBox('ckbNone', '不再提示', { centerX: 0, y: 264 }),
    ...inOnePlace(
      [button('btnNo', '取消', { x: 72, y: 320 }, { color: 'green' }), button('btnYes', '确定', { x: 322, y: 320 })],
      button('btnOK', '确定', { centerX: 0, y: 320 }),
    ),
  ),
);
