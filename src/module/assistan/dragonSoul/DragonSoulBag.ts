import { SessionStore } from '../../../data/SessionStore';
import type { ItemData } from '../../../net/wire/records';

const starOf = ({ longhun }: ItemData) => longhun?.star ?? 0;

/** The dragon souls that nobody wears. They don't stack: each has an index of its own. */
export class DragonSoulBag {
  private static readonly souls = new SessionStore((soul: ItemData) => soul.index);

  /** The best first; those that come in later follow. */
  static get bag() {
    return DragonSoulBag.souls.list;
  }

  static GC_LONGHUN_BAG_LIST(souls: readonly ItemData[]) {
    const byQuality = (a: ItemData, b: ItemData) => b.color - a.color || starOf(b) - starOf(a) || b.id - a.id;
    DragonSoulBag.souls.replace([...souls].sort(byQuality));
  }

  static GC_LONGHUN_BAG_CHANGE(soul: ItemData) {
    if (soul.cnt) DragonSoulBag.souls.put(soul);
    else DragonSoulBag.souls.remove(soul.index);
  }

  /** How many the player has for a slot, of a suit and a quality. */
  static getItemCount(slot: number, suit: number, color: number) {
    return DragonSoulBag.bag.filter((soul) => {
      return soul.subType === slot && soul.longhun?.suit === suit && soul.color === color;
    }).length;
  }
}
