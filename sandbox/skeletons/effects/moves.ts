import { Random } from '../../art/random';
import type { Act, Part, Sprite, State } from './effect';

/** Ways in which the parts of an effect move. Each takes a share of the act's time, from 0 to 1. */

export const clamp = (value: number) => Math.max(0, Math.min(value, 1));

/** 0 before `from`, 1 after `to`. */
export const span = (way: number, from: number, to: number) => clamp((way - from) / (to - from));

export const out = (way: number) => 1 - (1 - way) ** 3;

/** Up and down again: 0 at both ends. */
export const bump = (way: number) => Math.sin(clamp(way) * Math.PI);

export const wave = (way: number, behind = 0, rounds = 1) => Math.sin((way * rounds - behind) * Math.PI * 2);

/** Appears at once, grows and fades. */
export function pop(
  sprite: Sprite,
  { from = 0, to = 1, small = 0.3, large = 1, alpha = 1, turn = 0, stretch = 1, y = 0 } = {},
): Part {
  return {
    sprite,
    at(way) {
      const own = span(way, from, to);
      const there = way >= from && own < 1;
      return {
        size: small + (large - small) * out(own),
        alpha: there ? alpha * (1 - own ** 2) : 0,
        turn: turn * own,
        stretch,
        y,
      };
    },
  };
}

interface Burst {
  count: number;
  /** How far they fly, and how much they fall meanwhile. */
  reach: number;
  fall?: number;
  from?: number;
  to?: number;
  /** Between which directions, in degrees: 0 is right, 90 down. */
  fan?: [number, number];
  size?: [number, number];
  /** Turns them along their way. */
  aimed?: boolean;
  spin?: number;
  seed?: string;
}

/** Pieces that fly apart from the middle. */
export function burst(
  sprite: Sprite,
  {
    count,
    reach,
    fall = 0,
    from = 0,
    to = 1,
    fan = [0, 360],
    size = [0.6, 1.2],
    aimed,
    spin = 0,
    seed = 'burst',
  }: Burst,
): Part[] {
  const random = new Random(seed + count);
  return Array.from({ length: count }, (_, index) => {
    const angle = fan[0] + ((index + random.between(0.1, 0.9)) / count) * (fan[1] - fan[0]);
    const [far, large, start] = [
      reach * random.between(0.55, 1),
      random.between(...size),
      from + random.between(0, (to - from) * 0.18),
    ];
    const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    const turn = random.between(-spin, spin);
    return {
      sprite,
      at(way): State {
        const own = span(way, start, to);
        const gone = out(own) * far;
        return {
          x: cos * gone,
          y: sin * gone + fall * own ** 2,
          size: large * (1 - own * 0.55),
          alpha: way < start || own >= 1 ? 0 : 1 - own ** 3,
          turn: aimed ? angle : turn * own,
        };
      },
    };
  });
}

interface Drift {
  count: number;
  width: number;
  height: number;
  /** How far a piece gets in the act, in pixels to the right and down. */
  way: [number, number];
  sway?: number;
  size?: [number, number];
  alpha?: number;
  spin?: number;
  /** The middle of the area; its centre unless given. */
  at?: [number, number];
  seed?: string;
}

/** Pieces that drift through an area without end: each fades in and out on a stretch of its own. */
export function drift(
  sprite: Sprite,
  {
    count,
    width,
    height,
    way: [dx, dy],
    sway = 0,
    size = [0.6, 1.2],
    alpha = 1,
    spin = 0,
    at = [0, 0],
    seed = 'drift',
  }: Drift,
): Part[] {
  const random = new Random(seed + count);
  return Array.from({ length: count }, (_, index) => {
    // Steps of the golden cut spread them evenly without any order to be seen.
    const x = at[0] + (((index * 0.618 + random.between(0, 0.2)) % 1) - 0.5) * width;
    const y = at[1] + random.between(-height / 2, height / 2);
    const [large, behind, swing, turn] = [
      random.between(...size),
      (index + random.next() * 0.6) / count,
      random.between(-sway, sway),
      random.between(-spin, spin),
    ];
    const start = random.between(0, 360);
    return {
      sprite,
      at(way): State {
        const own = (way + behind) % 1;
        return {
          x: x + dx * (own - 0.5) + swing * wave(own),
          y: y + dy * (own - 0.5),
          size: large,
          alpha: alpha * bump(own) ** 0.7,
          turn: start + turn * own,
        };
      },
    };
  });
}

/** A part that stays, breathing a little. */
export function hold(
  sprite: Sprite,
  state: State = {},
  breath: { size?: number; alpha?: number; y?: number; rounds?: number; turn?: number; behind?: number } = {},
): Part {
  const { size = 0, alpha = 0, y = 0, rounds = 1, turn = 0, behind = 0 } = breath;
  return {
    sprite,
    at(way) {
      const beat = wave(way, behind, rounds);
      return {
        ...state,
        size: (state.size ?? 1) * (1 + size * beat),
        alpha: (state.alpha ?? 1) * (1 - alpha * (0.5 + beat / 2)),
        y: (state.y ?? 0) + y * beat,
        turn: (state.turn ?? 0) + turn * way,
      };
    },
  };
}

/** The same parts, coming in; at the end they stand where the loop begins. */
export function entering({ length, parts }: Act, time = 700, grow = 0.2): Act {
  const share = time / length;
  return {
    length: time,
    parts: parts.map(({ sprite, ground, at }) => ({
      sprite,
      ground,
      at(way) {
        const state = at((((way - 1) * share) % 1) + 1);
        const come = out(way);
        return { ...state, alpha: (state.alpha ?? 1) * come, size: (state.size ?? 1) * (1 - grow + grow * come) };
      },
    })),
  };
}
