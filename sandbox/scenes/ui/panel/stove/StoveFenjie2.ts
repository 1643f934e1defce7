import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, ink, label, view } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slotList } from '../../../items';

const plate = { skin: 'ui/com/common/cm_btn_hui2.png', sizeGrid: '20,46,20,46', width: 190, height: 50, labelSize: 22 };

/** Each lets the list show no better quality than its own. */
const menu = [
  ['全部品质', '#fff3d6'],
  ['圣品及以下', '#f0d27a'],
  ['绝品及以下', '#f29a90'],
  ['极品及以下', '#f0b27c'],
  ['卓品及以下', '#d9a9ea'],
  ['良品及以下', '#a6c4ee'],
];

export const scene = view(
  box({ var: 'tab', runtime: 'module/comp/TabExt', y: 92, width: 720, height: 80 }),
  frame('window', { left: 0, right: 0, top: 176, bottom: 112 }),
  label('选择要分解的装备', { x: 56, y: 216, font: brush, fontSize: 28, color: ink.title }),
  ...inOnePlace(
    slotList('list', { centerX: 0, width: 630, top: 276, bottom: 430 }),
    box(
      { var: 'boxEmpty', width: 400, height: 200, centerX: 0, top: 380 },
      image('ui/com/common/img_kongbai.png', { centerX: 0 }),
      label('这里空荡荡哎~', { centerX: 0, y: 176, fontSize: 24 }),
    ),
  ),
  frame('row', { left: 40, right: 40, bottom: 250, height: 168 }),
  ...inOnePlace(
    label('选中装备后，可在此预览分解所得', { centerX: 0, bottom: 322, color: ink.faint }),
    box(
      { var: 'boxReturns', centerX: 0, width: 620, bottom: 250, height: 168 },
      frame('row', { x: -10, width: 640, height: 168 }),
      label('分解可得', { x: 16, y: 12, color: ink.title }),
      slotList('returns', { y: 44, width: 600, height: 110, spaceX: 10, repeatY: 1 }),
    ),
  ),
  button('btnOneKey', '一键选择', { x: 110, bottom: 158 }, { color: 'green' }),
  button('btnDo', '分解', { x: 404, bottom: 158 }),
  element(
    'Button',
    { var: 'btnQuality', ...plate, x: 474, y: 208 },
    image('ui/com/common/cm_btn_jiantou_xia.png', {
      var: 'imgArrow',
      x: 164,
      y: 25,
      width: 26,
      height: 26,
      anchorX: 0.5,
      anchorY: 0.5,
      scaleY: -1,
    }),
  ),
  box(
    { var: 'boxQuality', x: 474, y: 262, width: 190, height: 324, visible: false },
    ...menu.map(([text, labelColors], index) =>
      element('Button', { ...plate, label: text, labelColors, y: 54 * index }),
    ),
  ),
);
