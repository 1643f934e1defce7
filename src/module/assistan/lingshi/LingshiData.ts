import { onFreshLogin } from '../../../data/freshLogin';
import type { TutengInfo } from '../../../net/wire/records';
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
