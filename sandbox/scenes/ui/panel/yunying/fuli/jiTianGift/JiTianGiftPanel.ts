import { pageTitle } from '../../../../../assistants';
import { ladder } from '../../../../../days';
import { brush, button, frame, label, pale, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = view(
  ...pageTitle('积天礼'),
  frame('tip', { x: 24, y: 104, width: 672, height: 110 }),
  upTo(
    '已累充：28/30天',
    label('', { var: 'txtDays', x: 56, y: 142, width: 390, font: brush, fontSize: 32, color: pale.title }),
  ),
  button('btnPay', '前往充值', { x: 472, y: 122 }),
  ...ladder(226),
);
