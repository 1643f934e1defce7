/** The room for a list of what was won: up to four items stand in one row, in the middle; with more the list scrolls. */
export function listSize(count: number) {
  return { width: count > 3 ? 520 : 110 * count + 20 * (count - 1), height: count > 4 ? 300 : 140 };
}
