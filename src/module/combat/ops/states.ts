import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import { Buff } from '../Buff';
import { CombatDropItem } from '../CombatDropItem';
import { CombatManager } from '../CombatManager';
import { CombatOps } from '../CombatOps';
import { CombatPlayer } from '../CombatPlayer';
import { CombatTimer } from '../CombatTimer';
import { fallDown } from './moves';
import type { Op } from './Op';
import { showHit } from './strikes';

export const buffAdd: Op = (unit, { ts, args: [id, duration] }) => {
  const config = CombatOps.buffDict.get(id);
  if (!config) return;
  const action = ActionName.getActionByID(config.action);
  if (action && unit.state !== ActionState.DEAD) unit.playState(ActionState.STAND, action, true);
  unit.addBuff(id, config, duration, ts);
};

export const buffHit: Op = (unit, { args: [, hp, value] }) => {
  unit.hp = hp;
  unit.hpSync = hp;
  showHit(unit, value, 0);
};

export const buffDel: Op = (unit, { args }) => {
  for (const id of args.slice().reverse()) {
    const hasPose = Boolean(CombatOps.buffDict.get(id)?.action);
    if (hasPose && unit.state !== ActionState.DEAD) unit.playState(ActionState.STAND, ActionName.STAND, true);
    unit.removeBuff(id);
  }
};

export const speed: Op = (unit, { args: [own, present] }) => unit.changeSpeed(own, present);

export const mp: Op = (unit, { args: [value] }) => {
  unit.mp = value;
};

export const mpPerSec: Op = (unit, { args: [value] }) => {
  unit.mpPerSec = value;
};

export const hpMax: Op = (unit, { args: [most, hp] }) => {
  unit.hpMax = most;
  unit.hp = hp;
  unit.hpSync = hp;
};

export const hudun: Op = (unit, { args: [value] }) => {
  unit.hudun = value;
  unit.updateBloodBar();
};

/** The results whose prizes lie on the field already: several may carry them, and some die twice. */
const dropped = new WeakSet<object>();

export const die: Op = (unit, { ts }) => {
  CombatTimer.clearObj(unit);
  fallDown(unit, ts);
  unit.playState(ActionState.DEAD, ActionName.DEAD, false);
  unit.mp = 0;
  unit.flashEnd();
  unit.clearBuffsOnDie();
  unit.delBloodBar();
  // Whoever was hidden by a spell of his own is seen to fall.
  unit.visible = true;
  unit.alpha = Buff.alphaOf(unit);
  const { finishData } = CombatPlayer;
  if (!unit.isDrop || !finishData || dropped.has(finishData)) return;
  dropped.add(finishData);
  CombatDropItem.start(finishData.items, ts, unit.x, unit.y, -unit.height / 2);
};

export const revive: Op = (unit, { args: [, hp] }, skill) => {
  unit.hp = hp;
  unit.hpSync = hp;
  unit.playState(ActionState.STAND, ActionName.getActionByID(skill?.action ?? 0) ?? ActionName.STAND, true);
  unit.showBloodBar();
  unit.updateBloodBar();
  if (!skill) return;
  unit.addFx(skill.hitEffect, false, skill.hitPos[0]);
  CombatManager.playSound(skill.hitSound);
};
