import { getBitBool } from '../../core/bits';
import { BagModel } from '../../data/BagModel';
import type { AttrPair, ItemData } from '../../net/wire/records';
import { Gear, PLACES } from './Gear';

// The tabs of the forge, which are also the bits of their red dots
export const EQUIP = 0;
export const STRENGTHEN = 1;
export const DECOMPOSE = 2;

/** The tab that the forge opens with. Strengthening comes before equipment only where it alone calls the player. */
export function firstTab(wanted: number, redBits: number) {
  if (wanted === DECOMPOSE) return DECOMPOSE;
  return getBitBool(redBits, STRENGTHEN) && !getBitBool(redBits, EQUIP) ? STRENGTHEN : EQUIP;
}

/** Each flash of a run over the places comes so many ms after the one before. */
export const RUN_STEP_MS = 60;

const levelOf = ({ equip }: ItemData) => equip?.level ?? 0;

/** The better piece first. Power plays no part in it. */
export const byWorth = (a: ItemData, b: ItemData) => b.color - a.color || b.grade - a.grade || levelOf(b) - levelOf(a);

/** The best piece for a place. What is worn gives way only to a better one. */
export function bestOf(inBag: readonly ItemData[], worn: ItemData | undefined) {
  const [candidate] = [...inBag].sort(byWorth);
  if (!candidate || !worn) return candidate ?? worn;
  return byWorth(candidate, worn) < 0 ? candidate : worn;
}

const bestFor = (place: number) => bestOf(BagModel.getEquipsByPos(place), Gear.wornAt(place));

/** Whether the bag holds something better than what a place has. */
export const canImprove = (place: number) => Gear.isKnown && bestFor(place) !== Gear.wornAt(place);

/** The ids of the best pieces for all places; where nothing better is to be had, what is worn. */
export const bestOutfit = () => PLACES.map(bestFor).flatMap((piece) => (piece ? [piece.id] : []));

/** Whether a place calls the player to strengthen it, or to fill it at last. */
export function canStrengthen(place: number) {
  const strength = Gear.strengthAt(place);
  if (strength && !strength.equip && BagModel.getEquipsByPos(place).length > 0) return true;
  const cost = strength?.cost ?? [];
  return cost.length > 0 && cost.every((item) => BagModel.enough(item));
}

/** Adds up what many pieces give, the attributes in the order of their ids. */
export function sumAttrs(lists: readonly (readonly AttrPair[] | undefined)[]): AttrPair[] {
  const sums = new Map<number, number>();
  for (const { key, value } of lists.flatMap((list) => list ?? [])) sums.set(key, (sums.get(key) ?? 0) + value);
  return [...sums].sort(([a], [b]) => a - b).map(([key, value]) => ({ key, value }));
}

/**
 * The places that strengthening all with one key has gone through, from the first to the last and round the end of the
 * row. A run that ends where it began has gone round once. The last place may not have been reached.
 */
export function placesOfRun(start: number, end: number, isEndDone: boolean) {
  const count = PLACES.length;
  const length = end > start ? end - start : end - start + count;
  const run = Array.from({ length: length + 1 }, (_, step) => ((start - 1 + step) % count) + 1);
  return { flashes: isEndDone ? run : run.slice(0, -1), ms: RUN_STEP_MS * length };
}
