import { label, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { upTo } from '../../../../hints';
import { slot } from '../../../../items';

export const scene = part(
  120,
  144,
  head({ var: '_head', x: 3, scaleX: 0.88, scaleY: 0.88 }),
  slot({ var: '_grid', x: 10, y: 7, scaleX: 0.9, scaleY: 0.9 }),
  upTo(
    '九转还魂金丹',
    label('', { var: 'txtName', y: 118, width: 120, fontSize: 20, color: '#626470', align: 'center' }),
  ),
);
