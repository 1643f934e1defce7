import type { AimInfo, BuyLibaoInfo, DiscountLibao, SevenDayTargetTag } from '../../../net/wire/records';
import { CLAIMED, claimableFirst, READY } from '../../comp/feature/claims';

/** What a day offers: targets, packs for jade and packs for money. */
export type TargetRow =
  | ({ kind: 'aim' } & Pick<AimInfo, keyof AimInfo>)
  | ({ kind: 'discount' } & Pick<DiscountLibao, keyof DiscountLibao>)
  | ({ kind: 'money' } & Pick<BuyLibaoInfo, keyof BuyLibaoInfo>);

const isFree = (row: TargetRow) => row.kind === 'discount' && row.newPrice === 0;
const isFinished = (row: TargetRow) => (row.kind === 'aim' ? row.state === CLAIMED : row.leftCnt === 0);
const byID = (one: TargetRow, other: TargetRow) => one.id - other.id;
const unfinishedFirst = (one: TargetRow, other: TargetRow) =>
  Number(isFinished(one)) - Number(isFinished(other)) || byID(one, other);

/** Below 0 if the one comes before the other. */
export function compare(one: TargetRow, other: TargetRow): number {
  if (one.kind === 'aim' && other.kind === 'aim') return claimableFirst(one, other) || byID(one, other);
  if (one.kind !== 'aim' && other.kind !== 'aim') return unfinishedFirst(one, other);
  if (one.kind !== 'aim') return -compare(other, one);
  if (!isFree(other)) return unfinishedFirst(one, other);
  return one.state === READY ? byID(one, other) : 1;
}

/**
 * Puts the rows in order, pair by pair. Where the pairs go round in a ring, the row that the fewest others want to be
 * before comes first, and what remains is in order again.
 */
export function inOrder(rows: readonly TargetRow[]): TargetRow[] {
  const waiting = [...rows].sort(byID);
  const ordered: TargetRow[] = [];
  while (waiting.length) {
    const before = waiting.map((row) => waiting.filter((other) => other !== row && compare(other, row) < 0).length);
    ordered.push(...waiting.splice(before.indexOf(Math.min(...before)), 1));
  }
  return ordered;
}

export function rowsOf({ aims, libaos, buyLibaos }: SevenDayTargetTag): TargetRow[] {
  return inOrder([
    ...aims.map((aim) => ({ ...aim, kind: 'aim' as const })),
    ...libaos.map((pack) => ({ ...pack, kind: 'discount' as const })),
    ...buyLibaos.map((pack) => ({ ...pack, kind: 'money' as const })),
  ]);
}
