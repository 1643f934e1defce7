import type { Node } from '../node';
import { buildScene, originOf } from './build';
import { isScript, type SceneEntry } from './format';

/** By the entry of a part that was built empty: what belongs into it. */
const contents = new WeakMap<SceneEntry, () => SceneEntry[]>();
const filled = new WeakSet<Node>();

const isPlain = ({ props, child = [] }: SceneEntry) => props?.runtime === undefined && !child.some(isScript);

function shorten(entry: SceneEntry, names: readonly string[]): SceneEntry {
  const { child, props } = entry;
  // What has a class of its own wants all that it holds.
  if (!child?.length || !isPlain(entry)) return entry;
  const inner = () => child.map((part) => shorten(part, names));
  if (!names.includes(String(props?.var ?? props?.name))) return { ...entry, child: inner() };
  const empty = { ...entry, child: [] };
  contents.set(empty, inner);
  return empty;
}

/** The scene with nothing in the parts of these names, wherever they lie: that can be built when it is needed. */
export function withoutContents(scene: SceneEntry, names: readonly string[]): SceneEntry {
  return { ...scene, child: scene.child?.map((part) => shorten(part, names)) };
}

/** Builds what a part was left without. */
export function buildContents(part: Node) {
  const origin = originOf(part);
  const inner = origin && contents.get(origin);
  if (!inner || filled.has(part)) return;
  filled.add(part);
  for (const entry of inner()) part.cellHolder.addChild(buildScene(entry));
}
