import { ActionState } from '../../core/actor/ActionState';
import type { SpineActor } from '../../core/actor/SpineActor';
import { lastIndexOf } from '../../core/lists';
import { host } from '../../engine/host';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import { Node } from '../../engine/ui';
import type { CombatObjInfo, ReadyHero } from '../../net/wire/records';
import { fieldScale } from './Buff';
import { RoleActor } from './RoleActor';

const FADE_MS = 500;
/** Who helps from beside the field. */
const HELPER = 13;

const subIDOf = (object: SpineActor) => (object instanceof RoleActor ? object.subID : 0);

/** The order in which figures are drawn. */
export const inFrontLast = (one: SpineActor, other: SpineActor) =>
  one.layer - other.layer || one.sortY - other.sortY || subIDOf(one) - subIDOf(other);

/** Everything that stands on the battle field: the figures, effects on the ground, and what was dropped. */
export class CombatObj {
  /** Lies beneath the figures. */
  static readonly floorLayer = new Node();
  static readonly objLayer = new Node();
  /** Lies above them: the numbers. */
  static readonly topLayer = new Node();
  /** All three; the stage hangs it between its own layers. */
  static readonly layer = new Node();

  /** In the order in which they stand, from back to front. */
  static objList: SpineActor[] = [];

  /** Puts somebody from a line-up or from a fight's record on the field. */
  static createRole(record: ReadyHero | CombatObjInfo, side: number, fadeIn = false) {
    const role = new RoleActor();
    const { bodyRate, width, height, x, y } = record;
    set(role, { data: record, side, layer: 1, isBattle: true, width, height, x, y });
    if ('heroSimple' in record) takeHero(role, record);
    else takeUnit(role, record);
    role.way = side === 1 ? 1 : 0;
    role.setScale(fieldScale(bodyRate));
    role.loadBodySmall('heroSimple' in record ? record.heroSimple.body : record.body);
    CombatObj.addObj(role, fadeIn);
    return role;
  }

  static createRoles(records: readonly CombatObjInfo[]) {
    for (const record of records) {
      const role = CombatObj.createRole(record, record.side);
      role.showBloodBar();
      role.visible = record.objType !== HELPER;
    }
  }

  static addObj(object: SpineActor, fadeIn = false) {
    object.autoClear = false;
    CombatObj.objList.push(object);
    CombatObj.objLayer.addChild(object);
    object.show(fadeIn);
  }

  static delObj(object: SpineActor, fade = false) {
    if (fade) {
      object.state = ActionState.LEAVE;
      tween(object, { alpha: 0 }, FADE_MS, { done: () => CombatObj.delObj(object) });
      return;
    }
    const index = CombatObj.objList.indexOf(object);
    if (index >= 0) CombatObj.objList.splice(index, 1);
    object.dispose();
  }

  /** Once a frame: whoever stands further down the screen stands in front. */
  static update() {
    CombatObj.objList.sort(inFrontLast);
    CombatObj.objLayer.arrange(CombatObj.objList);
  }

  static getObjByID(objID: number) {
    return CombatObj.findRole((role) => role.objID === objID);
  }

  static getObjBySubID(heroID: number, side = 1) {
    return CombatObj.findRole((role) => role.subID === heroID && role.side === side);
  }

  /** Empties the field. What marks the places on the floor stays. */
  static clear() {
    for (const object of CombatObj.objList.splice(0)) object.dispose();
    CombatObj.objLayer.removeChildren();
    CombatObj.topLayer.removeChildren();
  }

  /** The newest comes first. */
  private static findRole(fits: (role: RoleActor) => boolean) {
    const place = lastIndexOf(CombatObj.objList, (object) => object instanceof RoleActor && fits(object));
    return CombatObj.objList[place] as RoleActor | undefined;
  }
}

for (const layer of [CombatObj.floorLayer, CombatObj.objLayer, CombatObj.topLayer]) CombatObj.layer.addChild(layer);

function takeHero(role: RoleActor, { heroType, heroSimple }: ReadyHero) {
  const { id, name, hp, hpMax } = heroSimple;
  set(role, { subType: heroType, subID: id, name, hp, hpMax, hero: heroSimple });
}

function takeUnit(role: RoleActor, record: CombatObjInfo) {
  const { objID, objType, name, hp, hpMax, mp, mpMax, mpPerSec, speed, isDrop, lv } = record;
  set(role, { objID, objType, name, hp, hpMax, hpSync: hp, mp, mpMax, mpPerSec, speed, speedAttr: speed, lv });
  role.isDrop = isDrop === 1;
}

Object.assign(host.global, { CombatObj });
