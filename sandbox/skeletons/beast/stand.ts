import { legTurns } from '../motion/reach';
import type { Pose } from '../motion/score';
import type { Shifts } from '../motion/stance';
import type { Rig } from '../rig/Rig';
import type { Frame } from './measure';

type Leg = 'NF' | 'NB' | 'FF' | 'FB';

/** What an animator moves: near and far legs, front and back, and the line from the tail to the jaw. */
export type Control =
  | 'forward'
  | 'up'
  | 'turn'
  | 'tall'
  | 'trunkForward'
  | 'trunkUp'
  | 'rear'
  | 'neck'
  | 'nod'
  | 'jaw'
  | 'tail'
  | `step${Leg}`
  | `lift${Leg}`
  | 'blink'
  | 'slash'
  | 'slashTurn'
  | 'slashSize';

export function standing(rig: Rig, { paws }: Frame) {
  return (pose: Pose<Control>): Shifts => {
    const trunk = { x: -pose.trunkForward, y: pose.trunkUp };
    const lifted = Math.max(0.4, 1 - Math.max(pose.up, 0) / 400);
    const shifts: Shifts = {
      ground: { x: -pose.forward, scaleX: lifted, scaleY: lifted },
      figure: { x: -pose.forward, y: pose.up, turn: pose.turn, scaleX: 1 / Math.sqrt(pose.tall), scaleY: pose.tall },
      trunk: { ...trunk, turn: -pose.rear },
      neck: { turn: pose.neck },
      head: { turn: pose.nod },
      jaw: { turn: pose.jaw },
      tail1: { turn: pose.tail },
      slash: { turn: pose.slashTurn, scaleX: pose.slashSize, scaleY: pose.slashSize },
    };
    for (const { name, hind } of paws) {
      const leg = { body: 'trunk', thigh: `leg${name}`, shin: `shin${name}`, foot: `foot${name}`, bendsBack: hind };
      const step = {
        body: trunk,
        tilt: -pose.rear,
        forward: pose[`step${name as Leg}`],
        up: pose[`lift${name as Leg}`],
        toe: 0,
      };
      Object.assign(shifts, legTurns(rig, leg, step));
    }
    return shifts;
  };
}
