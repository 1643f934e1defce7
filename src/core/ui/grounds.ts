import { Image } from '../../engine/Image';
import type { Node } from '../../engine/node';

/** Whether a background in a view is still on its way: they are large, and the only pictures without clear parts. */
export function awaitsGround(node: Node | undefined): boolean {
  if (!node?.visible) return false;
  if (node instanceof Image && !node.texture && node.skin.endsWith('.jpg')) return true;
  return node.children.some(awaitsGround);
}
