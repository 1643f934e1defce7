import { onFreshLogin } from '../../../data/freshLogin';
import type { LinggenInfo } from '../../../net/wire/records';
import { isActive } from './linggenRules';

const noReds = { list: false, resonance: false, advance: false, wear: false, draw: false };

/** The player's spirit roots, as the server has last told them. */
export class LinggenData {
  static list: readonly LinggenInfo[] = [];
  /** The tabs that call the player, and the resonances on the first of them. */
  static reds = noReds;
  /** Counts all changes: what shows roots follows it. */
  static version = 0;

  static setList(list: readonly LinggenInfo[]) {
    LinggenData.list = [...list].sort((a, b) => b.order - a.order);
    LinggenData.version++;
  }

  /** A root has woken or risen. */
  static put(root: LinggenInfo) {
    LinggenData.list = LinggenData.list.map((old) => (old.lingGenID === root.lingGenID ? root : old));
    LinggenData.version++;
  }

  static setReds(...values: readonly number[]) {
    const [list, resonance, advance, wear, draw] = values.map((value) => value === 1);
    LinggenData.reds = { list, resonance, advance, wear, draw };
    LinggenData.version++;
  }

  /** Those that he has, in their order. */
  static get activeIDs() {
    return LinggenData.list.filter(isActive).map(({ lingGenID }) => lingGenID);
  }
}

onFreshLogin(() => {
  LinggenData.list = [];
  LinggenData.reds = noReds;
  LinggenData.version++;
});
