import { redDot } from '../../../assistants';
import { box, brush, image, label, list, pale, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { amount } from '../../../shops';

export const scene = view(
  amount('num', { x: 545, y: 26 }),
  list(
    { var: 'tabList', x: 16, y: 14, width: 516, height: 66, spaceX: 4, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 168, height: 66 },
      ...inOnePlace(
        image('ui/com/common/cm_tab_yeqian1_2.png', { width: 168, height: 66 }),
        image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', width: 168, height: 66 }),
        upTo(
          '三十日基金',
          label('', {
            ...{ name: 'txtName', x: 10, y: 18, width: 148, align: 'center', font: brush, fontSize: 28 },
            ...{ color: pale.title, fit: true },
          }),
        ),
        redDot('', { name: 'red', x: 136, y: 0, visible: true }),
      ),
    ),
  ),
  box({ var: 'right', left: 0, right: 0, top: 86, bottom: 0 }),
);
