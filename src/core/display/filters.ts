import type { ColorMatrix } from '../../engine/looks';

// Looks for a node's `filters`. Grey is a property of every node.

export const lightFilter: readonly ColorMatrix[] = [[1, 0, 0, 0.3, 0, 0, 1, 0, 0.3, 0, 0, 0, 1, 0.3, 0, 0, 0, 0, 1, 0]];
export const darkFilter: readonly ColorMatrix[] = [[0.4, 0, 0, 0, 0, 0, 0.4, 0, 0, 0, 0, 0, 0.4, 0, 0, 0, 0, 0, 1, 0]];

/** Paints every pixel in one colour, 0xRRGGBB, and leaves it as clear as it is. */
export function getColorFilter(color: number): readonly ColorMatrix[] {
  const [red, green, blue] = [color >> 16, (color >> 8) & 0xff, color & 0xff];
  return [[0, 0, 0, 0, red, 0, 0, 0, 0, green, 0, 0, 0, 0, blue, 0, 0, 0, 1, 0]];
}
