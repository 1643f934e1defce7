import type { FubenSaodangInfo } from '../../../net/wire/records';

type Row = Pick<FubenSaodangInfo, 'fubenID' | 'leftCnt' | 'hadBuyCnt'>;

/** What so many sweeps of a chapter cost: the free ones come first, and each bought one may be dearer than the last. */
export function costOf({ leftCnt, hadBuyCnt }: Row, count: number, prices: readonly number[]) {
  let cost = 0;
  for (let paid = 0; paid < count - leftCnt; paid++) cost += prices[hadBuyCnt + paid] ?? prices.at(-1) ?? 0;
  return cost;
}

/** The chapters that are to be swept, and how often each. */
export function chosenSweeps(rows: readonly Row[], counts: ReadonlyMap<number, number>) {
  const chosen = rows.filter(({ fubenID }) => (counts.get(fubenID) ?? 0) > 0).map(({ fubenID }) => fubenID);
  return { ids: chosen, counts: chosen.map((fubenID) => counts.get(fubenID) ?? 0) };
}
