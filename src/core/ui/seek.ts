import type { Node } from '../../engine/node';

/** The nearest element of a name that the player may see. */
function nearest(root: Node, name: string): Node | undefined {
  for (let layer = root.children; layer.length; layer = layer.flatMap((node) => node.children)) {
    layer = layer.filter((node) => node.visible);
    const found = layer.find((node) => node.name === name);
    if (found) return found;
  }
  return undefined;
}

/** The element that a path means in a scene laid out another way: of its names those that are there lead to the last. */
export function seek(root: Node, path: string): Node | null {
  const names = path.split('/');
  const last = names.pop()!;
  const place = names.reduce((place, name) => nearest(place, name) ?? place, root);
  return nearest(place, last) ?? nearest(root, last) ?? null;
}
