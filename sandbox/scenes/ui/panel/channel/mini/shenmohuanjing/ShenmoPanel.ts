/*
 * Places ten level signs along a path over the map, one for each pair of x and y in places.
 */
import { box, page } from '../../../../../frames';

/** The way up, from the lower left. */
const places = [
  [110, 1080],
  [330, 1010],
  [520, 920],
  [360, 810],
  [150, 740],
  [300, 620],
  [500, 540],
  [330, 430],
  [140, 340],
  [330, 220],
];

/**
 * Signs are created in the order of places, so reordering the pairs changes which child stands
 * where.
 */
export const scene = page(
  { title: '神魔幻境', ground: 'ui/com/copy/shenmo/bg.jpg' },
  box(
    { var: 'boxLevels', width: 720, height: 1280, centerY: 0 },
    ...places.map(([x, y]) =>
      box({ runtime: 'module/channel/mini/shenmo/ShenmoSignItem', x, y, width: 150, height: 110 }),
    ),
  ),
);
