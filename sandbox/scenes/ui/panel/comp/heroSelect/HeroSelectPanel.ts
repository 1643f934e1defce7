import { button, ink, label, popup } from '../../../../frames';
import { camps, headList } from '../../../../heroes';

export const scene = popup(
  { width: 680, height: 980, title: '选择英雄' },
  camps('camps', { y: -10, centerX: 0 }),
  headList('list', { x: 48, y: 184, width: 584, height: 576, repeatX: 4, spaceX: 21 }),
  label('', { var: 'txtDesc', y: 792, centerX: 0, fontSize: 20, color: ink.faint }),
  label('', { var: 'txtCnt', y: 822, centerX: 0, color: ink.text }),
  button('btnOK', '确定', { centerX: 0, y: 864 }),
);
