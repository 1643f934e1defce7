import { element, script } from '../../../../../src/engine/scene/builder';
import { hostPage, redDot } from '../../../assistants';
import { box, brush } from '../../../frames';

const tabs = ['法宝阁', '天宝炼星', '天尊宝库'].map((label, index) =>
  element(
    'Button',
    { label, labelFont: brush, labelSize: 30, x: 109 + 152 * index, width: 146, height: 66 },
    redDot('red', { x: 118, y: -6 }),
  ),
);

export const scene = hostPage(
  box({ var: 'tab', bottom: 24, width: 600, height: 66, mouseThrough: true }, ...tabs, script('module/comp/base/Tab')),
);
