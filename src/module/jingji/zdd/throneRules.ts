import { AttrSet } from '../../../data/AttrSet';
import type { AttrPair, ThroneInfo } from '../../../net/wire/records';

/** By the number of a seat: the first stands alone, two below it, three below those. */
const tiers = [0, 0, 1, 1, 2, 2, 2];
const tierOf = (id: number) => tiers[id] ?? 0;

export const urlSeat = (id: number) => `ui/com/zdd/zzz_img_beijing${tierOf(id)}.png`;

/** Whoever sits lower is smaller. */
const sizes = [
  { figure: 1, title: 1 },
  { figure: 7 / 9, title: 0.8 },
  { figure: 6 / 9, title: 0.7 },
];
export const sizeOf = (id: number) => sizes[tierOf(id)];

/** "攻击+120", line by line. */
export const attrLine = (attrs: readonly AttrPair[], index: number) =>
  attrs[index] ? AttrSet.toString(attrs[index]) : '';

/** The seat that the player holds; 0 for none. */
export const ownSeat = (seats: readonly ThroneInfo[], uuid: string) =>
  seats.find(({ ownerUuid }) => ownerUuid !== '' && ownerUuid === uuid)?.id ?? 0;

/**
 * The first place that waits for a protector, as seat and slot, for a player who neither holds a seat nor protects one.
 * Nobody protects a vacant seat.
 */
export function freePlace(seats: readonly ThroneInfo[], uuid: string) {
  const isTaken = ({ ownerUuid, hufaList }: ThroneInfo) =>
    ownerUuid === uuid || hufaList.some((role) => role.uuid === uuid);
  if (seats.some(isTaken)) return undefined;
  const seat = seats.findIndex(({ ownerUuid, hufaList, hufaCnt }) => ownerUuid !== '' && hufaList.length < hufaCnt);
  return seat < 0 ? undefined : { seat, slot: seats[seat].hufaList.length };
}
