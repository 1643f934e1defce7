import { button, label, popup } from '../../../../frames';
import { attrLines } from '../../../../heroes';
import { costRow } from '../../../../items';

export const scene = popup(
  { width: 600, height: 480, title: '突破' },
  label('突破后属性提升', { centerX: 0, y: 108 }),
  attrLines('attrs', { x: 80, y: 160, height: 120 }),
  costRow('cost', { centerX: 0, y: 308, width: 270 }),
  button('btnOk', '突破', { centerX: 0, y: 366, width: 206, height: 74 }),
);
