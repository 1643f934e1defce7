/** The entry on which a draw from 0 to 1 falls, if each takes as much room as it weighs. */
export function pickByWeight<Entry extends { readonly weight: number }>(entries: readonly Entry[], draw: number) {
  const target = draw * entries.reduce((sum, { weight }) => sum + weight, 0);
  let sum = 0;
  return entries.find(({ weight }) => {
    sum += weight;
    return sum >= target;
  });
}
