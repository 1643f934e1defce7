import { ActionName } from '../../../../core/actor/ActionName';
import { set } from '../../../../engine/set';
import { Node } from '../../../../engine/ui';
import type { ReadyHero } from '../../../../net/wire/records';
import { BODY_SCALE } from '../../../combat/Buff';
import { RoleActor } from '../../../combat/RoleActor';
import { fitInto } from './pickRules';

const ENTRANCE = 'fx0001';

/** The player's team as it stands in its fights. It fills the node. */
export class DragonPkField extends Node {
  private heroes: readonly ReadyHero[] = [];
  private shown = '';

  /** Those further up come first, so that the others stand before them. The same team only jumps in again if it is back. */
  show(heroes: readonly ReadyHero[], isBack: boolean) {
    const key = JSON.stringify(heroes);
    if (key === this.shown && !isBack) return;
    this.shown = key;
    this.heroes = heroes;
    if (this.onStage) this.call();
  }

  protected override onEnter() {
    this.call();
  }

  protected override onLeave() {
    this.send();
  }

  private call() {
    this.send();
    const spots = fitInto(this.heroes, this.width, this.height);
    this.heroes.forEach((hero, index) => {
      const { id, name, hp, hpMax, lv, job, body } = hero.heroSimple;
      const role = this.addChild(new RoleActor());
      const { width, height, heroType } = hero;
      set(role, { data: hero, subType: heroType, subID: id, name, side: 1, way: 1, width, height, hp, hpMax });
      role.setPos(spots[index].x, spots[index].y).setScale(BODY_SCALE);
      role.loadBody(body);
      role.show();
      role.showBloodBar(lv, job);
      role.play(ActionName.JUMP, false);
      role.addFx(ENTRANCE);
    });
  }

  private send() {
    for (const role of [...this.children]) if (role instanceof RoleActor) role.dispose();
  }
}
