import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, label, list, pale, tappable } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { row, sideways } from '../../../sideways';

const tabs = ['强化', '洗炼'].map((text, index) =>
  element('Button', { label: text, labelFont: brush, labelSize: 30, y: 92 * index, width: 110, height: 84 }),
);

export const scene = sideways(
  image('ui/com/shouling/bg_shouling.jpg', { width: 1600, height: 720, centerX: 0 }),
  frame('tip', { x: 140, y: 40, width: 400, height: 640 }),
  frame('tip', { x: 556, y: 40, width: 704, height: 640 }),
  frame('tip', { x: 8, y: 104, width: 126, height: 208 }),
  box({ var: 'tab', x: 16, y: 120, width: 110, height: 180 }, ...tabs, script('module/comp/base/Tab')),
  ...inOnePlace(
    list(
      { var: 'list', x: 166, y: 66, width: 350, height: 500, repeatX: 3, spaceX: 10, spaceY: 10 },
      row('ShoulingGrid1', 110, 110),
    ),
    label('当前没有兽灵', { var: 'txtEmpty', x: 140, y: 290, width: 400, align: 'center', color: pale.faint }),
  ),
  upTo('套装|玄天', button('btnSuit', '套装|全部', { x: 164, y: 596, width: 190 }, { small: true, color: 'green' })),
  button('btnDecompose', '分解', { x: 368, y: 596 }, { small: true }),
  box({ var: 'boxPage', x: 558, y: 50, width: 700, height: 620, mouseThrough: true }),
  tappable({ var: 'btnClose', skin: 'ui/com/common/cm_btn_fanhui.png', x: 26, y: 606, width: 84, height: 84 }),
);
