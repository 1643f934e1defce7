import { element } from '../../../../../../src/engine/scene/builder';
import { pageTitle } from '../../../../assistants';
import { brush, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = view(
  ...pageTitle('特权'),
  element('Box', { var: 'box', left: 0, right: 0, top: 206, bottom: 0 }),
  element(
    'List',
    { var: 'tabList', x: 40, y: 100, width: 640, height: 100, spaceX: 16, repeatY: 1, direction: 'horizontal' },
    element(
      'Box',
      { width: 200, height: 100 },
      image('', { name: 'imgIcon', width: 200, height: 96 }),
      image('ui/com/common/cm_select_yuan.png', { name: 'spSelect', width: 200, height: 96, sizeGrid: '40,40,40,40' }),
      upTo(
        '特权',
        label('', {
          ...{ name: 'txtName', y: 60, width: 200, align: 'center', font: brush, fontSize: 28, color: pale.title },
          ...{ stroke: 3, strokeColor: '#3a2a1c' },
        }),
      ),
    ),
  ),
);
