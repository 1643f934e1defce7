import { legTurns } from '../motion/reach';
import type { Pose } from '../motion/score';
import type { Shifts } from '../motion/stance';
import type { Rig } from '../rig/Rig';

/**
 * What an animator moves. Forward is where the figure looks. Arms are turned from hanging (0) through forward (90)
 * to up (180); elbows and the weapon are measured against the arm they are on. `N` is the near side, `F` the far one.
 */
export type Control =
  | 'forward'
  | 'up'
  | 'turn'
  | 'spin'
  | 'tall'
  | 'hipForward'
  | 'hipUp'
  | 'tilt'
  | 'lean'
  | 'nod'
  | 'armN'
  | 'elbowN'
  | 'gripN'
  | 'armF'
  | 'elbowF'
  | 'gripF'
  | 'stepN'
  | 'liftN'
  | 'toeN'
  | 'stepF'
  | 'liftF'
  | 'toeF'
  | 'blink'
  | 'slash'
  | 'slashTurn'
  | 'slashSize'
  | 'cloud';

/** Turns a pose into what each bone has to do. `size` is the figure's height against that of a field figure. */
export function standing(rig: Rig, size: number) {
  return (pose: Pose<Control>): Shifts => {
    const hip = { x: -pose.hipForward * size, y: pose.hipUp * size };
    const leg = (side: 'N' | 'F') =>
      legTurns(
        rig,
        { body: 'hip', thigh: `leg${side}`, shin: `shin${side}`, foot: `foot${side}` },
        {
          body: hip,
          tilt: pose.tilt,
          forward: pose[`step${side}`] * size,
          up: pose[`lift${side}`] * size,
          toe: pose[`toe${side}`],
        },
      );
    const lifted = Math.max(0.4, 1 - Math.max(pose.up, 0) / 400);
    const broad = 1 / Math.sqrt(pose.tall);
    const fallen = -Math.sin((pose.turn * Math.PI) / 180);
    return {
      ground: { x: (fallen * 210 - pose.forward) * size, scaleX: lifted * (1 + Math.abs(fallen)), scaleY: lifted },
      figure: { x: -pose.forward * size, y: pose.up * size, turn: pose.turn, scaleX: broad, scaleY: pose.tall },
      body: { turn: pose.spin },
      slash: { turn: pose.slashTurn, scaleX: pose.slashSize, scaleY: pose.slashSize },
      hip: { ...hip, turn: pose.tilt },
      chest: { turn: pose.lean },
      head: { turn: pose.nod },
      ...arm(rig, 'N', pose.armN, pose.elbowN, pose.gripN),
      ...arm(rig, 'F', pose.armF, pose.elbowF, pose.gripF),
      ...leg('N'),
      ...leg('F'),
    };
  };
}

function arm(rig: Rig, side: 'N' | 'F', raised: number, bent: number, grip: number): Shifts {
  const [upper, fore, weapon] = [`arm${side}`, `fore${side}`, `weapon${side}`].map((bone) =>
    raisedOf(rig.get(bone).angle),
  );
  return {
    [`arm${side}`]: { turn: upper - raised },
    [`fore${side}`]: { turn: fore - upper - bent },
    [`weapon${side}`]: { turn: weapon - fore - grip },
  };
}

/** How far a direction is raised forward from hanging, from -180 up to 180. */
function raisedOf(angle: number) {
  const raised = -90 - angle;
  return raised - (Math.ceil((raised + 180) / 360) - 1) * 360;
}
