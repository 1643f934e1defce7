import type { Node } from '../node';

export type Axis = 'x' | 'y';

export interface Span {
  from: number;
  to: number;
}

/** What a node takes up of its parent along an axis, whichever way it is mirrored and wherever its pivot lies. */
export function spanOf(node: Node, axis: Axis): Span {
  const [position, pivot, scale, size] =
    axis === 'x' ? [node.x, node.pivotX, node.scaleX, node.width] : [node.y, node.pivotY, node.scaleY, node.height];
  const start = position - pivot * scale;
  const end = start + size * scale;
  return { from: Math.min(start, end), to: Math.max(start, end) };
}

/** How far the furthest of the nodes reaches. */
export function reachOf(nodes: readonly Node[], axis: Axis) {
  return nodes.reduce((furthest, node) => Math.max(furthest, spanOf(node, axis).to), 0);
}
