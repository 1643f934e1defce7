import { element, script } from '../../../../../../src/engine/scene/builder';
import { redDot } from '../../../../assistants';
import { box, brush, popup } from '../../../../frames';

const tab = (label: string, index: number) =>
  element(
    'Button',
    { label, labelFont: brush, labelSize: 30, x: index * 206, width: 200, height: 62 },
    redDot('red', { x: 172 }),
  );

export const scene = popup(
  { width: 710, height: 1040, title: '推荐阵容', titleName: 'txtTitle' },
  box(
    { var: 'tab', x: 152, y: 96, width: 406, height: 62 },
    ...['推荐阵容', '热度英雄'].map(tab),
    script('module/comp/base/Tab'),
  ),
  box({ var: 'box', x: 36, y: 172, width: 638, height: 800 }),
);
