import type { Node } from '../../../engine/ui';

/** Whether a page can be seen: neither it nor the host that holds it lies hidden beneath another one. */
export function isSeen(page: Node) {
  if (!page.onStage) return false;
  for (let node: Node | null = page; node; node = node.parent) if (!node.visible) return false;
  return true;
}
