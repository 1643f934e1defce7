/** How a control gets from one beat to the next. */
export type Ease = 'smooth' | 'fast' | 'slow' | 'even' | 'over';

const eases: Record<Ease, (way: number) => number> = {
  smooth: (way) => way * way * (3 - 2 * way),
  /** Leaves at once and settles softly: blows and landings. */
  fast: (way) => 1 - (1 - way) ** 3,
  /** Gathers speed: the way into a jump or a fall. */
  slow: (way) => way * way,
  even: (way) => way,
  /** Goes a little too far and comes back. */
  over: (way) => 1 + 2.7 * (way - 1) ** 3 + 1.7 * (way - 1) ** 2,
};

export type Pose<Control extends string> = Record<Control, number>;

/** A moment at which some of the controls have a given place; the others are on their way elsewhere. */
export interface Beat<Control extends string> {
  /** In ms. */
  at: number;
  ease?: Ease;
  pose: Partial<Pose<Control>>;
}

/** A wave on top of the beats, in whole rounds, so that a loop closes. */
export interface Sway<Control extends string> {
  control: Control;
  size: number;
  rounds?: number;
  /** 0 to 1: how much of a round the wave is behind. */
  behind?: number;
}

/** An action as an animator notes it down: which control is where at what time. */
export interface Score<Control extends string> {
  length: number;
  loop?: boolean;
  /** The pose that the action starts from. */
  from: Pose<Control>;
  beats?: Beat<Control>[];
  sways?: Sway<Control>[];
  /** Air that blows past the figure in pixels a second, above 0 from its front. */
  wind?: number;
  /** Controls that come a little after the others, in ms; it makes a body look soft. */
  late?: Partial<Pose<Control>>;
}

export function poseAt<Control extends string>(score: Score<Control>, time: number): Pose<Control> {
  const pose = { ...score.from };
  for (const control of Object.keys(pose) as Control[]) {
    const moment = delayed(score, time, score.late?.[control] ?? 0);
    pose[control] = placeOf(score, control, moment);
  }
  for (const { control, size, rounds = 1, behind = 0 } of score.sways ?? []) {
    const moment = delayed(score, time, score.late?.[control] ?? 0);
    pose[control] += size * Math.sin((moment / score.length) * rounds * Math.PI * 2 - behind * Math.PI * 2);
  }
  return pose;
}

function delayed({ loop, length }: Score<string>, time: number, delay: number) {
  const moment = time - delay;
  return loop ? ((moment % length) + length) % length : Math.max(moment, 0);
}

function placeOf<Control extends string>({ from, beats = [] }: Score<Control>, control: Control, time: number) {
  let last = { at: 0, value: from[control] };
  for (const { at, pose, ease = 'smooth' } of beats) {
    const value = pose[control];
    if (value === undefined) continue;
    if (time < at) return last.value + (value - last.value) * eases[ease]((time - last.at) / (at - last.at));
    last = { at, value };
  }
  return last.value;
}
