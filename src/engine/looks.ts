import { ColorMatrixFilter, type ColorMatrix as PixiMatrix } from 'pixi.js';

/** Four rows R, G, B, A of five numbers: what each of R, G, B, A gives, and an offset in 0 to 255. */
export type ColorMatrix = readonly number[];

export const grayMatrix: ColorMatrix = [
  0.3086, 0.6094, 0.082, 0, 0, 0.3086, 0.6094, 0.082, 0, 0, 0.3086, 0.6094, 0.082, 0, 0, 0, 0, 0, 1, 0,
];

const filters = new WeakMap<ColorMatrix, ColorMatrixFilter>();

/** One filter object serves every node that has the same look. */
export function filterOf(matrix: ColorMatrix) {
  let filter = filters.get(matrix);
  if (!filter) {
    filter = new ColorMatrixFilter();
    filter.matrix = matrix.map((value, index) => (index % 5 === 4 ? value / 255 : value)) as unknown as PixiMatrix;
    filters.set(matrix, filter);
  }
  return filter;
}

/**
 * A matrix that only darkens the three colours is drawn as a tint, which children inherit for nothing: a fight
 * darkens a hundred figures at once. Gives no tint for any other matrix.
 */
export function tintOf(matrix: ColorMatrix): number | undefined {
  const scales = [matrix[0], matrix[6], matrix[12]];
  const plain = matrix.every((value, index) => value === 0 || index % 6 === 0);
  if (!plain || matrix[18] !== 1 || scales.some((scale) => scale < 0 || scale > 1)) return undefined;
  const [red, green, blue] = scales.map((scale) => Math.round(scale * 255));
  return red * 0x10000 + green * 0x100 + blue;
}
