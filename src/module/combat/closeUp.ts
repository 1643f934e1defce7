import type { SpineActor } from '../../core/actor/SpineActor';
import { darkFilter } from '../../core/display/filters';
import { timers } from '../../engine/timers';
import type { SkillConfig } from '../../net/wire/records';
import { Buff } from './Buff';
import { CombatManager } from './CombatManager';
import { CombatObj } from './CombatObj';
import { CombatOps } from './CombatOps';
import { CombatPlayer } from './CombatPlayer';
import { RoleActor } from './RoleActor';

const USUAL_MS = 1500;
/** Next to nothing: what is held still stands in a pose of its own. */
const HELD = 0.00001;

// Drawn above each other
const ALL = 1;
const TARGETS = 2;
const CASTER = 3;

/** How fast an object's own movements go: `scale` of the fight's speed. */
export function setObjScaleTime(object: SpineActor, scale: number, factor: number) {
  if (object instanceof RoleActor) object.setInheritScaleTime(scale, factor);
  else object.setScaleTime(scale * factor);
}

/** The caster's great moment: it grows dark around him and his targets, and everybody else stands still. */
export function closeUpStart(caster: RoleActor, { contentArgs }: SkillConfig) {
  if (CombatOps.skipCloseUp) return;
  const { combatSpeed, factor, frame, frame2targets } = CombatPlayer;
  const targets = (frame && frame2targets.get(frame)) ?? [];
  CombatManager.gameMap?.setFilter(darkFilter);
  CombatPlayer.ui?.setFilter(darkFilter);
  CombatOps.drakFlag = true;
  CombatPlayer.timeSpeed = 0;
  for (const object of CombatObj.objList) {
    const isTarget = object instanceof RoleActor && targets.includes(object.objID);
    const isLit = object === caster || isTarget;
    object.filters = isLit ? null : darkFilter;
    if (object.body) object.body.filters = null;
    if (object !== caster) setObjScaleTime(object, HELD, factor);
    // What flies keeps the layer that its skill gives it.
    if (object instanceof RoleActor) object.layer = object === caster ? CASTER : isTarget ? TARGETS : ALL;
  }
  timers.once((contentArgs[0] || USUAL_MS) / combatSpeed, CombatPlayer, endDark, { replace: false });
  timers.once((contentArgs[1] || USUAL_MS) / combatSpeed, CombatPlayer, endHold);
}

/** Everybody is seen as before, with the colours that his buffs give him. */
function endDark() {
  CombatOps.drakFlag = false;
  CombatManager.gameMap?.setFilter(null);
  CombatPlayer.ui?.setFilter(null);
  for (const object of CombatObj.objList) object.filters = object instanceof RoleActor ? Buff.filterOf(object) : null;
}

function endHold() {
  for (const object of CombatObj.objList) {
    setObjScaleTime(object, 1, CombatPlayer.factor);
    if (object instanceof RoleActor) object.layer = ALL;
  }
  CombatPlayer.timeSpeed = 1;
}
