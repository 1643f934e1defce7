import type { Pen } from '../../art/brush';
import { type Body, buildBody } from '../body';
import type { ActionSpec, BoneMotion, Key, SlotMotion } from '../format/skeletonFile';
import { idle, thinned } from '../motion/keys';
import type { Layer } from '../rig/layers';
import { type Joint, Rig } from '../rig/Rig';

/** A picture that an effect is made of, painted round the origin. */
export interface Sprite {
  width: number;
  height: number;
  paint(pen: Pen): void;
  /** Adds its light to what lies beneath. */
  light?: boolean;
  /** Pixels for one of the drawing; soft pictures need few. */
  density?: number;
}

/** Where a part is at a moment, how large and how visible. Turns are in degrees with the clock, y grows downwards. */
export interface State {
  x?: number;
  y?: number;
  turn?: number;
  size?: number;
  /** Height against width. */
  stretch?: number;
  alpha?: number;
}

/** One part of an effect; `way` goes from 0 to 1 in the course of an act. */
export interface Part {
  sprite: Sprite;
  /** Lies flat on the ground. */
  ground?: boolean;
  at(way: number): State;
}

export interface Act {
  length: number;
  parts: Part[];
}

export interface Effect {
  width: number;
  height: number;
  /** Shown for every action that has no act of its own. */
  main: Act;
  /** The longest side of a page, where its pictures must spread over several. */
  pageSize?: number;
  /** Acts by the names of the actions that show them. */
  acts?: Record<string, Act>;
  /** All that it is ever asked for, where that is certain: long acts make large files. */
  actions?: readonly string[];
}

/** The names that effects are asked for by, the default look first. */
const actionNames = [
  'animation',
  'idle',
  'show',
  'animation2',
  'idle1',
  'show1',
  'move',
  'move1',
  'attack',
  'attack2',
  'skill1',
  'skill2',
  'skill3',
  'skill4',
  'hit',
  'stun',
  'dead',
  'jump1',
  'jump2',
  'collect',
  'mining',
  ...[1, 2, 3, 4, 5].flatMap((step) => [`skill1_${step}`, `skill2_${step}`]),
];

/** Names that screens do ask effects for; the others are there for the one that is asked for by mistake. */
const USUAL = 6;
const RATE = 24;
const ROUGH_RATE = 7;
/** How flat a circle on the ground looks. */
const GROUND = 0.36;

export function buildEffect(id: string, effect: Effect): Body {
  const acts = [effect.main, ...Object.values(effect.acts ?? {})];
  const sprites = [...new Set(acts.flatMap((act) => act.parts.map((part) => part.sprite)))];
  const nameOf = (sprite: Sprite) => `sprite${sprites.indexOf(sprite)}`;
  const layers = new Map<string, Layer>();
  for (let index = 0; index < Math.max(...acts.map((act) => act.parts.length)); index++) {
    for (const part of acts.flatMap((act) => act.parts[index] ?? [])) {
      const { sprite } = part;
      const slot = slotOf(index, part);
      layers.set(`${slot} ${nameOf(sprite)}`, layerOf(sprite, nameOf(sprite), slot));
    }
  }
  const slots = [...new Set([...layers.values()].map((layer) => layer.bone))];
  const rig = new Rig([
    { name: 'root', at: [0, 0] },
    { name: 'ground', parent: 'root', at: [0, 0], scale: [1, GROUND] },
    ...slots.map((name): Joint => ({ name, parent: name.startsWith('ground') ? 'ground' : 'root', at: [0, 0] })),
  ]);
  const films = new Map(acts.map((act) => [act, filmOf(act, nameOf, RATE)]));
  const rough = filmOf(effect.main, nameOf, ROUGH_RATE);
  const names = new Set([...(effect.actions ?? actionNames), ...Object.keys(effect.acts ?? {})]);
  const actions = [...names].map((name, index): ActionSpec => {
    const film = effect.acts?.[name] ?? (index < USUAL ? effect.main : undefined);
    return { name, ...((film && films.get(film)) ?? rough) };
  });
  const { width, height, pageSize } = effect;
  return buildBody({
    id,
    rig,
    layers: [...layers.values()],
    actions,
    width,
    height,
    density: 1,
    hidden: slots,
    pageSize,
  });
}

type Film = Omit<ActionSpec, 'name'>;

/** Parts that blend or lie otherwise need slots of their own: these things can't change in the course of an act. */
const slotOf = (index: number, { sprite, ground }: Part) =>
  `${ground ? 'ground' : ''}${sprite.light ? 'light' : 'part'}${index}`;

function layerOf(sprite: Sprite, name: string, slot: string): Layer {
  const [x, y] = [sprite.width / 2, sprite.height / 2];
  return {
    name,
    slot,
    bone: slot,
    area: { left: -x, right: x, top: -y, bottom: y },
    paint: (pen) => sprite.paint(pen),
    light: sprite.light,
    density: sprite.density,
  };
}

function filmOf({ length, parts }: Act, nameOf: (sprite: Sprite) => string, rate: number): Film {
  const frames = Math.max(1, Math.round((length / 1000) * rate));
  const film: Film = { bones: {}, slots: {} };
  parts.forEach((part, index) => {
    const states = Array.from({ length: frames + 1 }, (_, frame): Shot => {
      const way = frame / frames;
      return { time: (way * length) / 1000, ...part.at(way) };
    });
    const slot = slotOf(index, part);
    film.bones[slot] = motionOf(states);
    film.slots[slot] = fadeOf(states, nameOf(part.sprite));
  });
  return film;
}

type Shot = State & { time: number };

function motionOf(states: Shot[]): BoneMotion {
  const motion: BoneMotion = {};
  const places = states.map(({ time, x = 0, y = 0 }): Key => [time, x, -y]);
  const turns = states.map(({ time, turn = 0 }): Key => [time, -turn]);
  const sizes = states.map(({ time, size = 1, stretch = 1 }): Key => [time, size, size * stretch]);
  if (!idle(places, 0, 0.1)) motion.translate = thinned(places, 0.5);
  if (!idle(turns, 0, 0.1)) motion.rotate = thinned(turns, 0.8);
  if (!idle(sizes, 1, 0.001)) motion.scale = thinned(sizes, 0.012);
  return motion;
}

/** Shows the sprite only while there is something of it to see. The length of the act is kept by the last key. */
function fadeOf(states: Shot[], sprite: string): SlotMotion {
  const opacity = ({ alpha = 1 }: Shot) => Math.max(0, Math.min(alpha, 1));
  const shows = states
    .map((state): [number, string | null] => [state.time, opacity(state) > 0.02 ? sprite : null])
    .filter(([, shown], index, all) => !index || shown !== all[index - 1][1]);
  const color = thinned(
    states.map((state): Key => [state.time, 1, 1, 1, opacity(state)]),
    0.03,
  );
  return { shows, color };
}
