import { onFreshLogin } from '../../../data/freshLogin';
import { type TutengBase, TutengInfo } from '../../../net/wire/records';
import { isSaint, sortList } from './lingshiRules';

/** The spirits that assist the player, as the server has last told them. */
export class LingshiData {
  static list: readonly TutengInfo[] = [];
  /** The red dots of the main panel and of the pages for heroes and seals, bit by bit. */
  static redFlag = 0;
  /** Counts all changes: what shows spirits follows it. */
  static version = 0;

  static setList(entries: readonly TutengInfo[]) {
    LingshiData.list = [...entries].sort(sortList);
    LingshiData.version++;
  }

  /** Those that the player has, as pages tell of them that show no others. */
  static setOwn(bases: readonly TutengBase[]) {
    const known = new Map(LingshiData.list.map((entry) => [entry.base.id, entry]));
    for (const base of bases)
      known.set(base.id, { ...(known.get(base.id) ?? new TutengInfo()), base, activeCost: null });
    LingshiData.setList([...known.values()]);
  }

  static setReds(redFlag: number) {
    LingshiData.redFlag = redFlag;
    LingshiData.version++;
  }

  static getLingshiByID(id: number) {
    return LingshiData.list.find(({ base }) => base.id === id)?.base ?? null;
  }

  static isShengLingshi(id: number) {
    const spirit = LingshiData.getLingshiByID(id);
    return spirit !== null && isSaint(spirit);
  }

  /** Those that the player has. */
  static getActLingshiIDs(withSaints = true) {
    const own = LingshiData.list.filter(({ base, activeCost }) => !activeCost && (withSaints || !isSaint(base)));
    return own.map(({ base }) => base.id);
  }
}

onFreshLogin(() => {
  LingshiData.list = [];
  LingshiData.redFlag = 0;
  LingshiData.version++;
});
