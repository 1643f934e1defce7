import { onFreshLogin } from '../../../data/freshLogin';
import { SessionStore } from '../../../data/SessionStore';
import type { ItemData } from '../../../net/wire/records';

const FIRST_TAB = 1;

const starOf = ({ longhun }: ItemData) => longhun?.star ?? 0;

const byQuality = (a: ItemData, b: ItemData) => b.color - a.color || starOf(b) - starOf(a) || a.id - b.id;

/** The dragon souls that nobody wears. They don't stack: each has an index of its own. */
export class DragonSoulBag {
  /** The tab of the main panel. The slots show the red dots that belong to it. */
  static tabIdx = FIRST_TAB;
  /** Counts all changes: what shows dragon souls follows it. */
  static version = 0;

  private static readonly souls = new SessionStore((soul: ItemData) => soul.index);

  static {
    onFreshLogin(() => {
      DragonSoulBag.tabIdx = FIRST_TAB;
      DragonSoulBag.version++;
    });
  }

  /** The best first; those that come in later follow. */
  static get bag() {
    return DragonSoulBag.souls.list;
  }

  static GC_LONGHUN_BAG_LIST(souls: readonly ItemData[]) {
    DragonSoulBag.souls.replace([...souls].sort(byQuality));
    DragonSoulBag.version++;
  }

  static GC_LONGHUN_BAG_CHANGE(soul: ItemData) {
    if (soul.cnt) DragonSoulBag.souls.put(soul);
    else DragonSoulBag.souls.remove(soul.index);
    DragonSoulBag.version++;
  }

  /** Those that fit into a slot, in the order of the bag. */
  static getDatasByPos(slot: number) {
    return DragonSoulBag.bag.filter(({ subType }) => subType === slot);
  }

  /** How many the player has for a slot, of a suit and a quality. */
  static getItemCount(slot: number, suit: number, color: number) {
    return DragonSoulBag.getDatasByPos(slot).filter((soul) => {
      return soul.longhun?.suit === suit && soul.color === color;
    }).length;
  }
}
