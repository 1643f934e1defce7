import { button, dialog, label, view } from '../../../../../frames';
import { slot } from '../../../../../items';

export const scene = view(
  dialog(
    { width: 600, height: 440, title: '珍宝确认' },
    slot({ var: 'slot', x: 245, y: 110 }),
    label('该珍宝下次必得，是否确认选择？', { y: 254, width: 600, align: 'center', fontSize: 24 }),
    button('btnNo', '取消', { x: 72, y: 320 }, { color: 'green' }),
    button('btnYes', '确定', { x: 322, y: 320 }),
  ),
);
