import type { Point } from '../../art/brush';
import { type Joint, Rig } from '../rig/Rig';
import type { Beast } from './look';

export interface Paw {
  name: string;
  top: Point;
  knee: Point;
  foot: Point;
  hind: boolean;
  near: boolean;
}

/** Where an animal's joints lie on its drawing. It looks to the left and stands on y 0. */
export interface Frame {
  trunk: Point;
  neck: Point;
  head: Point;
  tail: Point;
  paws: Paw[];
}

export function frameOf({ bulk, hooves }: Beast): Frame {
  const tall = hooves ? 1.1 : 1;
  const back = -206 * tall;
  const paw = (name: string, x: number, hind: boolean, near: boolean): Paw => ({
    name,
    hind,
    near,
    top: [x, back + 44],
    knee: [x + (hind ? 16 : -5), back * 0.44],
    foot: [x + (hind ? -4 : -8), -12],
  });
  return {
    trunk: [30, back],
    neck: [-88 * bulk, back - 12],
    head: [-150 * bulk ** 0.5, back - 88],
    tail: [142 * bulk, back - 6],
    paws: [
      paw('NF', -62, false, true),
      paw('NB', 116, true, true),
      paw('FF', -86, false, false),
      paw('FB', 82, true, false),
    ],
  };
}

export function beastRig({ trunk, neck, head, tail, paws }: Frame): Rig {
  const legs = paws.flatMap(({ name, top, knee, foot }): Joint[] => [
    { name: `leg${name}`, parent: 'trunk', at: top, to: knee },
    { name: `shin${name}`, parent: `leg${name}`, at: knee, to: foot },
    { name: `foot${name}`, parent: `shin${name}`, at: foot, to: [foot[0] - 30, foot[1]] },
  ]);
  return new Rig([
    { name: 'root', at: [0, 0] },
    { name: 'ground', parent: 'root', at: [0, 0] },
    { name: 'figure', parent: 'root', at: [0, 0] },
    { name: 'slash', parent: 'figure', at: [head[0] + 30, head[1] + 60] },
    { name: 'trunk', parent: 'figure', at: trunk, to: [trunk[0] - 100, trunk[1]] },
    { name: 'neck', parent: 'trunk', at: neck, to: head },
    { name: 'head', parent: 'neck', at: [head[0] + 26, head[1] + 14], to: [head[0] - 70, head[1] + 14] },
    { name: 'jaw', parent: 'head', at: [head[0] + 2, head[1] + 34], to: [head[0] - 74, head[1] + 44] },
    { name: 'mane', parent: 'neck', at: [head[0] + 50, head[1] - 10], to: [head[0] + 110, head[1] + 60] },
    { name: 'tail1', parent: 'trunk', at: tail, to: [tail[0] + 56, tail[1] - 26] },
    { name: 'tail2', parent: 'tail1', at: [tail[0] + 56, tail[1] - 26], to: [tail[0] + 96, tail[1] - 78] },
    { name: 'tail3', parent: 'tail2', at: [tail[0] + 96, tail[1] - 78], to: [tail[0] + 104, tail[1] - 150] },
    ...legs,
  ]);
}
