import { html, image, ink, label, list, popup, row } from '../../../../frames';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

const question = row(
  560,
  116,
  image('', { var: 'imgMark', x: 16, y: 38, width: 40, height: 40 }),
  upTo(
    '本轮哪个门派将夺得冠军？',
    label('', { var: 'txtQuestion', x: 66, y: 24, width: 380, height: 30, fit: true, fontSize: 24, color: ink.title }),
  ),
  upTo('已竞猜：逍遥九天阁主', label('', { var: 'txtAnswer', x: 66, y: 64, width: 380, height: 28, fit: true })),
  slot({ var: 'grid', x: 460, y: 16, scaleX: 0.76, scaleY: 0.76 }),
);

export const scene = popup(
  { width: 640, height: 820, title: '竞猜奖励' },
  upTo('本轮比赛结束后，奖励通过邮件发送', html({ var: 'txtNote', x: 60, y: 98, width: 520, align: 'center' })),
  list({ var: 'list', x: 40, y: 142, width: 560, height: 630, spaceY: 8 }, question),
);
