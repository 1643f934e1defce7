import { ActionName } from '../../../core/actor/ActionName';
import { timers } from '../../../engine/timers';
import type { ReadyHero } from '../../../net/wire/records';
import { CombatObj } from '../CombatObj';

const ENTRANCE_MS = 300;
export const OWN_SIDE = 1;
const ENEMY_SIDE = 2;

/** Brings the figures of a preparation onto the battle stage, one after the other. */
export class ReadyStage {
  // Each owns the entrances of a side.
  private readonly enemies = {};
  private readonly own = {};

  /** Calls in a team's heroes, those in front first. */
  call(heroes: readonly ReadyHero[], enter: (hero: ReadyHero) => void) {
    const inOrder = [...heroes].sort((one, other) => other.x - one.x);
    for (const [index, hero] of inOrder.entries()) {
      if (hero.teamIndex) timers.once(index * ENTRANCE_MS, this.own, () => enter(hero));
    }
  }

  callEnemies(enemies: readonly ReadyHero[]) {
    const inOrder = [...enemies].sort((one, other) => one.x - other.x);
    for (const [index, hero] of inOrder.entries()) {
      timers.once(index * ENTRANCE_MS, this.enemies, () => this.enter(hero, ENEMY_SIDE));
    }
  }

  /** Nobody else of the player's comes; the enemies do. */
  callOff() {
    timers.clearAll(this.own);
  }

  /** Jumps in, and then shows his health. One of the player's own who must fight though injured can hardly stand. */
  enter(hero: ReadyHero, side = OWN_SIDE) {
    const { hp, lv, job } = hero.heroSimple;
    const role = CombatObj.createRole(hero, side, true);
    if (hp > 0 || side === ENEMY_SIDE) role.play(ActionName.JUMP, false, () => role.showBloodBar(lv, job));
    else {
      role.play(ActionName.STUN);
      role.showBloodBar(lv, job);
    }
    return role;
  }

  /** Whoever is still to come stays away. */
  stop() {
    this.callOff();
    timers.clearAll(this.enemies);
  }

  clear() {
    this.stop();
    CombatObj.clear();
  }
}
