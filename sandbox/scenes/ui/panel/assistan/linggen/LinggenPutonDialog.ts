import { element } from '../../../../../../src/engine/scene/builder';
import { image, list, popup } from '../../../../frames';
import { box, emptyMark } from '../../../../roots';

const slots = [0, 1, 2, 3, 4, 5].map((index) =>
  box(`slot${index + 1}`, {
    runtime: 'module/assistan/linggen/LinggenPutonItem',
    ...{ width: 110, height: 110, scaleX: 0.82, scaleY: 0.82, x: 56 + 99 * index, y: 104 },
  }),
);

export const scene = popup(
  { width: 700, height: 940, title: '灵根佩戴' },
  ...slots,
  image('ui/com/common/cm_select_lingyin.png', { var: 'imgSelect', x: 36, y: 84, width: 130, height: 130 }),
  list(
    { var: 'list', x: 48, y: 222, width: 604, height: 664, spaceY: 8, repeatX: 1 },
    element('Box', { runtime: 'module/assistan/linggen/LinggenPutonRow', width: 604, height: 146 }),
  ),
  emptyMark('暂无可佩戴的灵根', { x: 150, y: 500 }),
);
