import { onFreshLogin } from '../../../data/freshLogin';
import { SessionStore } from '../../../data/SessionStore';
import type { ItemData, YufuCampInfo, YufuQianghuaInfo, YufuQianghuaList } from '../../../net/wire/records';
import { byWorth, canEquip, canXilian, hasBetter, hasSame, MOST_LINES } from './yufuRules';

/** The player's yufu: what each camp wears and how strong it is, and those that lie in the bag. */
export class YufuModel {
  static readonly XIANLIAN_MAX_CNT = MOST_LINES;
  /** Counts all changes: what shows yufu follows it. */
  static version = 0;

  static readonly canEquip = canEquip;
  static readonly canXilian = canXilian;
  static readonly hasBetter = hasBetter;
  static readonly hasSame = hasSame;

  private static data: YufuQianghuaList | undefined;
  /** They don't stack: each has an index of its own. */
  private static readonly bag = new SessionStore((yufu: ItemData) => yufu.index);

  static {
    onFreshLogin(() => {
      YufuModel.data = undefined;
      YufuModel.version++;
    });
  }

  static GC_YUFU_QIANGHUA_QUERY(data: YufuQianghuaList) {
    YufuModel.data = data;
    YufuModel.version++;
  }

  /** Only camps that are known already change. */
  static GC_YUFU_QIANGHUA_DO(entries: readonly YufuQianghuaInfo[]) {
    YufuModel.change((known) => entries.find(({ yufuCamp }) => yufuCamp.camp === known.yufuCamp.camp) ?? known);
  }

  static GC_YUFU_CAMP_CHANGE(yufuCamp: YufuCampInfo) {
    YufuModel.change((known) => (known.yufuCamp.camp === yufuCamp.camp ? { ...known, yufuCamp } : known));
  }

  static GC_YUFU_BAG_LIST(items: readonly ItemData[]) {
    YufuModel.bag.replace(items);
    YufuModel.version++;
  }

  static GC_YUFU_BAG_CHANGE(item: ItemData) {
    if (item.cnt) YufuModel.bag.put(item);
    else YufuModel.bag.remove(item.index);
    YufuModel.version++;
  }

  static getData() {
    return YufuModel.data;
  }

  /** What lies in the bag for a camp, the best first. */
  static getDatasByCamp(camp: number) {
    return YufuModel.bag.list.filter(({ yufu }) => yufu?.camp === camp).sort(byWorth);
  }

  private static change(next: (known: YufuQianghuaInfo) => YufuQianghuaInfo) {
    const { data } = YufuModel;
    if (data) YufuModel.data = { ...data, list: data.list.map(next) };
    YufuModel.version++;
  }
}
