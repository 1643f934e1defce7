import { brush, image, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box, signButton } from '../../../../roots';

export const scene = part(
  720,
  252,
  image('', { var: 'imgTitle', x: 16, y: 8, width: 688, height: 52 }),
  upTo(
    '开天辟地',
    label('', { var: 'txtName', x: 250, y: 14, width: 138, height: 40, font: brush, fontSize: 32, fit: true }),
  ),
  upTo('（3/3）', label('', { var: 'txtCount', x: 392, y: 20, fontSize: 26, color: '#d8d0bd' })),
  signButton('btnSkill', 'chakan', { x: 636, y: 9 }),
  box('boxCards', { y: 72, width: 720, height: 160, mouseThrough: true }),
);
