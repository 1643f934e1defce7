/*
 * Lays out twelve places for items, each with a strip named boxSockets, in two blocks around a
 * central figure, above a list of heroes.
 */
import { box, image, tappable, view } from '../../../frames';
import { headList } from '../../../heroes';
import { slot } from '../../../items';

/**
 * Indexes 0 to 5 fill the left block and 6 to 11 the right, in rows of two: 9 gives x 466 + 124 =
 * 590 and y 150.
 */
const place = (index: number) =>
  box(
    { x: (index < 6 ? 16 : 466) + 124 * (index % 2), y: 150 * Math.floor((index % 6) / 2), width: 110, height: 142 },
    image('ui/com/stove/grid_bg.png', { width: 110, height: 110 }),
    slot({ name: 'grid' }),
    box({ name: 'boxSockets', y: 114, width: 110, height: 24 }),
  );

/**
 * The marker is a sibling of boxPlaces, not a child, so a place's y needs 180 added: place 9 is
 * marked at 590, 330.
 */
export const scene = view(
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 560 }),
  box({ var: 'boxPlaces', y: 180, width: 720, height: 442 }, ...Array.from({ length: 12 }, (_, at) => place(at))),
  box(
    { var: 'marker', y: 180, width: 110, height: 110, mouseThrough: true },
    image('ui/com/common/cm_select.png', { var: 'imgMarker', y: -2, width: 110, height: 110 }),
  ),
  tappable({ var: 'btnHelp', skin: 'ui/com/common/cm_btn_wenhao.png', x: 636, y: 632, width: 60, height: 60 }),
  headList('heroes', { x: 24, y: 700, width: 690, height: 292 }),
);
