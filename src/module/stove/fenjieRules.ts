import { BagModel } from '../../data/BagModel';
import type { ItemData } from '../../net/wire/records';

/** So many stacks are taken apart at once. */
export const MOST_STACKS = 10;
/** What is better than this is not chosen without a question. */
export const COMMON = 5;

/** The best quality that the list shows, by the entry of the menu. */
export const ceilings = [8, 7, 6, 5, 4, 3];

/** How many of each stack the player has chosen, by the item's id. */
export type Choice = ReadonlyMap<number, number>;

/** What can be taken apart, the plainest first. */
export const upTo = (items: readonly ItemData[], ceiling: number) =>
  items.filter(({ id, color }) => id > 0 && color <= ceiling).sort((a, b) => a.color - b.color);

/** The stacks that one key chooses, each as a whole. */
export const chooseFirst = (items: readonly ItemData[]): Choice =>
  new Map(items.slice(0, MOST_STACKS).map(({ id, cnt }) => [id, cnt]));

/** The lists of a request. */
export function listsOf(choice: Choice) {
  return { ids: [...choice.keys()], counts: [...choice.values()] };
}

/** What of a choice is still there. */
export const stillOwned = (choice: Choice): Choice =>
  new Map(
    [...choice]
      .map(([id, count]) => [id, Math.min(count, BagModel.getCountByID(id))] as const)
      .filter(([, count]) => count > 0),
  );

const grades: Record<number, string> = { 7: '圣品装备', 8: '洪荒装备' };

/** What to call the first precious piece of a choice; nothing if there is none. */
export function preciousIn(ids: readonly number[]) {
  const color = ids.map((id) => BagModel.getItemByID(id)?.color ?? 0).find((quality) => quality >= 7);
  return color && (grades[color] ?? '高级装备');
}
