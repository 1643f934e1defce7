/** From 0 to 1, softly, as `value` goes from one bound to the other. */
export function rise(value: number, from: number, to: number): number {
  const way = Math.max(0, Math.min((value - from) / (to - from), 1));
  return way * way * (3 - 2 * way);
}
