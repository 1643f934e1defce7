import type { Box, Size } from './box';

/** Distances that tie a node to its parent's edges or middle. */
export interface Relative {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
}

/** Where a node's near edge lies from its position, whichever way it is mirrored. */
function nearEdge(size: number, pivot: number, scale: number) {
  return Math.min(-pivot * scale, (size - pivot) * scale);
}

function startOf(space: number, extent: number, near?: number, far?: number, center?: number) {
  if (center !== undefined) return (space - extent) / 2 + center;
  if (near !== undefined) return near;
  return far === undefined ? undefined : space - far - extent;
}

/** Puts a box where its distances to the edges of a room want it; two opposite ones stretch it. */
export function place(box: Box, room: Size, relative: Relative) {
  const { left, right, top, bottom, centerX, centerY } = relative;
  if (left !== undefined && right !== undefined) {
    box.width = Math.max(0, (room.width - left - right) / Math.abs(box.scaleX || 1));
  }
  if (top !== undefined && bottom !== undefined) {
    box.height = Math.max(0, (room.height - top - bottom) / Math.abs(box.scaleY || 1));
  }
  const x = startOf(room.width, box.width * Math.abs(box.scaleX), left, right, centerX);
  if (x !== undefined) box.x = x - nearEdge(box.width, box.pivotX, box.scaleX);
  const y = startOf(room.height, box.height * Math.abs(box.scaleY), top, bottom, centerY);
  if (y !== undefined) box.y = y - nearEdge(box.height, box.pivotY, box.scaleY);
}
