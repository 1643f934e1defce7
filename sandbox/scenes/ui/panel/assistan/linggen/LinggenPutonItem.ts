import { redDot } from '../../../../assistants';
import { frame, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box, root } from '../../../../roots';

export const scene = part(
  110,
  110,
  image('', { var: 'imgFrame', width: 110, height: 110 }),
  root('grid', {}),
  box(
    'boxLock',
    { y: 78, width: 110, height: 32 },
    frame('field', { width: 110, height: 32 }),
    upTo('12阶解锁', label('', { var: 'txtLock', y: 6, width: 110, align: 'center', fontSize: 19, color: '#e8d6a4' })),
  ),
  redDot('imgRed', { x: 88, y: -6 }),
);
