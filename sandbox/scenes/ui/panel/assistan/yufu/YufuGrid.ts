import { redDot } from '../../../../assistants';
import { brush, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box } from '../../../../roots';

export const scene = part(
  230,
  140,
  image('', { var: 'imgBg', width: 220, height: 130, y: 5 }),
  box(
    'box',
    { x: 30, y: 20, width: 160, height: 100 },
    image('', { var: 'imgIcon', width: 96, height: 96 }),
    upTo(
      '12阶\n100级',
      label('', {
        ...{ var: 'txtLv', x: 82, y: 14, width: 74, height: 70, align: 'center', valign: 'middle' },
        ...{ font: brush, fontSize: 22, leading: 8, color: '#6b4a2b' },
      }),
    ),
  ),
  redDot('red', { x: 194, y: 2 }),
);
