import { box, frame, label, pale, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

const line = { y: 0, fontSize: 20, color: pale.text };

export const scene = part(
  330,
  124,
  frame('tip', { var: 'imgBg', width: 330, height: 124 }),
  ...inOnePlace(
    box(
      { var: 'boxTop', y: 42, width: 330, height: 30 },
      label('', { var: 'txtRank', x: 18, ...line, width: 44, color: '#f0b861' }),
      label('', { var: 'txtName', x: 62, ...line, width: 140, fit: true }),
      upTo('1980层', label('', { var: 'txtReached', x: 206, ...line, width: 100, align: 'right' })),
    ),
    box(
      { var: 'boxOwn', y: 80, width: 330, height: 30 },
      ...inOnePlace(
        upTo('我的排名：未上榜', label('', { var: 'txtOwn', x: 18, ...line })),
        upTo('1888', label('', { var: 'txtOwnRank', x: 120, ...line })),
      ),
      upTo('1980层', label('', { var: 'txtOwnReached', x: 206, ...line, width: 100, align: 'right' })),
    ),
  ),
);
