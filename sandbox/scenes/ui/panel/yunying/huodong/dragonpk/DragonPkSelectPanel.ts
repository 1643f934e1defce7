import { button, ink, label, popup } from '../../../../../frames';
import { headList } from '../../../../../heroes';
import { upTo } from '../../../../../hints';

export const scene = popup(
  { width: 660, height: 900, title: '打造阵容' },
  upTo('剩余资质点数：100/100', label('', { var: 'txtPoints', y: 98, width: 660, align: 'center', color: ink.text })),
  headList('heads', { x: 50, y: 144, width: 560, height: 620, spaceX: 12, spaceY: 10 }),
  button('btnOK', '确定', { y: 788, centerX: 0 }),
);
