import { SpineActor } from '../../core/actor/SpineActor';
import type { Action } from '../../core/actor/SpineBody';
import type { HeroSimple } from '../../net/wire/records';

/** The bodies of the player himself, by sex and dress. */
const PLAYERS = [100, 101, 102, 200, 201, 202];

/** A figure that stands for somebody: a hero, a player, a monster. */
export class RoleActorBase extends SpineActor {
  hero: HeroSimple | undefined;

  /** How much higher its effects hang while it plays an action. */
  getFxDy(_action?: Action) {
    return 0;
  }

  /** How much higher it sits when it rides. */
  getHorseDy() {
    return 0;
  }

  /** Where a plate with its name belongs. */
  getNameY() {
    return -160;
  }

  get isPlayer() {
    return PLAYERS.includes(Number(this.bodyID));
  }
}
