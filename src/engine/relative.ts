import type { Node } from './node';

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

/** Puts a node where its distances want it; two opposite ones stretch it. */
export function place(node: Node, relative: Relative) {
  const { parent } = node;
  if (!parent) return;
  const { left, right, top, bottom, centerX, centerY } = relative;
  if (left !== undefined && right !== undefined) {
    node.width = Math.max(0, (parent.width - left - right) / Math.abs(node.scaleX || 1));
  }
  if (top !== undefined && bottom !== undefined) {
    node.height = Math.max(0, (parent.height - top - bottom) / Math.abs(node.scaleY || 1));
  }
  const x = startOf(parent.width, node.width * Math.abs(node.scaleX), left, right, centerX);
  if (x !== undefined) node.x = x - nearEdge(node.width, node.pivotX, node.scaleX);
  const y = startOf(parent.height, node.height * Math.abs(node.scaleY), top, bottom, centerY);
  if (y !== undefined) node.y = y - nearEdge(node.height, node.pivotY, node.scaleY);
}
