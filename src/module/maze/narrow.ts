import type { List } from '../../engine/ui';

/** Makes a list with few entries as wide as they are, so that they stand in the middle. `full` is its width for many. */
export function narrow(list: List, full: number) {
  const width = list.cellOf(0)?.width;
  list.width = width ? Math.min(full, list.array.length * (width + list.spaceX) - list.spaceX) : full;
}
