/** The bar beside the countdown fills during the last two hours. */
const BAR_MS = 7_200_000;

/** How full it is with so many ms left. */
export const refreshShare = (left: number) => Math.max(0, 1 - left / BAR_MS);

/** What a refresh costs and, if there are several, how many can still be had. */
export function costCount(count: number, { used, most }: { used: number; most: number }) {
  return most > 1 ? `${count}（${Math.max(0, most - used)}/${most}）` : String(count);
}
