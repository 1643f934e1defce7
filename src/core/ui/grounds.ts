import { Image } from '../../engine/Image';
import type { Node } from '../../engine/node';

/** In ms. Longer than this no page waits for its background: it stands on plain ground until that comes. */
export const GROUND_MS = 500;

/** Backgrounds are large, and the only pictures without clear parts. */
function hasGround(node: Node | undefined, isMeant: (ground: Image) => boolean): boolean {
  if (!node?.visible) return false;
  if (node instanceof Image && node.skin.endsWith('.jpg') && isMeant(node)) return true;
  return node.children.some((child) => hasGround(child, isMeant));
}

/** Whether a background in a view is still on its way. */
export const awaitsGround = (view: Node | undefined) => hasGround(view, ({ isComing }) => isComing);

/** Whether plain ground stands in for one. */
export const lacksGround = (view: Node | undefined) => hasGround(view, ({ isMissing }) => isMissing);
