import { frame, image, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';

export const scene = part(
  680,
  149,
  frame('row', { x: 180, y: 5, width: 496, height: 139 }),
  ...inOnePlace(
    image('', { var: 'imgMark', x: 91, y: 77 }),
    upTo(
      '1980',
      label('', {
        var: 'txtValue',
        y: 60,
        width: 150,
        align: 'center',
        fontSize: 26,
        stroke: 3,
        fit: true,
      }),
    ),
  ),
  slot({ var: 'free', x: 216, y: 20 }),
  slot({ var: 'paid1', x: 402, y: 20 }),
  slot({ var: 'paid2', x: 532, y: 20 }),
);
