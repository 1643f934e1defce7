import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import type { EffectActor } from '../../../core/actor/EffectActor';
import { SystemSettings } from '../../../data/SystemSettings';
import { timers } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import type { SkillConfig } from '../../../net/wire/records';
import { CombatManager } from '../CombatManager';
import { CombatObj } from '../CombatObj';
import { CombatOps } from '../CombatOps';
import { CombatPlayer } from '../CombatPlayer';
import { CombatTimer } from '../CombatTimer';
import { closeUpStart } from '../closeUp';
import { DamageNumberLayer } from '../DamageNumberLayer';
import { OVER_HEAD, type RoleActor } from '../RoleActor';
import { addEffect, addSceneEffect, angleOf, getMiddleY, playFireSound, timerOnce } from './effects';
import type { Op } from './Op';

/** Marks the effects that a skill has hung on its caster. */
export const FIRE_PLACE = 100;

/** Bits of a hit's flags. */
const UNMOVED = 1 << 2;
const FORCED = 1 << 3;

/** What a skill says on casting, `contentType`. */
const SPEECH = 1;
const TITLE = 2;
const SPEECH_MS = 1500;

const TITLE_MS = 1800;
const TITLE_FADE_MS = 120;
const TITLE_RISE = 50;

const LINK_MS = 100;
/** The length of a beam as it is drawn. */
const BEAM = 180;

// Casts

export const fire: Op = (unit, { args: [, x, y, way, timeScale] }, skill) => {
  unit.onMoveEnd = undefined;
  unit.moveEnd(x, y, way);
  if (CombatPlayer.skipFlag || !skill) return;
  addFireEffects(unit, skill, unit.side !== 1 && skill.fireEffect.length > 1 ? 1 : 0);
  playFireSound(skill);
  if (unit.side === 1) showContent(unit, skill);
  addSceneEffect(skill);
  for (const shake of skill.shakeList) {
    const act = () => shakeStage(shake);
    timers.once(shake.time / CombatPlayer.combatSpeed, CombatPlayer, act, { replace: false });
  }
  const action = ActionName.getActionByID(skill.action);
  if (action) unit.playState(ActionState.ATTACK, action, false, undefined, timeScale > 0 ? 10000 / timeScale : 1);
};

/** Hangs the skill's effects on its caster, from one of them on. */
export function addFireEffects(unit: RoleActor, skill: SkillConfig, first = 0) {
  const dy = unit.getFxDy(ActionName.getActionByID(skill.action));
  for (let place = first; place < skill.fireEffect.length; place++) {
    const effect = unit.addFxDy(skill.fireEffect[place], false, skill.firePos[place], dy);
    if (effect) effect.place = FIRE_PLACE;
  }
}

export const fireEffect: Op = (unit, _frame, skill) => {
  if (skill) addFireEffects(unit, skill);
  playFireSound(skill);
};

function shakeStage({ type, dist, cnt }: SkillConfig['shakeList'][number]) {
  const stage = CombatManager.gameMap;
  if (type === 1) stage?.shakeX(dist, cnt);
  if (type === 2) stage?.shakeY(dist, cnt);
  if (type === 3) stage?.shakeXY(dist, cnt);
}

function showContent(unit: RoleActor, skill: SkillConfig) {
  const { contentType, content, contentArgs, name } = skill;
  if (contentType !== SPEECH && contentType !== TITLE) return;
  if (content && contentType === SPEECH) unit.talk(content, contentArgs[0] || SPEECH_MS);
  if (content && contentType === TITLE) showTitle(unit, name);
  closeUpStart(unit, skill);
}

/** The skill's name rises over the caster, in place of the health bar. */
function showTitle(unit: RoleActor, name: string) {
  const title = unit.showSkillName(name);
  const y = -unit.height - title.height - 10;
  title.alpha = 0;
  title.y = y + TITLE_RISE;
  unit.setBloodBarVisible(false);
  tween(title, { y, alpha: 1 }, TITLE_FADE_MS, { ease: 'quadOut', replace: true });
  const end = () => {
    title.removeSelf();
    unit.setBloodBarVisible(true);
  };
  const fade = () => tween(title, { alpha: 0 }, TITLE_FADE_MS, { done: end });
  timers.once(TITLE_MS / CombatPlayer.combatSpeed, title, fade, { key: 'fade' });
}

// Hits

export const hit: Op = (unit, { args: [, hp, value, flags] }, skill) => {
  unit.hp = hp;
  unit.hpSync = hp;
  showHit(unit, value, flags, skill);
};

/** A hit as it is seen: the effect, how the figure takes it, and the number. */
export function showHit(unit: RoleActor, value: number, flags: number, skill?: SkillConfig) {
  if (CombatPlayer.skipFlag || unit.state === ActionState.DEAD) return;
  if (skill) withDelay(skill, (turning) => react(unit, skill, value, flags, turning));
  if (SystemSettings.isFightNumHide) return;
  const { lastStamp } = CombatPlayer;
  const y = unit.y - unit.height - OVER_HEAD;
  DamageNumberLayer.showNum(value, flags, unit.way, unit.x, y, lastStamp, lastStamp, unit.side)?.keepInSight();
}

/** The effect of a hit that is still to come. */
export const effect: Op = (unit, _frame, skill) => {
  if (CombatPlayer.skipFlag || unit.state === ActionState.DEAD || !skill) return;
  withDelay(skill, (turning) => addHitEffect(unit, skill, turning));
};

/** Many small hits at once look better when each comes at a moment of its own. */
function withDelay({ hitEffectArg }: SkillConfig, act: (turning: number) => void) {
  const [least = 0, most = 0, turning = 0] = hitEffectArg;
  timerOnce(Math.floor(least + Math.random() * (most - least)), () => act(turning));
}

/** `turning` is 1 for effects that are mirrored half the time, 2 for always. */
function addHitEffect(unit: RoleActor, { hitEffect, hitPos }: SkillConfig, turning: number) {
  const effect: EffectActor | undefined = unit.addFx(hitEffect, false, hitPos[0]);
  if (turning === 2 || (turning === 1 && Math.random() < 0.5)) effect?.setWay(1);
}

function react(unit: RoleActor, skill: SkillConfig, value: number, flags: number, turning: number) {
  if (flags & UNMOVED || !skill.hitEffect || skill.hitAhead || unit.state === ActionState.DEAD) return;
  addHitEffect(unit, skill, turning);
  if (value <= 0 || !(flags & FORCED || unit.state === ActionState.STAND)) return;
  if (!CombatOps.drakFlag) unit.flash();
  flinch(unit);
  if (skill.hitSound > 0) CombatManager.playSound(skill.hitSound);
}

/** Whoever is on his way goes on: where he gets to must not depend on whether the hit was seen. */
function flinch(unit: RoleActor) {
  const { state, action, lineto } = unit;
  const isMoving = state === ActionState.MOVE || state === ActionState.MOVE2;
  if (!isMoving) return unit.playState(ActionState.STAND, ActionName.HIT, false);
  const arrival = lineto ? lineto.startStamp + lineto.time : 0;
  unit.play(ActionName.HIT, false, () => {
    if (CombatTimer.time >= arrival) return;
    unit.state = state;
    unit.play(action);
  });
}

// Chains

export const chain: Op = (unit, { args }, skill) => {
  let source = unit;
  for (let place = 1; place < args.length; place += 4) {
    const [id, hp, value, flags] = args.slice(place, place + 4);
    const target = CombatObj.getObjByID(id);
    if (!target) continue;
    const from = source;
    target.hpSync = hp;
    timerOnce(((place - 1) / 4) * LINK_MS, () => link(from, target, value, flags, skill));
    source = target;
  }
};

function link(from: RoleActor, target: RoleActor, value: number, flags: number, skill: SkillConfig | undefined) {
  target.hp = target.hpSync;
  if (CombatPlayer.skipFlag) return;
  if (skill) {
    const [dx, dy] = [target.x - from.x, getMiddleY(target) - getMiddleY(from)];
    const beam = addEffect(skill.flyEffect, from.x, getMiddleY(from), Math.hypot(dx, dy) / BEAM);
    if (beam) beam.rotation = angleOf(dx, dy);
  }
  showHit(target, value, flags, skill);
}
