import { Image } from '../../engine/Image';
import type { Node } from '../../engine/node';

/** In ms. Longer than this no page waits for its background: it stands on plain ground until that comes. */
export const GROUND_MS = 500;

/** Whether a background in a view is still on its way: they are large, and the only pictures without clear parts. */
export function awaitsGround(node: Node | undefined): boolean {
  if (!node?.visible) return false;
  const isGround = node instanceof Image && node.skin.endsWith('.jpg');
  return (isGround && node.isComing) || node.children.some(awaitsGround);
}
