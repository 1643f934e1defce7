import type { SceneEntry } from '../../src/engine/scene/format';

// What the client need not know of a scene, but whoever tries its layout must: see `layout/`.

/** One of several things that lie in one place. */
interface Neighbour {
  place: object;
  index: number;
}

const longest = new WeakMap<SceneEntry, string | number>();
const neighbours = new WeakMap<SceneEntry, Neighbour>();

/** The most that an element will show, where its name doesn't tell: a text, labels as "a,b,c", or a number of cells. */
export function upTo(most: string | number, entry: SceneEntry): SceneEntry {
  longest.set(entry, most);
  return entry;
}

/** Things that may lie in one place: the code shows one of them at a time, or moves them apart. */
export function inOnePlace(...things: (SceneEntry | SceneEntry[])[]): SceneEntry[] {
  const place = {};
  things.forEach((thing, index) => {
    for (const entry of [thing].flat()) neighbours.set(entry, { place, index });
  });
  return things.flat();
}

export const longestOf = (entry: SceneEntry | undefined) => entry && longest.get(entry);

/** Whether two elements were put into one place. */
export function sharePlace(one: SceneEntry, other: SceneEntry) {
  const [first, second] = [neighbours.get(one), neighbours.get(other)];
  return first !== undefined && first.place === second?.place && first.index !== second.index;
}
