import { BagModel } from '../../data/BagModel';
import { ItemData } from '../../net/wire/records';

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

// What the chosen stacks give back

const withCount = (item: ItemData, cnt: number) => Object.assign(new ItemData(), item, { cnt });
const byQuality = (a: ItemData, b: ItemData) => b.color - a.color || a.id - b.id;

export function addReturns(returns: readonly ItemData[], more: readonly ItemData[]) {
  const sum = new Map(returns.map((item) => [item.id, item]));
  for (const item of more) sum.set(item.id, withCount(item, item.cnt + (sum.get(item.id)?.cnt ?? 0)));
  return [...sum.values()].sort(byQuality);
}

export function takeReturns(returns: readonly ItemData[], less: readonly ItemData[]) {
  const taken = new Map(less.map(({ id, cnt }) => [id, cnt]));
  const left = returns.map((item) => withCount(item, item.cnt - (taken.get(item.id) ?? 0)));
  return left.filter(({ cnt }) => cnt > 0).sort(byQuality);
}
