import { element, script } from '../../../../../../src/engine/scene/builder';
import { arrowRight, redDot } from '../../../../assistants';
import { box, brush, button, frame, image, label, pale, popup } from '../../../../frames';
import { slot, slotList } from '../../../../items';

const tabs = ['天枢', '瑶光', '玉衡', '开阳'].map((text, index) =>
  element(
    'Button',
    { label: text, labelFont: brush, labelSize: 26, x: 136 * index, width: 136, height: 50 },
    redDot('red', { x: 114, y: -6 }),
  ),
);

export const scene = popup(
  { width: 660, height: 920, title: '灵印合成' },
  frame('quietRow', { x: 58, y: 100, width: 544, height: 50 }),
  box({ var: 'tab', x: 58, y: 100, width: 544, height: 50 }, ...tabs, script('module/comp/base/Tab')),
  slotList('list', { x: 65, y: 176, width: 530, height: 250, spaceX: 30, spaceY: 20, repeatX: 4 }),
  frame('row', { x: 50, y: 446, width: 560, height: 400 }),
  box(
    { var: 'boxDetail', x: 50, y: 446, width: 560, height: 400 },
    slot({ var: 'gridMaterial', x: 120, y: 26 }),
    arrowRight('', { x: 258, y: 62 }),
    slot({ var: 'gridProduct', x: 330, y: 26 }),
    label('', { var: 'txtOwned', x: 110, y: 144, width: 130, align: 'center', fontSize: 24 }),
    box({
      ...{ var: 'numStep', runtime: 'module/comp/numberStepper/NumberStepper' },
      ...{ x: 50, y: 184, width: 460, height: 66 },
    }),
    frame('field', { x: 190, y: 264, width: 180, height: 40 }),
    image('', { var: 'imgCost', x: 200, y: 264, width: 40, height: 40 }),
    label('', { var: 'txtCost', x: 246, y: 272, fontSize: 24, color: pale.title }),
    button('btnQuick', '一键合成', { x: 62, y: 314 }, { color: 'green' }),
    button('btnDo', '合成', { x: 292, y: 314 }),
  ),
);
