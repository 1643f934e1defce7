import type { Rig } from '../rig/Rig';
import type { Shifts } from './stance';

const DEGREES = 180 / Math.PI;

/** A leg by the names of its bones, and the bone that it hangs on. */
export interface Leg {
  body: string;
  thigh: string;
  shin: string;
  foot: string;
  /** Hind legs of animals bend the other way. */
  bendsBack?: boolean;
}

export interface Step {
  /** Where the body has gone, and how it is tilted. */
  body: { x: number; y: number };
  tilt: number;
  /** Where the foot is against its place on the drawing, and how its toes point: above 0 upwards. */
  forward: number;
  up: number;
  toe: number;
}

/** Bends a leg so that its foot comes to stand where it should. */
export function legTurns(rig: Rig, leg: Leg, { body, tilt, forward, up, toe }: Step): Shifts {
  const [trunk, thigh, shin, foot] = [leg.body, leg.thigh, leg.shin, leg.foot].map((name) => rig.get(name));
  const [cos, sin] = [Math.cos(tilt / DEGREES), Math.sin(tilt / DEGREES)];
  const [dx, dy] = [thigh.x - trunk.x, thigh.y - trunk.y];
  const from = [trunk.x + body.x + dx * cos - dy * sin, trunk.y + body.y + dx * sin + dy * cos];
  const way = [foot.x - forward - from[0], foot.y + up - from[1]];
  const longest = thigh.length + shin.length - 0.2;
  const distance = Math.min(Math.max(Math.hypot(way[0], way[1]), Math.abs(thigh.length - shin.length) + 4), longest);
  const direct = Math.atan2(way[1], way[0]) * DEGREES;
  const side = leg.bendsBack ? -1 : 1;
  const thighAngle = direct - side * corner(thigh.length, distance, shin.length);
  const shinAngle = thighAngle + side * (180 - corner(thigh.length, shin.length, distance));
  const thighTurn = shortTurn(thighAngle - thigh.angle);
  const shinTurn = shortTurn(shinAngle - shin.angle);
  return {
    [leg.thigh]: { turn: thighTurn - tilt },
    [leg.shin]: { turn: shortTurn(shinTurn - thighTurn) },
    [leg.foot]: { turn: shortTurn(-toe - shinTurn) },
  };
}

/** The angle between two sides of a triangle, in degrees. */
function corner(first: number, second: number, opposite: number) {
  const cosine = (first ** 2 + second ** 2 - opposite ** 2) / (2 * first * second);
  return Math.acos(Math.max(-1, Math.min(cosine, 1))) * DEGREES;
}

function shortTurn(degrees: number) {
  return degrees - Math.round(degrees / 360) * 360;
}
