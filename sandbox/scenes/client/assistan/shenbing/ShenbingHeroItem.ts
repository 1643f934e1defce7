import { frame, ink, label, part } from '../../../frames';
import { head } from '../../../heroes';
import { upTo } from '../../../hints';
import { box } from '../../../roots';

export const scene = part(
  135,
  176,
  head({ var: 'head' }),
  upTo(
    '混元圣尊',
    label('', { var: 'txtName', y: 146, width: 135, height: 28, align: 'center', color: ink.title, fit: true }),
  ),
  box(
    'boxOther',
    { x: 8, y: 54, width: 116, height: 32 },
    frame('field', { width: 116, height: 32 }),
    label('已携带', { y: 5, width: 116, align: 'center', fontSize: 20, color: '#ffe488' }),
  ),
);
