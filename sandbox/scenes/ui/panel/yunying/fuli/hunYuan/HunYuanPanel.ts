import { pageTitle } from '../../../../../assistants';
import { timeLine } from '../../../../../days';
import { brush, button, frame, label, pale, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { rewardList } from '../../../../../rewards';

export const scene = view(
  ...pageTitle('混元礼'),
  frame('tip', { x: 24, y: 104, width: 672, height: 130 }),
  label('当前战力', { x: 56, y: 140, font: brush, fontSize: 28, color: pale.title }),
  upTo(
    '1286.5万',
    label('', { var: 'txtPower', x: 190, y: 132, width: 250, font: brush, fontSize: 44, color: '#f0b861' }),
  ),
  button('btnGo', '前往完成', { x: 472, y: 122 }),
  timeLine(196),
  frame('window', { x: 8, width: 704, top: 276, bottom: 10 }),
  rewardList('list', { x: 56, width: 610, top: 320, bottom: 50 }),
);
