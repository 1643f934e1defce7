import { element } from '../../../../../../src/engine/scene/builder';
import { pageTitle } from '../../../../assistants';
import { box, brush, label, list, view } from '../../../../frames';
import { upTo } from '../../../../hints';

export const scene = view(
  ...pageTitle('特权'),
  box({ var: 'box', left: 0, right: 0, top: 192, bottom: 0 }),
  list(
    { var: 'tabList', x: 24, y: 100, width: 672, height: 80, spaceX: 12, repeatY: 1, direction: 'horizontal' },
    box(
      { width: 216, height: 80 },
      element('Button', { name: 'imgIcon', centerX: 0, centerY: 0, stateNum: 2 }),
      upTo(
        '特权',
        label('', { name: 'txtName', x: 72, y: 26, width: 130, align: 'center', font: brush, fontSize: 32 }),
      ),
    ),
  ),
);
