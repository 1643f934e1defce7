/*
 * Carries out one frame of the fight by handing it to the handler of its op. Ops in `fieldOps` run
 * without a figure; those in `unitOps` need the one that the frame's `id` names, and `rousing` and
 * `placing` decide what happens to him first. `CombatPlayer` gets `exec` as a field when this
 * module loads, so the module must be imported before frames are played.
 */
import { ActionState } from '../../../core/actor/ActionState';
import type { CombatFrame } from '../../../net/wire/records';
import { CombatObj } from '../CombatObj';
import { CombatOps } from '../CombatOps';
import { CombatPlayer } from '../CombatPlayer';
import { backup, petFire, petOffset } from './helpers';
import { appearNow, hitFly, leap, move, rush, shift, sing, teleport } from './moves';
import type { FieldOp, Op } from './Op';
import { blizzard, bomb, breakOff, fly, flyPos, magicFly } from './projectiles';
import { buffAdd, buffDel, buffHit, die, hpMax, hudun, mp, mpPerSec, revive, speed } from './states';
import { chain, effect, fire, fireEffect, hit } from './strikes';

const unitOps: Record<number, Op | undefined> = {
  [CombatOps.OP_MOVE]: move,
  [CombatOps.OP_OBJDIE]: die,
  [CombatOps.OP_FIRE]: fire,
  [CombatOps.OP_HIT]: hit,
  [CombatOps.OP_FLY]: fly,
  [CombatOps.OP_FLYPOS]: flyPos,
  [CombatOps.OP_RUSH]: rush,
  [CombatOps.OP_CHAIN]: chain,
  [CombatOps.OP_SHIFT]: shift,
  [CombatOps.OP_TELEPORT]: teleport,
  [CombatOps.OP_SING]: sing,
  [CombatOps.OP_BLIZZARD]: blizzard,
  [CombatOps.OP_BREAK]: breakOff,
  [CombatOps.OP_BUFFADD]: buffAdd,
  [CombatOps.OP_BUFFHIT]: buffHit,
  [CombatOps.OP_REVIVE]: revive,
  [CombatOps.OP_BUFFDEL]: buffDel,
  [CombatOps.OP_SPEED]: speed,
  [CombatOps.OP_MP]: mp,
  [CombatOps.OP_MP_PERSEC]: mpPerSec,
  [CombatOps.OP_HP_MAX]: hpMax,
  [CombatOps.OP_LEAP]: leap,
  [CombatOps.OP_HITFLY]: hitFly,
  [CombatOps.OP_FIREEFFECT]: fireEffect,
  [CombatOps.OP_HUDUN]: hudun,
  [CombatOps.OP_MAGICFLY]: magicFly,
  [CombatOps.OP_EFFECT]: effect,
};

/**
 * These run before any figure is looked up, so `id` may name nobody: `bomb` needs just a point,
 * and `backup` finds its helper by `args[0]`.
 */
const fieldOps: Record<number, FieldOp | undefined> = {
  [CombatOps.OP_BOMB]: bomb,
  [CombatOps.OP_PETFIRE]: petFire,
  [CombatOps.OP_PETOFFSET]: petOffset,
  [CombatOps.OP_BACKUP]: backup,
};

/** Where somebody is, or whether he lives, changes with these. */
const placing: ReadonlySet<number> = new Set([
  CombatOps.OP_MOVE,
  CombatOps.OP_OBJDIE,
  CombatOps.OP_FIRE,
  CombatOps.OP_RUSH,
  CombatOps.OP_SHIFT,
  CombatOps.OP_TELEPORT,
  CombatOps.OP_LEAP,
  CombatOps.OP_HITFLY,
]);

/** The dead take no part in these. They lie until they are revived, whatever else the last blow does to them. */
const rousing: ReadonlySet<number> = new Set([
  ...[CombatOps.OP_MOVE, CombatOps.OP_FIRE, CombatOps.OP_RUSH, CombatOps.OP_SHIFT, CombatOps.OP_TELEPORT],
  ...[CombatOps.OP_LEAP, CombatOps.OP_HITFLY, CombatOps.OP_SING, CombatOps.OP_BREAK],
]);

/** A frame about somebody who isn't there is passed over. */
export function exec(frame: CombatFrame) {
  const { op, id, args } = frame;
  // For the other ops `args[0]` is the skill's id, which is why handlers like `rush` skip it.
  // `move` reads its x there.
  const skill = CombatOps.noskillOP.has(op) ? undefined : CombatOps.skillDict.get(args[0]);
  fieldOps[op]?.(frame, skill);
  const act = unitOps[op];
  const unit = act && CombatObj.getObjByID(id);
  // An op without an entry in `unitOps` ends here too, as `act` is undefined.
  if (!unit || (unit.state === ActionState.DEAD && rousing.has(op))) return;
  // This has to come before `act`, so that a new way, or a death, starts from where a teleport
  // leads and not from where it began.
  if (placing.has(op)) appearNow(unit);
  act(unit, frame, skill);
}

// The handlers import `CombatPlayer` themselves; setting the field spares it an import back, which
// would close a circle.
CombatPlayer.exec = exec;
