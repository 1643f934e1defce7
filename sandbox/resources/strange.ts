import { isScript, type SceneEntry } from '../../src/engine/scene/format';
import { read } from './cache';

/** What a script works on has the names that it knows. */
const isAtWork = (entry: SceneEntry) => isScript(entry) && !String(entry.props?.runtime).endsWith('/ScaleButton');

/** The scene as somebody makes it who knows but some of its names: he calls the other parts something else. */
export function strangeScene(
  { type, props = {}, child = [] }: SceneEntry,
  knows: (name: string) => boolean,
): SceneEntry {
  const { var: key, name, ...rest } = props;
  const renamed = Object.entries({ var: key, name }).flatMap(([field, value]) => {
    return value === undefined ? [] : [[field, !value || knows(String(value)) ? value : `${value}Of`]];
  });
  const inner = child.some(isAtWork) ? child : child.map((part) => strangeScene(part, knows));
  return { type, props: { ...rest, ...Object.fromEntries(renamed) }, child: inner };
}

/** The same by somebody who knows what all operators have agreed on: `#` in a name is any number. */
export async function strangerScene(scene: SceneEntry) {
  const agreed = new Set((await read('sandbox/resources/agreed.txt')).split(/\s+/));
  return strangeScene(scene, (name) => agreed.has(name.replace(/\d+/g, '#')));
}
