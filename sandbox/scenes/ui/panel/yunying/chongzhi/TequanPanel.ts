import { pageTitle } from '../../../../assistants';
import { box, brush, image, label, list, view } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = view(
  ...pageTitle('特权'),
  box({ var: 'box', left: 0, right: 0, top: 192, bottom: 0 }),
  list(
    { var: 'tabList', x: 24, y: 100, width: 672, height: 80, spaceX: 12, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 216, height: 80 },
      image('ui/com/common/cm_tab_yeqian1_2.png', { width: 216, height: 80 }),
      image('ui/com/common/cm_tab_yeqian1_1.png', { name: 'spSelect', width: 216, height: 80 }),
      image('', { name: 'imgIcon', x: 30, y: 12, width: 60, height: 60 }),
      upTo('特权', label('', { name: 'txtName', x: 98, y: 26, width: 90, align: 'center', font: brush, fontSize: 32 })),
    ),
  ),
);
