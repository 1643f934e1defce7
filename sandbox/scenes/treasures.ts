import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { redDot } from './assistants';
import { box, brush, button, html, image, label, list, pale } from './frames';
import { slot } from './items';

// What the screens of the treasures share.

/** Pictures one treasure, in the upper 340 pixels of a box on the ground of its quality. */
export const treasure = (width: number): SceneEntry[] => [
  image('ui/com/fabao/frame_fabaodi5.png', {
    ...{ var: 'imgGround', sizeGrid: '36,48,41,44', left: 0, right: 0, top: 0, bottom: 0 },
  }),
  image('', { var: 'imgArt', x: width / 2, y: 57, width: 220, height: 220, pivotX: 110 }),
  image('', { var: 'imgJob', x: 150, y: 304, width: 30, height: 30 }),
  label('', { var: 'txtName', x: 186, y: 300, font: brush, fontSize: 32, color: pale.title }),
  image('', { var: 'imgLimit', x: width - 110, y: 40 }),
];

/** What a treasure gives at each level. */
export const levelList = (props: Props) =>
  list(
    { var: 'list', width: 540, spaceY: 8, repeatX: 1, ...props },
    box({ runtime: 'module/fabao/TreasureLevelRow', width: 540, height: 130 }),
  );

const qualities = ['卓品法宝', '极品法宝', '绝品法宝', '圣品法宝'];

/** A tab for each quality. */
export const colorTabs = ({ width, ...props }: Props & { width: number }) =>
  box(
    { var: 'tab', width, height: 58, ...props },
    ...qualities.map((label, index) =>
      element(
        'Button',
        { label, labelFont: brush, labelSize: 28, x: (index * width) / 4, width: width / 4 - 6, height: 58 },
        redDot('red', { x: width / 4 - 34, y: -6 }),
      ),
    ),
    script('module/comp/base/Tab'),
  );

/** The parts of a `MaterialDialog`: pieces to choose, how many there are, and two buttons. */
export const materialParts = ({ y, height }: { y: number; height: number }) => [
  list({ var: 'list', x: 62, y, width: 536, height, repeatX: 4, spaceX: 32, spaceY: 24 }, slot({})),
  html({ var: 'txtCnt', x: 40, y: y + height + 24, width: 580, fontSize: 26, align: 'center' }),
  button('btnAll', '一键选择', { x: 90, y: y + height + 70 }, { color: 'green' }),
  button('btnOK', '确定', { x: 364, y: y + height + 70 }),
];
