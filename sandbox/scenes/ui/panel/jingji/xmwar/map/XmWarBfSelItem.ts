import { image, ink, label, row } from '../../../../../frames';
import { headRow } from '../../../../../heroes';
import { upTo } from '../../../../../hints';
import { roleHead } from '../../../../../people';

export const scene = row(
  560,
  164,
  image('ui/com/common/cm_select.png', {
    var: 'imgOn',
    width: 560,
    height: 164,
    sizeGrid: '24,24,24,24',
    mouseEnabled: false,
  }),
  roleHead('head', 96, { x: 12, y: 10 }),
  label('', { var: 'txtName', x: 118, y: 14, width: 180, height: 30, fontSize: 24, color: ink.title }),
  upTo('128888888', label('', { var: 'txtPower', x: 118, y: 46, width: 160, fontSize: 20 })),
  upTo(
    '复活中:23时59分',
    label('', { var: 'txtState', x: 310, y: 18, width: 230, align: 'right', fontSize: 20, fit: true }),
  ),
  headRow('team', 8, { x: 118, y: 78, scaleX: 0.5, scaleY: 0.5 }),
);
