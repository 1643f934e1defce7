import { lineInput } from '../../../../clans';
import { button, dialog, ink, label, view } from '../../../../frames';

export const scene = view(
  dialog(
    { title: '加入设置', width: 560, height: 340 },
    label('加入等级：', { x: 96, y: 140, fontSize: 26, color: ink.title }),
    lineInput('input', 180, { x: 240, y: 126 }, { restrict: '0-9', maxChars: 3 }),
    label('级', { x: 436, y: 140, fontSize: 26, color: ink.title }),
    button('btnNo', '取消', { x: 56, bottom: 40 }, { color: 'green' }),
    button('btnOK', '确定', { x: 298, bottom: 40 }),
  ),
);
