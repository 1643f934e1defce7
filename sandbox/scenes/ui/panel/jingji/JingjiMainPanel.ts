/*
 * Builds a menu of eight tiles over a centred background. The table of places is mapped through
 * one tile builder, which picks its inner layout from the tile's size, and the results lie in a
 * scrollable panel. A tile's position in the table also picks its picture, so reordering the table
 * changes which picture goes where.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, frame, image, label, pale, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';

/** Where the tiles lie: x, y, width and height. All of them show above the menu. */
const places = [
  [20, 0, 274, 286],
  [304, 0, 396, 138],
  [304, 148, 396, 138],
  [20, 296, 680, 138],
  [20, 444, 397, 138],
  [427, 444, 273, 138],
  [20, 592, 338, 138],
  [368, 592, 332, 138],
] as const;

/**
 * Children carry a name rather than a var, as the same ones recur in each tile.
 */
function tile([x, y, width, height]: (typeof places)[number], index: number) {
  // True for the first tile (274) and the sixth (273).
  const isNarrow = width < 300;
  // True for the first tile alone, which has room for its rewards under the title.
  const isTall = height > 200;
  /** How large a reward is: beside the name there is little room on a small tile. */
  const size = isNarrow && !isTall ? 30 : 44;
  // Shared by both text lines. A property written after the spread overrides it, so txtRank's
  // shorter width must stay last: it ends at width - 90, just before imgKua at width - 84.
  const text = { x: 18, width: width - 36, height: 26, fit: true, fontSize: 19, stroke: 3, strokeColor: '#1d1a18' };
  // Rewards on a low tile end 14 from its right edge. The sixth tile has size 30, so three take 96
  // and start at 273 - 14 - 96 = 163.
  return box(
    { x, y, width, height },
    image(`ui/com/jingji/view${index}.png`, { name: 'bg', width, height }),
    frame('strip', { x: 6, y: height - 66, width: width - 12, height: 60 }),
    box(
      { name: 'spTitle', x: 18, y: 10, width: 200, height: 56 },
      ...inOnePlace(
        upTo('竞技', label('', { name: 'txt1', fontSize: 44, font: brush, color: pale.title, stroke: 4 })),
        upTo('场', label('', { name: 'txt2', x: 88, y: 15, fontSize: 30, font: brush, color: pale.title, stroke: 4 })),
      ),
    ),
    box(
      {
        name: 'spItem',
        x: isTall ? 18 : width - 14 - 3 * (size + 2),
        y: isTall ? 80 : 26,
        width: 3 * (size + 2),
        height: size,
      },
      ...[0, 1, 2].map((slot) => image('', { x: slot * (size + 2), width: size, height: size })),
    ),
    upTo(
      '我的排名：第12345名',
      label('', { name: 'txtRank', y: height - 62, color: pale.title, ...text, width: width - 108 }),
    ),
    upTo('距离赛季结束：12天23时', label('', { name: 'txtDesc', y: height - 36, color: pale.text, ...text })),
    image('ui/cn/jingji/kuafu.png', {
      name: 'imgKua',
      x: width - 84,
      y: height - 68,
      width: 70,
      height: 30,
      visible: false,
    }),
    image('ui/com/common/icon_lock.png', {
      name: 'imgSuo',
      x: width - 78,
      y: height - 62,
      width: 78,
      height: 78,
      visible: false,
    }),
    image('', { name: 'imgRed', y: 0, visible: false }),
  );
}

/**
 * The panel starts at 426 and its content is 854 high, so below a view height of 1280 the content
 * no longer fits and has to scroll.
 */
export const scene = view(
  image('ui/com/jingji/bg_jingji.jpg', { var: 'bg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  element(
    'Panel',
    { var: 'panel', width: 720, top: 426, bottom: 0 },
    box({ var: 'spImg', width: 720, height: 854 }, ...places.map(tile)),
  ),
);
