/*
 * Moves figures as the frames tell: walks, charges, pushes, leaps, teleports, and songs that may
 * hide the singer. A rush, push or leap changes `unit.speed` for its own way and puts it back on
 * landing. Ways count from the frame's `ts`, while delays and fades run on `CombatTimer`. A
 * teleport leaves its arrival in `vanished`, where `appearNow` can bring it forward.
 */
import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import { Motion } from '../../../core/actor/LineTo';
import type { SkillConfig } from '../../../net/wire/records';
import { Buff } from '../Buff';
import { CombatTimer } from '../CombatTimer';
import type { RoleActor } from '../RoleActor';
import { addEffect, playFireSound } from './effects';
import type { Op } from './Op';
import { addFireEffects } from './strikes';

const PUSH_SPEED = 1200;
/** How high somebody flies who is knocked off his feet, for every pixel of the way. */
const FLIGHT_HEIGHT = 100 / 70;
/** The moment of the walk in which a charge holds a figure. */
const CHARGE_POSE = 0.5;
const VANISH_MS = 200;
const APPEAR_MS = 1000;

/**
 * Back to the figure's own pace, `speedAttr`, after a way that had a speed of its own.
 */
const slowDown = (unit: RoleActor) => {
  unit.speed = unit.speedAttr;
};

export const move: Op = (unit, { ts, args: [x, y] }) => {
  // A rush, push or leap that this move cuts short may not have reached the callback that restores
  // the speed.
  slowDown(unit);
  unit.onMoveEnd = undefined;
  // The pose of a charge that ends here.
  if (unit.endTime) unit.play(ActionName.STAND);
  unit.displaceTo(ts, x, y);
};

export const rush: Op = (unit, { ts, args: [, x, y, speed] }, skill) => {
  unit.speed = speed;
  unit.playState(ActionState.MOVE, ActionName.MOVE, true);
  // Start and end are the same moment, so the walk that `playState` has just begun is frozen in
  // that pose.
  unit.play(ActionName.MOVE, true, undefined, CHARGE_POSE, 1, CHARGE_POSE);
  unit.moveTo(ts, x, y, ActionState.MOVE, () => slowDown(unit), Motion.CUBIC);
  playFireSound(skill);
};

export const shift: Op = (unit, { ts, args: [x, y] }) => push(unit, ts, x, y, Motion.STRAIGHT);

export const hitFly: Op = (unit, { ts, args: [x, y] }) => {
  unit.play(ActionName.HIT);
  push(unit, ts, x, y, Motion.JUMP);
  const { lineto } = unit;
  // `push` has to come first, because the curve changed here belongs to the new way. For a way of
  // 70 pixels b becomes 100 and a -400.
  if (!lineto) return;
  lineto.coefficient = 1;
  lineto.b = Math.hypot(x - lineto.ox, y - lineto.oy) * FLIGHT_HEIGHT;
  lineto.a = -4 * lineto.b;
};

function push(unit: RoleActor, start: number, x: number, y: number, path: number) {
  unit.speed = PUSH_SPEED;
  const land = () => {
    slowDown(unit);
    unit.play(ActionName.HIT, false);
  };
  unit.shiftTo(start, x, y, land, path);
}

/** Whoever dies in the air lies on the ground below. */
export function fallDown(unit: RoleActor, now: number) {
  const { state, lineto } = unit;
  if (state !== ActionState.MOVE || lineto?.type !== Motion.JUMP || !lineto.time) return;
  // Height is taken from the straight line between start and goal, not from the curve. 100 ms into
  // a way of 400 ms from y 300 to 500, the share is 0.25 and y becomes 350. The cap keeps a late
  // call from passing the goal.
  const share = Math.min(1, (now - lineto.startStamp) / lineto.time);
  unit.y = lineto.oy + (lineto.ty - lineto.oy) * share;
}

export const leap: Op = (unit, { ts, args: [, x, y, way, speed, delay] }, skill) => {
  if (skill) addFireEffects(unit, skill);
  playFireSound(skill);
  unit.way = way;
  let isInAir = false;
  const action = ActionName.getActionByID(skill?.action ?? 0);
  // The action may end in the air.
  const goOn = () => {
    // Once he has landed the flag is false, so an action that outlasts the flight doesn't put him
    // back into the air.
    if (isInAir) unit.state = ActionState.MOVE2;
  };
  if (action) unit.play(action, false, goOn);
  const start = () => {
    isInAir = true;
    unit.speed = speed;
    unit.state = ActionState.MOVE2;
    const land = () => {
      isInAir = false;
      slowDown(unit);
    };
    // Counted from the frame's time, so a timer that fires late doesn't put off the landing.
    unit.moveTo(ts + delay, x, y, ActionState.MOVE2, land);
  };
  if (delay > 0) CombatTimer.once(delay, unit, start);
  else start();
};

// Coming and going

/** Those who have vanished, and what lets them appear. */
const vanished = new WeakMap<RoleActor, () => void>();

/** Whatever happens to somebody who has vanished happens where he was going. */
export function appearNow(unit: RoleActor) {
  vanished.get(unit)?.();
}

export const teleport: Op = (unit, { args: [, x, y, way] }, skill) => {
  const appear = () => {
    // Both `appearNow` and the timer or fade may call this. The first call removes the entry, so a
    // later one does nothing, and neither does one left over from an earlier teleport.
    if (vanished.get(unit) !== appear) return;
    vanished.delete(unit);
    // The fade must stop here, or it would go on lowering the alpha that `showArrival` sets.
    CombatTimer.clearTween(unit);
    unit.moveEnd(x, y, way);
    showArrival(unit, skill);
  };
  vanished.set(unit, appear);
  playFireSound(skill);
  const action = ActionName.getActionByID(skill?.action ?? 0);
  if (action) {
    unit.play(action, false, undefined, 0, 2);
    // Counted on the fight's clock: he arrives also when nobody looks.
    const length = unit.body?.template.animation(action)?.duration ?? 0;
    // The action plays at double speed, so one of 0.8 s lets him appear after 400 ms. Without a
    // body or animation the length is 0.
    CombatTimer.once((length * 1000) / 2, unit, appear);
  } else {
    CombatTimer.tween(unit, { alpha: 0 }, VANISH_MS, undefined, appear);
    for (const body of skill?.fireEffect ?? []) addEffect(body, unit.x, unit.y + 1)?.setScale(unit.bodyScale);
  }
};

function showArrival(unit: RoleActor, skill: SkillConfig | undefined) {
  // Buffs decide how opaque he is, so he returns to that value and not simply to 1.
  const alpha = Buff.alphaOf(unit);
  const action = ActionName.getActionByID(skill?.action2 ?? 0);
  if (action) {
    unit.alpha = alpha;
    unit.play(action, false, undefined, 0, 2);
    return;
  }
  unit.alpha = 0;
  addEffect(skill?.hitEffect ?? 0, unit.x, unit.y + 1);
  CombatTimer.tween(unit, { alpha }, APPEAR_MS);
}

export const sing: Op = (unit, { args: [, duration, hidden] }, skill) => {
  if (hidden) unit.visible = false;
  else unit.play(ActionName.getActionByID(skill?.action2 ?? 0) ?? ActionName.STAND);
  CombatTimer.once(duration, unit, endSong, [unit]);
};

function endSong(unit: RoleActor) {
  unit.play(ActionName.STAND);
  unit.visible = true;
}
