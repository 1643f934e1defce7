/*
 * Draws what flies and falls: shots from a figure or a point, explosions, and storms of drops. The
 * three kinds of shot work out their ends and meet in `launch`, which puts a `Projectile` on the
 * field and removes it on landing. A storm is a loop on `CombatTimer` that calls `rain`, and its
 * `Storm` object carries the count of drops from one call to the next. While `skipFlag` is set no
 * new shot, drop or bomb is drawn.
 */
import { ActionName } from '../../../core/actor/ActionName';
import { Motion } from '../../../core/actor/LineTo';
import type { SkillConfig } from '../../../net/wire/records';
import { BODY_SCALE } from '../Buff';
import { CombatObj } from '../CombatObj';
import { CombatPlayer } from '../CombatPlayer';
import { CombatTimer, STEP } from '../CombatTimer';
import type { RoleActor } from '../RoleActor';
import { addEffect, delEffect, getMiddleY, Projectile, playFireSound } from './effects';
import type { FieldOp, Op } from './Op';
import { FIRE_PLACE } from './strikes';

/** Projectiles leave and hit figures so far beside their middle. */
const ASIDE = 30;
/** What flies straight flies over the ground. */
const RAISED = { point: 60, magic: 40 };

const DROPS_A_SECOND = 10;
/** Drops fall from so far above the middle of their disc, aslant. */
const FALL = 500;
/**
 * For each pixel sideways a drop falls about 3.73 pixels.
 */
const SLANT = Math.tan((75 * Math.PI) / 180);
const TURN = 105;

export const fly: Op = (unit, frame, skill) => {
  const target = CombatObj.getObjByID(frame.args[1]);
  if (!CombatPlayer.skipFlag && skill && target) {
    // The goal is fixed now; the shot doesn't follow a target who walks on.
    skillFly(unit, skill, frame.ts, target.x - ASIDE, getMiddleY(target));
  }
};

export const flyPos: Op = (unit, { ts, args: [, x, y] }, skill) => {
  if (CombatPlayer.skipFlag || !skill) return;
  skillFly(unit, skill, ts, x, skill.contrail === Motion.STRAIGHT ? y - RAISED.point : y);
};

function skillFly(unit: RoleActor, skill: SkillConfig, start: number, x: number, y: number) {
  const isMirrored = unit.getBodyScaleX() !== 1;
  const lift = unit.getFxDy(ActionName.getActionByID(skill.action)) + skill.flyDy;
  // y grows downwards: a figure at y 500 who is 90 high shoots from 440, and a positive lift
  // lowers that.
  launch(skill, unit.x + (isMirrored ? ASIDE : -ASIDE), unit.y - (unit.height * 2) / 3 + lift, start, x, y);
}

export const magicFly: Op = (_unit, { ts, args: [, x0, y0, x1, y1] }, skill) => {
  if (CombatPlayer.skipFlag || !skill) return;
  const lift = skill.contrail === Motion.STRAIGHT ? RAISED.magic : 0;
  // Both ends are raised alike, so the flight keeps its angle.
  const projectile = launch(skill, x0, y0 - lift, ts, x1, y1 - lift);
  if (!projectile) return;
  projectile.setScale(skill.flyScale / 100);
  projectile.layer = skill.flyLayer;
  // `launch` has set the raised y; the depth has to follow the ground, 500 and not 460.
  projectile.landingY = y1;
};

function launch(skill: SkillConfig, fromX: number, fromY: number, start: number, x: number, y: number) {
  const projectile = new Projectile();
  // The effect loops, so the landing is what takes it away. It needs its position before
  // `projectile.launch`, which reads the angle from it.
  if (!addEffect(skill.flyEffect, fromX, fromY, 1, true, undefined, projectile)) return undefined;
  projectile.landingY = y;
  projectile.launch(start, x, y, skill.speed, skill.contrail, () => delEffect(projectile));
  return projectile;
}

export const bomb: FieldOp = ({ args: [, x, y] }, skill) => {
  if (!CombatPlayer.skipFlag && skill) explode(skill, x, y);
};

function explode({ bombEffect }: SkillConfig, x: number, y: number) {
  addEffect(bombEffect, x, y + 1)?.setScale(BODY_SCALE);
}

interface Storm {
  skill: SkillConfig;
  start: number;
  duration: number;
  x: number;
  y: number;
  radius: number;
  fallen: number;
}

export const blizzard: Op = (unit, { ts, args: [, x, y, radius, duration] }, skill) => {
  playFireSound(skill);
  if (skill) CombatTimer.loop(STEP, unit, rain, [unit, { skill, start: ts, duration, x, y, radius, fallen: 0 }]);
};

function rain(unit: RoleActor, storm: Storm) {
  const passed = CombatTimer.time - storm.start;
  if (passed > storm.duration) return CombatTimer.clear(unit, rain);
  // Counted from the start and not per call, so a late call catches up: after 1250 ms 12 drops are
  // due, and if 9 have fallen, three follow at once.
  const due = Math.floor((passed / 1000) * DROPS_A_SECOND);
  while (storm.fallen < due) {
    storm.fallen++;
    // The root spreads the drops evenly over the disc; without it they would crowd in the middle.
    const distance = storm.radius * Math.sqrt(Math.random());
    const angle = Math.random() * 2 * Math.PI;
    const [x, y] = [storm.x + distance * Math.cos(angle), storm.y + distance * Math.sin(angle)];
    // Drops above the field's upper edge, or during a skip, aren't drawn but still count as
    // fallen, so they aren't made up for later.
    const isOnField = y >= (CombatPlayer.combatData?.area[1] ?? 0);
    if (isOnField && !CombatPlayer.skipFlag) drop(unit, storm, x, y);
  }
}

function drop(unit: RoleActor, { skill, y: middle }: Storm, x: number, y: number) {
  if (!skill.flyEffect) return explode(skill, x, y);
  const top = middle - FALL;
  const isRight = unit.way === 1;
  // With the middle at 600 and y at 650 the drop starts at 100, falls 550 and begins about 147
  // pixels to the side.
  const aside = (y - top) / SLANT;
  const projectile = new Projectile();
  // Otherwise `launch` and `refresh` would replace the rotation set below.
  projectile.isTurning = false;
  projectile.rotation = isRight ? -TURN : TURN;
  projectile.landingY = y;
  addEffect(skill.flyEffect, isRight ? x - aside : x + aside, top, 1, true, undefined, projectile);
  // It starts now, not at the storm's start, and the random speed keeps drops from landing in
  // step.
  projectile.launch(CombatTimer.time, x, y, 500 + 500 * Math.random(), Motion.STRAIGHT, () => {
    delEffect(projectile);
    explode(skill, x, y);
  });
}

/** Somebody is interrupted. */
export const breakOff: Op = (unit) => {
  // `rain` was started for this unit, so the pair finds the loop. Drops already in the air still
  // land.
  CombatTimer.clear(unit, rain);
  unit.play(ActionName.STAND);
  unit.delPosEffect(FIRE_PLACE);
};
