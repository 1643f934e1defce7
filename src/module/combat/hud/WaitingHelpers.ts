import { ActionName } from '../../../core/actor/ActionName';
import { EffectActor } from '../../../core/actor/EffectActor';
import { addEff } from '../../../core/actor/effects';
import { SpineActor } from '../../../core/actor/SpineActor';
import type { ColorMatrix } from '../../../engine/looks';
import type { Node } from '../../../engine/ui';
import type { CombatObjInfo } from '../../../net/wire/records';
import { fieldScale } from '../Buff';

const HELPER = 13;
const AURA = 602005;
const AURA_DY = 15;
/** Has light enough of its own. */
const WITHOUT_AURA = 4004;
const LEAVING = 500202;

interface Waiting {
  objID: number;
  role: SpineActor;
  fx: EffectActor;
}

/** The heroes who wait beside the field until the fight calls them. */
export class WaitingHelpers {
  // Kept from one fight to the next
  private readonly zhuZhenRoles: SpineActor[] = [];
  private readonly zhuZhenFxs: EffectActor[] = [];
  private waiting: Waiting[] = [];

  /** The places are called by side and number: "spZhuZhen1_2". */
  constructor(private readonly places: readonly Node[]) {}

  show(units: readonly CombatObjInfo[]) {
    this.clear();
    for (const unit of units) {
      // Of these, x is the number of the place.
      const name = `spZhuZhen${unit.side}_${unit.x}`;
      const host = unit.objType === HELPER && this.places.find((place) => place.name === name);
      if (host) this.add(unit, host, this.waiting.length);
    }
  }

  /** He enters the field. */
  leave(objID: number) {
    const helper = this.waiting.find((waiting) => waiting.objID === objID);
    if (!helper) return;
    const { role } = helper;
    addEff(role.parent, LEAVING, role.x, role.y, 0, 1, role.bodyScale);
    this.remove(helper);
  }

  setFilter(filters: readonly ColorMatrix[] | null) {
    for (const { role, fx } of this.waiting) {
      role.filters = filters;
      fx.filters = filters;
    }
  }

  clear() {
    for (const helper of this.waiting.slice()) this.remove(helper);
  }

  private add({ objID, side, body, bodyRate }: CombatObjInfo, host: Node, index: number) {
    this.zhuZhenRoles[index] ??= new SpineActor();
    this.zhuZhenFxs[index] ??= new EffectActor();
    const [role, fx] = [this.zhuZhenRoles[index], this.zhuZhenFxs[index]];
    const scale = fieldScale(bodyRate);
    if (body !== WITHOUT_AURA) {
      fx.loadBody(AURA);
      fx.setScale(scale);
      fx.setWay(side === 1 ? 1 : 0);
      fx.setPos(0, AURA_DY);
      fx.play();
      host.addChild(fx);
    }
    role.loadBodySmall(body);
    role.setScale(scale);
    role.setWay(side === 1 ? 1 : 0);
    role.play(ActionName.STAND);
    role.show();
    host.addChild(role);
    this.waiting.push({ objID, role, fx });
  }

  private remove(helper: Waiting) {
    this.waiting.splice(this.waiting.indexOf(helper), 1);
    helper.role.dispose();
    helper.fx.dispose();
  }
}
