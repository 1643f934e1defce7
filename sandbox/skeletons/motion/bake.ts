import type { ActionSpec, BoneMotion, BoneSpec, Key, SlotMotion } from '../format/skeletonFile';
import { type Follow, Follower } from './Follower';
import { idle, thinned } from './keys';
import { type Pose, poseAt, type Score } from './score';
import { placeBone, type Shifts, type WorldBone } from './stance';

/** A body that can take a pose: its bones, what its controls do to them, and what follows by itself. */
export interface Puppet<Control extends string> {
  bones: BoneSpec[];
  stand(pose: Pose<Control>): Shifts;
  follows: Follow[];
  /** Slots that are only there at times, and the control that tells how much of them shows. */
  fades: Record<string, Control>;
}

interface Motion {
  bones: Record<string, BoneMotion>;
  slots: Record<string, SlotMotion>;
}

const RATE = 30;
/** Steps of what follows for each picture kept; springs need finer ones. */
const STEPS = 4;
/** Rounds that a loop turns before it is noted down, so that hair and cloth end where they began. */
const WARM_UP = 3;
const TURN_TOLERANCE = 0.45;
const PLACE_TOLERANCE = 0.35;
const SCALE_TOLERANCE = 0.004;

/** Plays every action; several names may stand for the same one. */
export function bakeAll<Control extends string>(
  puppet: Puppet<Control>,
  scores: Record<string, Score<Control>>,
): ActionSpec[] {
  const motions = new Map<string, Motion>();
  return Object.entries(scores).map(([name, score]) => {
    const notes = JSON.stringify(score);
    const motion = motions.get(notes) ?? bake(puppet, score);
    motions.set(notes, motion);
    return { name, ...motion };
  });
}

/** Plays an action once and notes down what every bone did. */
function bake<Control extends string>(puppet: Puppet<Control>, score: Score<Control>): Motion {
  const frames = Math.max(2, Math.round((score.length / 1000) * RATE));
  const film = new Film(puppet, score);
  const settle = score.loop ? frames * WARM_UP : RATE;
  for (let frame = -settle; frame < 0; frame++) film.expose(score.loop ? (frame / frames) * score.length : 0);
  const shots: { time: number; shifts: Shifts }[] = [];
  for (let frame = 0; frame <= frames; frame++) {
    const time = (frame / frames) * score.length;
    shots.push({ time: time / 1000, shifts: film.expose(time) });
  }
  if (score.loop) shots[frames].shifts = shots[0].shifts;
  const times = shots.map(({ time }) => time);
  return {
    bones: filled(puppet.bones.map(({ name }) => [name, motionOf(shots, name)])),
    slots: filled(Object.entries(puppet.fades).map(([slot, control]) => [slot, fadeOf(slot, control, score, times)])),
  };
}

function filled<T extends object>(entries: [string, T][]): Record<string, T> {
  return Object.fromEntries(entries.filter(([, motion]) => Object.keys(motion).length));
}

/** A part that comes and goes is taken out while nothing of it shows: what is not there costs nothing. */
function fadeOf<Control extends string>(
  slot: string,
  control: Control,
  score: Score<Control>,
  times: number[],
): SlotMotion {
  const opacities = times.map((time): Key => [time, Math.max(0, Math.min(poseAt(score, time * 1000)[control], 1))]);
  const shown = opacities.map(([time, opacity]): [number, string | null] => [time, opacity > 0.02 ? slot : null]);
  if (shown.every(([, part]) => part === null)) return {};
  const shows = shown.filter(([, part], index) => index === 0 || part !== shown[index - 1][1]);
  if (opacities.every(([, opacity]) => opacity < 0.02 || opacity > 0.98)) return { shows };
  return { shows, color: thinned(opacities, 0.02).map(([time, opacity]): Key => [time, 1, 1, 1, opacity]) };
}

class Film<Control extends string> {
  private readonly followers: Map<string, Follower>;
  private last: number | undefined;

  constructor(
    private readonly puppet: Puppet<Control>,
    private readonly score: Score<Control>,
  ) {
    const bones = new Map(puppet.bones.map((bone) => [bone.name, bone]));
    this.followers = new Map(
      puppet.follows.map((follow) => [follow.bone, new Follower(follow, bones.get(follow.bone) as BoneSpec)]),
    );
  }

  expose(time: number): Shifts {
    const from = this.last ?? time;
    this.last = time;
    let shifts: Shifts = {};
    for (let step = 1; step <= STEPS; step++) shifts = this.move(from + ((time - from) * step) / STEPS);
    return shifts;
  }

  private move(time: number): Shifts {
    const { puppet, score } = this;
    const shifts = puppet.stand(poseAt(score, time));
    const world = new Map<string, WorldBone>();
    const turns: Record<string, number> = {};
    for (const [name, shift] of Object.entries(shifts)) turns[name] = shift.turn ?? 0;
    for (const bone of puppet.bones) {
      const parent = bone.parent === undefined ? undefined : world.get(bone.parent);
      const follower = this.followers.get(bone.name);
      if (follower && parent) {
        const at = { ...placeBone(bone, undefined, parent), angle: parent.angle };
        const guide = follower.follow.guide?.(turns) ?? 0;
        shifts[bone.name] = { turn: follower.step(at, 1 / RATE / STEPS, score.wind ?? 0, guide) };
      }
      world.set(bone.name, placeBone(bone, shifts[bone.name], parent));
    }
    return shifts;
  }
}

function motionOf(shots: { time: number; shifts: Shifts }[], bone: string): BoneMotion {
  const motion: BoneMotion = {};
  const turns = shots.map(({ time, shifts }): Key => [time, shifts[bone]?.turn ?? 0]);
  const places = shots.map(({ time, shifts }): Key => [time, shifts[bone]?.x ?? 0, shifts[bone]?.y ?? 0]);
  const scales = shots.map(({ time, shifts }): Key => [time, shifts[bone]?.scaleX ?? 1, shifts[bone]?.scaleY ?? 1]);
  if (!idle(turns, 0, TURN_TOLERANCE)) motion.rotate = thinned(turns, TURN_TOLERANCE);
  if (!idle(places, 0, PLACE_TOLERANCE)) motion.translate = thinned(places, PLACE_TOLERANCE);
  if (!idle(scales, 1, SCALE_TOLERANCE)) motion.scale = thinned(scales, SCALE_TOLERANCE);
  return motion;
}
