import { ink, label, row, tappable } from '../../../frames';
import { head } from '../../../heroes';
import { upTo } from '../../../hints';

export const scene = row(
  274,
  131,
  head({ var: 'head', x: 12, y: 8, scaleX: 0.82, scaleY: 0.82 }),
  label('战力', { x: 132, y: 24, fontSize: 20, color: ink.faint }),
  upTo('128888888', label('', { var: 'txtPower', x: 132, y: 50, width: 130, fit: true })),
  tappable({ var: 'btnLook', skin: 'ui/com/common/cm_btn_fangda.png', x: 216, y: 78, width: 42, height: 42 }),
);
