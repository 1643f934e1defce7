import type { MarbleUnitInfo } from '../../../net/wire/records';
import { FIELD, RADIUS } from './field';
import { Vector2 } from './Vector2';

/** The line is felt out in strides of so many pixels. */
const STRIDE = 10;
const MOST_STRIDES = 100;
const MOST_BOUNCES = 2;
/** A monster as near as this to the first bounce is in the way. */
const NEAR = 10;

export interface AimLine {
  start: Vector2;
  /** Where the ball will be thrown back. */
  bounces: readonly Vector2[];
  /** The monsters at the first of these. */
  inTheWay: readonly MarbleUnitInfo[];
}

const touches = (point: Vector2, { x, y, bodyRadius }: MarbleUnitInfo, gap = 0) =>
  Math.hypot(point.x - x, point.y - y) < RADIUS + bodyRadius + gap;

/** Follows the ball on its way from `start`, away from the finger. */
export function aimFrom(start: Vector2, finger: Vector2, monsters: readonly MarbleUnitInfo[]): AimLine {
  const bounces: Vector2[] = [];
  let direction = start.subtract(finger).normalize();
  let place = start;
  for (let stride = 0; stride < MOST_STRIDES && bounces.length < MOST_BOUNCES; stride++) {
    place = place.add(direction.multiply(STRIDE));
    const turned = thrownBack(place, direction, monsters);
    if (turned !== direction) bounces.push(place);
    direction = turned;
  }
  const inTheWay = bounces.length ? monsters.filter((unit) => touches(bounces[0], unit, NEAR)) : [];
  return { start, bounces, inTheWay };
}

/** The same direction where nothing is met. */
function thrownBack(place: Vector2, direction: Vector2, monsters: readonly MarbleUnitInfo[]) {
  const isBeside = place.x < RADIUS || place.x > FIELD.width - RADIUS;
  const isAboveOrBelow = place.y < RADIUS || place.y > FIELD.height - RADIUS;
  const walls = new Vector2(isBeside ? -direction.x : direction.x, isAboveOrBelow ? -direction.y : direction.y);
  const turned = isBeside || isAboveOrBelow ? walls : direction;
  const met = monsters.find((unit) => touches(place, unit));
  return met ? turned.reflect(place.subtract(new Vector2(met.x, met.y)).normalize()) : turned;
}
