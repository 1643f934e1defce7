/*
 * Sets out item widgets of several kinds on a plain 672 by 1390 board at fixed places. Pieces with
 * a module of their own come in by runtime path, while the need row reuses the imported NeedItem
 * scene, so a change to that scene shows here too. The tip frame is listed before the item view
 * that lies on it, since later children cover earlier ones.
 */
import { withProps } from '../../../../src/engine/scene/builder';
import { box, frame, part } from '../../frames';
import { costRow, itemView, slotList, slotRow } from '../../items';
import { scene as needItem } from '../panel/comp/item/NeedItem';

/**
 * Takes the full runtime path and gives no size, unlike the boxes of other scenes that set width
 * and height.
 */
const widget = (name: string, runtime: string, x: number, y: number) => box({ var: name, runtime, x, y });

/** What shows items, as scenes use it. */
export const scene = part(
  672,
  1390,
  frame('row', { width: 672, height: 1390 }),
  widget('jade', 'module/comp/item/ItemNum', 40, 24),
  widget('gold', 'module/comp/item/ItemNum', 230, 24),
  widget('draws', 'module/comp/item/ItemNum', 420, 24),
  withProps(needItem, { var: 'need', x: 40, y: 90 }),
  costRow('costs', { x: 40, y: 140 }),
  costRow('costs2', { x: 40, y: 196 }),
  slotRow('row', 5, { x: 26, y: 264 }),
  slotRow('prices', 3, { x: 26, y: 396 }),
  widget('block', 'module/comp/grid/Line2Grids', 430, 396),
  widget('place1', 'module/comp/grid/FabaoGrid', 40, 600),
  widget('place2', 'module/comp/grid/FabaoGrid', 170, 600),
  widget('place3', 'module/comp/grid/FabaoGrid', 300, 600),
  slotList('list', { x: 30, y: 730, width: 620, height: 260, spaceX: 16 }),
  frame('tip', { x: 26, y: 1010, width: 420, height: 360 }),
  itemView('view', { x: 46, y: 1034 }),
  widget('stick', 'module/comp/joystick/Joystick', 430, 640),
);
