import { BagModel } from '../../data/BagModel';
import type { FabaoLvInfo, ItemData } from '../../net/wire/records';

const { MAIN_ITEM, MAIN_FABAO, SUB_FABAOKUILEI } = BagModel;

/** An entry for each piece, so that every one can be chosen. */
const pieces = (item: ItemData, count = item.cnt): ItemData[] => Array(Math.max(0, count)).fill(item);

const isPuppet = ({ mainType, subType }: ItemData) => mainType === MAIN_ITEM && subType === SUB_FABAOKUILEI;
const treasures = (items: readonly ItemData[]) =>
  items.filter(({ mainType }) => mainType === MAIN_FABAO).sort((a, b) => b.order - a.order);

/**
 * What can be given where any treasure of a quality will do: puppets first. Of the treasure that the step itself takes,
 * only what is left over.
 */
export function candidatesFor({ needColor }: FabaoLvInfo, items: readonly ItemData[], base: ItemData | null) {
  const puppet = items.find((item) => isPuppet(item) && item.color === needColor);
  const others = treasures(items).filter(({ color }) => color === needColor);
  const spare = (item: ItemData) => item.cnt - (item.id === base?.id ? base.cnt : 0);
  return [...(puppet ? pieces(puppet) : []), ...others.flatMap((item) => pieces(item, spare(item)))];
}

/** Where pieces with these ids are, a place of its own for each. */
export function placesOf(candidates: readonly ItemData[], ids: readonly number[]) {
  const places: number[] = [];
  for (const id of ids) places.push(candidates.findIndex((item, place) => item.id === id && !places.includes(place)));
  return places.filter((place) => place >= 0);
}

/** What is left when pieces with these ids are taken. */
export function without(candidates: readonly ItemData[], ids: readonly number[]) {
  const taken = new Set(placesOf(candidates, ids));
  return candidates.filter((_, place) => !taken.has(place));
}

/** What can be refined: puppets first, then the treasures that the server takes. */
export function refinable(items: readonly ItemData[], puppetID: number, accepted: readonly number[]) {
  const puppets = items.filter((item) => isPuppet(item) && item.id === puppetID);
  const others = treasures(items).filter(({ id }) => accepted.includes(id));
  return [...puppets, ...others].flatMap((item) => pieces(item));
}

/** Chosen pieces as the server wants them: each id once, with how many of it. */
export function countByID(ids: readonly number[]) {
  const counts = new Map<number, number>();
  for (const id of ids) counts.set(id, (counts.get(id) ?? 0) + 1);
  return { ids: [...counts.keys()], counts: [...counts.values()] };
}
