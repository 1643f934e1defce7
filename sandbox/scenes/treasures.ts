import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { brush, image, label, pale } from './frames';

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
  element(
    'List',
    { var: 'list', width: 540, spaceY: 8, repeatX: 1, ...props },
    element('Box', { runtime: 'module/fabao/TreasureLevelRow', width: 540, height: 130 }),
  );
