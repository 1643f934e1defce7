import type { Image, Node } from '../../engine/ui';

/** From one joint to the next, along the upper edge. */
const STONE = 260;
/** A joint, and the lit edge beneath it. */
const lines = [
  [0, '#6a7569', 4],
  [4, '#94a091', 2],
] as const;

/**
 * Paves a node, for whoever stands where the tree has no picture of the ground. Beneath `pictures` that are all there, the
 * stones would only cost time.
 */
export function pave(ground: Node, width: number, height: number, pictures: readonly Image[] = []) {
  const { graphics } = ground;
  const clearIfWhole = () => pictures.every(({ isMissing }) => !isMissing) && graphics.clear();
  graphics.clear().rect(0, 0, width, height, '#7f8a7c');
  const shift = 2 * height;
  for (let x = -shift; x < width; x += STONE) {
    for (const [y, color, thickness] of lines) {
      graphics.line(x, y, x + shift, y + height, color, thickness);
      graphics.line(x + shift, y, x, y + height, color, thickness);
    }
  }
  if (!pictures.length) return;
  for (const picture of pictures) picture.on('loaded', clearIfWhole);
  clearIfWhole();
}
