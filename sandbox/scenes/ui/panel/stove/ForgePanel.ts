import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, image, page } from '../../../frames';

const tabs = ['装备', '强化', '分解'];

export const scene = page(
  { title: '天工台', back: 'btnBack' },
  box({ var: 'boxPage', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  box(
    { var: 'tab', x: 124, bottom: 24, height: 62 },
    ...tabs.map((label, index) =>
      element(
        'Button',
        { label, labelFont: brush, labelSize: 30, x: index * 192, width: 184, height: 62 },
        image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 158, y: -6, visible: false }),
      ),
    ),
    script('module/comp/base/Tab'),
  ),
);
