import { onFreshLogin } from '../../data/freshLogin';
import { SessionStore } from '../../data/SessionStore';
import { set } from '../../engine/set';
import type { ItemData, StoveJingduanInfo, ZhuzhanEquipInfo } from '../../net/wire/records';

/** The places for equipment, as equipment names them in its sub type. */
export const PLACES: readonly number[] = Array.from({ length: 12 }, (_, index) => index + 1);

/** What the player wears, and how far each place is strengthened. It belongs to the player, not to a hero. */
export class Gear {
  /** Counts all changes: what shows the gear follows it. */
  static version = 0;
  /** The server has told what is worn. */
  static isKnown = false;

  /** The stages of the two masters. */
  static gradeStage = 0;
  static strengthStage = 0;
  /** What strengthening takes, for the counts at the head of the page. */
  static materials: readonly ItemData[] = [];

  private static readonly worn = new Map<number, ItemData>();
  private static readonly strengths = new SessionStore((info: StoveJingduanInfo) => info.pos);

  static {
    onFreshLogin(() => {
      Gear.worn.clear();
      set(Gear, { isKnown: false, gradeStage: 0, strengthStage: 0, materials: [] });
      Gear.version++;
    });
  }

  /** Nothing for an empty place. */
  static wornAt(place: number) {
    return Gear.worn.get(place);
  }

  static get allWorn() {
    return [...Gear.worn.values()];
  }

  /** How far a place is strengthened and what comes next; nothing as long as the server hasn't told. */
  static strengthAt(place: number) {
    return Gear.strengths.get(place);
  }

  /** The level that all places have reached; 0 while nothing is known of them. */
  static get lowestLevel() {
    const levels = Gear.strengths.list.map(({ nowLV }) => nowLV);
    return levels.length ? Math.min(...levels) : 0;
  }

  // What the server tells

  static setWorn(list: readonly ZhuzhanEquipInfo[], gradeStage: number) {
    for (const place of PLACES) Gear.wear(place, list.find(({ pos }) => pos === place)?.equip ?? null);
    Gear.gradeStage = gradeStage;
    Gear.isKnown = true;
  }

  /** Puts a piece on, or with null takes off what is worn. */
  static wear(place: number, piece: ItemData | null) {
    if (piece) Gear.worn.set(place, piece);
    else Gear.worn.delete(place);
    const strength = Gear.strengthAt(place);
    if (strength) strength.equip = piece;
    Gear.version++;
  }

  /** Some of the places, or all. */
  static setStrengths(list: readonly StoveJingduanInfo[], stage: number, materials: readonly ItemData[]) {
    for (const info of list) Gear.strengths.put(info);
    Gear.strengthStage = stage;
    Gear.materials = materials;
    Gear.version++;
  }
}
