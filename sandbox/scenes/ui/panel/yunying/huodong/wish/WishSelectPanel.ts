import { button, html, popup } from '../../../../../frames';
import { headList } from '../../../../../heroes';

export const scene = popup(
  { width: 660, height: 860, title: '选择心愿英雄' },
  headList('list', { x: 50, y: 110, width: 560, height: 580, spaceY: 32 }),
  html({ var: 'txtCnt', x: 40, y: 706, width: 580, fontSize: 24, align: 'center' }),
  button('btnOK', '确定', { centerX: 0, y: 746 }),
);
