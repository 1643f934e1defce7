/*
 * Describes the result view of a hero's return: an effect box with the list of received items
 * declared after it.
 */
import { box, closeHint, list, view } from '../../../frames';

/**
 * The pivot 55, 60 is the middle of the 110 by 120 cell, so scaling a cell keeps its centre.
 */
export const scene = view(
  closeHint(),
  box(
    { width: 502, height: 300, x: 107, centerY: 9 },
    box({ var: 'spFx', y: -30 }),
    list(
      { var: 'list', width: 520, height: 300, spaceX: 20, spaceY: 14 },
      box({ runtime: 'module/comp/feature/EntryCell', width: 110, height: 120, pivotX: 55, pivotY: 60 }),
    ),
  ),
);
