import { Image } from '../../engine/Image';
import type { Node } from '../../engine/node';
import { textures } from '../../engine/textures';

/** Whether a background in a view is still on its way: they are large, and the only pictures without clear parts. */
export function awaitsGround(node: Node | undefined): boolean {
  if (!node?.visible) return false;
  const isGround = node instanceof Image && node.skin.endsWith('.jpg');
  if (isGround && (!node.texture || textures.isAway(node.texture))) return true;
  return node.children.some(awaitsGround);
}
