import { EffectActor } from '../../../core/actor/EffectActor';
import type { Bounds, SpineActor } from '../../../core/actor/SpineActor';
import type { Action, EndOfAction } from '../../../core/actor/SpineBody';
import { Global } from '../../../core/Global';
import type { SkillConfig } from '../../../net/wire/records';
import { CombatManager } from '../CombatManager';
import { CombatObj } from '../CombatObj';
import { CombatPlayer } from '../CombatPlayer';
import { CombatTimer } from '../CombatTimer';
import type { RoleActor } from '../RoleActor';

const DEGREES = 180 / Math.PI;
const GROWTH_MS = 200;

export const angleOf = (dx: number, dy: number) => Math.atan2(dy, dx) * DEGREES;

export const getMiddleY = (role: RoleActor) => role.y - role.height / 2;

export function playFireSound(skill: SkillConfig | undefined) {
  if (!skill) return;
  CombatManager.playSound(skill.fireSound);
  CombatManager.playSound(skill.cvSound);
}

/** Runs `act` later in the fight's time, at once if there is nothing to wait for. */
export function timerOnce(delay: number, act: () => void) {
  if (delay > 0) CombatTimer.once(delay, CombatPlayer, act);
  else act();
}

// On the field

/** Plays an effect on the ground, once unless it loops. */
export function addEffect(
  body: number,
  x: number,
  y: number,
  scaleX = 1,
  loop = false,
  onEnd: EndOfAction = delEffect as EndOfAction,
  effect = new EffectActor(),
) {
  if (!body) return undefined;
  effect.loadBody(body);
  effect.setPos(x, y);
  effect.scaleX = scaleX;
  effect.play(0, loop, onEnd, 0, CombatPlayer.combatSpeed);
  CombatObj.addObj(effect, true);
  return effect;
}

export function delEffect(effect: SpineActor) {
  effect.scaleX = 1;
  effect.scaleY = 1;
  CombatTimer.clearTween(effect);
  CombatObj.delObj(effect);
}

/** Flies to a point, turned the way it goes, and is drawn as if it stood where it lands. */
export class Projectile extends EffectActor {
  landingY = 0;
  isTurning = true;

  override get sortY() {
    return this.landingY;
  }

  /** `start` is a time of the fight, `path` a `Motion`. */
  launch(start: number, x: number, y: number, speed: number, path: number, onLanding: () => void) {
    this.speed = speed;
    if (this.isTurning) this.rotation = angleOf(x - this.x, y - this.y);
    this.scaleX = 0.1;
    this.scaleY = 0.1;
    CombatTimer.tween(this, { scaleX: 1, scaleY: 1 }, GROWTH_MS);
    this.shiftTo(start, x, y, onLanding, path);
  }

  override refresh(now: number, bounds?: Bounds) {
    const { x, y } = this;
    super.refresh(now, bounds);
    if (this.isTurning && (x !== this.x || y !== this.y)) this.rotation = angleOf(this.x - x, this.y - y);
  }
}

// Above the panel

/** Plays an effect over the fight's panel, if there is one. */
export function addUIEffect(
  body: number,
  x: number,
  y: number,
  { action = 0, loop = false, onEnd, actor: effect = new EffectActor(), index }: UIEffect = {},
) {
  const { ui, uiEffects } = CombatPlayer;
  if (!ui || !body) return undefined;
  effect.loadBody(body);
  effect.setPos(x, y);
  effect.show();
  effect.play(action, loop, onEnd ?? (delUIEffect as EndOfAction));
  uiEffects.add(effect);
  ui.addChildUI(effect, index);
  return effect;
}

interface UIEffect {
  action?: Action;
  loop?: boolean;
  /** Takes it away, unless told otherwise. */
  onEnd?: EndOfAction;
  actor?: SpineActor;
  index?: number;
}

export function delUIEffect(effect: SpineActor) {
  CombatTimer.clearTween(effect);
  CombatPlayer.uiEffects.delete(effect);
  effect.dispose();
}

/** In the middle of the screen. */
export function addSceneEffect({ sceneEffect }: SkillConfig) {
  addUIEffect(sceneEffect, Global.STAGE_WIDTH / 2, Global.STAGE_HEIGHT / 2);
}
