import { pool } from '../../engine/pool';
import { CombatObj } from './CombatObj';
import { DamageNumber, LIFE_MS } from './DamageNumber';

const POOL = 'dmPool';

/** The numbers that leap from whoever is hit, in whatever time the caller counts. */
export class DamageNumberLayer {
  static readonly list: DamageNumber[] = [];

  /**
   * Shows what a blow took, or gave if it is not above 0. `flags` tell its kind, `facing` and `side` are those of the
   * figure; (x, y) lies above it. One whose time is over is not shown.
   */
  static showNum(
    value: number,
    flags: number,
    facing: number,
    x: number,
    y: number,
    start: number,
    now: number,
    side: number,
  ): DamageNumber | undefined {
    if (start + LIFE_MS < now) return undefined;
    const number = pool.take(POOL, () => new DamageNumber());
    number.setData(value, flags, facing, x, y, start, side);
    CombatObj.topLayer.addChild(number);
    DamageNumberLayer.list.push(number);
    return number;
  }

  /** Once a frame. */
  static run(now: number) {
    const { list } = DamageNumberLayer;
    for (let index = list.length - 1; index >= 0; index--) {
      const number = list[index];
      if (!number.run(now)) continue;
      pool.put(POOL, number);
      // Their order doesn't matter.
      const last = list.pop()!;
      if (last !== number) list[index] = last;
    }
  }

  static clear() {
    for (const number of DamageNumberLayer.list.splice(0)) pool.put(POOL, number);
  }
}
