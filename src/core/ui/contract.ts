import { loader, OWN, spareOf } from '../../engine/loader';
import { kindOf } from '../../engine/scene/build';
import { entriesOf, isScript, type SceneEntry } from '../../engine/scene/format';
import { SceneNode } from '../../engine/scene/SceneNode';
import { type Controls, fits, isVital, partsIn } from './controls';

/** What the classes that are built on a scene need of it, by its path without its ending. */
const contracts = new Map<string, Controls[]>();

const keyOf = (path: string) => path.replace(/\.\w+$/, '');

/** A scene that lacks what counts of this is never shown: the client's own takes its place. */
export function noteContract(scene: string, controls: Controls) {
  // No operator has those.
  if (scene.startsWith(OWN)) return;
  const key = keyOf(scene);
  contracts.set(key, [...(contracts.get(key) ?? []), controls]);
}

const elementsIn = ({ child = [] }: SceneEntry) => child.filter((inner) => !isScript(inner));
const nothing: SceneEntry = { type: 'Box' };
const isList = ({ type }: SceneEntry) => type === 'List';

/** Finds an element as a builder does. What lies in the rows of a list is found in each of them alone. */
function finderIn(root: SceneEntry) {
  const byKey = new Map<unknown, SceneEntry>();
  const byName = new Map<unknown, SceneEntry>();
  let layer = [root];
  while (layer.length) {
    for (const entry of layer) {
      const { var: key, name } = entry.props ?? {};
      if (key !== undefined) byKey.set(key, entry);
      if (name !== undefined && !byName.has(name)) byName.set(name, entry);
    }
    layer = layer.flatMap((entry) => elementsIn(entry).slice(isList(entry) ? 1 : 0));
  }
  return (name: string) => byKey.get(name) ?? byName.get(name);
}

/** Names what a scene, or a part of one, lacks of all that is pressed, read or filled. */
export function missingIn(scene: SceneEntry, controls: Controls): string[] {
  const find = finderIn(scene);
  return Object.entries(controls).flatMap(([name, made]) => {
    if (!isVital(name, made)) return [];
    const found = find(name);
    if (!found || !fits(made, kindOf(found), !elementsIn(found).length)) return [name];
    const inner = partsIn(made);
    const [part = nothing] = isList(found) ? elementsIn(found) : [found];
    // A row may have a scene of its own.
    if (!inner || kindOf(part).prototype instanceof SceneNode) return [];
    return missingIn(part, inner).map((lost) => `${name}/${lost}`);
  });
}

/** The same for the widgets that a scene has written out. */
function missingInWidgets(scene: SceneEntry) {
  const written = [...entriesOf(scene)].filter(({ child }) => child?.some(isScript) && !child.every(isScript));
  return written.flatMap((entry) => {
    const kind = kindOf(entry);
    return 'controls' in kind ? missingIn(entry, kind.controls as Controls) : [];
  });
}

function missingAt(path: string, scene: SceneEntry) {
  const agreed = contracts.get(keyOf(path));
  if (!agreed) return [];
  return [...new Set([...agreed.flatMap((controls) => missingIn(scene, controls)), ...missingInWidgets(scene)])];
}

loader.decode('json', (bytes, path) => {
  const read = JSON.parse(new TextDecoder().decode(bytes));
  const missing = missingAt(path, read);
  if (!missing.length) return read;
  console.warn(`${path} lacks ${missing.join(', ')}: the client's own scene takes its place.`);
  return loader.request(spareOf(path), { kind: 'json', priority: 0 }).then((spare) => spare ?? read);
});
