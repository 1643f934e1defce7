import { bettingPage } from '../../../contests';
import { image, label, pale } from '../../../frames';
import { upTo } from '../../../hints';

const bar = (name: string, skin: string, x: number) =>
  image(`ui/com/common/${skin}.png`, { var: name, x, y: 22, width: 169, height: 12, sizeGrid: '0,5,0,5' });

const share = (name: string, x: number, align: 'left' | 'right') =>
  upTo('支持率：100%', label('', { var: name, x, y: -6, width: 200, align, fontSize: 20, color: pale.text }));

/** Both sides have a bar; they meet where the bets are shared out. */
export const scene = bettingPage(
  [
    share('txtShare1', 191, 'left'),
    share('txtShare2', 329, 'right'),
    bar('imgBar', 'cm_progress', 191),
    bar('imgBar2', 'sjtj_progress_jiaxue', 360),
  ],
  { record: '竞猜奖励' },
);
