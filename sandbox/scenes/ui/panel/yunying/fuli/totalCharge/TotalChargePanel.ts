import { pageTitle } from '../../../../../assistants';
import { timeLine } from '../../../../../days';
import { box, brush, frame, label, list, pale, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';

export const scene = view(
  ...pageTitle('每日累充'),
  frame('tip', { x: 24, y: 104, width: 672, height: 110 }),
  upTo(
    '今日累充：12800',
    label('', {
      var: 'txtTotal',
      y: 122,
      width: 600,
      x: 60,
      align: 'center',
      font: brush,
      fontSize: 34,
      color: pale.title,
    }),
  ),
  timeLine(172),
  frame('window', { x: 8, width: 704, top: 226, bottom: 10 }),
  list(
    { var: 'list', x: 46, width: 628, top: 272, bottom: 48, spaceX: 28, spaceY: 28, repeatX: 2 },
    box({ runtime: 'module/yunying/fuli/totalCharge/ChargeTier', width: 300, height: 156 }),
  ),
);
