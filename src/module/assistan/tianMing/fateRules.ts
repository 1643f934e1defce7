import { AttrIds } from '../../../data/AttrIds';
import { AttrSet } from '../../../data/AttrSet';
import type { TianmingCombInfo, TianmingMinggeInfo } from '../../../net/wire/records';

/** The first two filters are no attributes. */
const [ALL, FAVOURITES] = [-1, 0];

/** What the combinations of a destiny can be filtered by. */
const filters: readonly number[] = [
  ...[ALL, FAVOURITES, AttrIds.TOTEM_ADD_ATK, AttrIds.HP, AttrIds.ATK, AttrIds.PHY_DEF, AttrIds.MAGIC_DEF],
  ...[AttrIds.TIANMING_HP_RATE, AttrIds.TIANMING_ATK_RATE, AttrIds.TIANMING_PHY_DEF_RATE, AttrIds.TIANMING_DEF_RATE],
  ...[AttrIds.HURT_RATE_CAMP1, AttrIds.HURT_RATE_CAMP2, AttrIds.HURT_RATE_CAMP3],
  ...[AttrIds.JS_RATE_CAMP1, AttrIds.JS_RATE_CAMP2, AttrIds.JS_RATE_CAMP3],
  ...[AttrIds.HURT_RATE, AttrIds.JS_RATE, AttrIds.PVP_HURT_RATE, AttrIds.PVP_JS_RATE],
];

/** In the order of the table. */
export const filterNames = () =>
  filters.map((id) => (id === ALL ? '全部' : id === FAVOURITES ? '收藏' : (AttrSet.getKey(id) ?? '')));

/** `index` is the place of the filter in its list. The order stays. */
export function filterCombinations(list: readonly TianmingCombInfo[], index: number) {
  const filter = filters[index] ?? ALL;
  if (filter === ALL) return list;
  if (filter === FAVOURITES) return list.filter(({ isFav }) => isFav === 1);
  return list.filter(({ attrs }) => attrs.some(({ key }) => key === filter));
}

/** By their states: what can be raised comes first. */
const ranks: Record<number, number> = { 1: 0, 2: 1, 0: 2 };

/** Those with nothing left to raise come last. */
export function sortCombinations(list: readonly TianmingCombInfo[]) {
  const isDone = ({ cost }: TianmingCombInfo) => Number(cost.length === 0);
  const rank = ({ state }: TianmingCombInfo) => ranks[state] ?? ranks[0];
  return [...list].sort((a, b) => isDone(a) - isDone(b) || (isDone(a) ? a.order - b.order : rank(a) - rank(b)));
}

export const countActive = (list: readonly TianmingMinggeInfo[]) =>
  list.filter(({ isMaxStar, isActive }) => isMaxStar || isActive).length;
