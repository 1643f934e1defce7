import { loader, spareOf } from '../../engine/loader';
import { kindOf } from '../../engine/scene/build';
import { entriesOf, isScript, type SceneEntry } from '../../engine/scene/format';
import { SceneNode } from '../../engine/scene/SceneNode';
import { type Controls, fits, isVital } from './controls';

/** What a panel or widget needs of the scene that it is built on. */
export interface Contract {
  controls: Controls;
  /** Boxes and pictures that are pressed or filled, and lists: each with what must lie in it, or in a row of it. */
  needs?: { readonly [name: string]: Controls | undefined };
}

/** By the path of the scene without its ending. */
const contracts = new Map<string, Contract[]>();

const keyOf = (path: string) => path.replace(/\.\w+$/, '');

/** A scene that lacks some of this is never shown: the client's own takes its place. */
export function noteContract(scene: string, contract: Contract) {
  const key = keyOf(scene);
  contracts.set(key, [...(contracts.get(key) ?? []), contract]);
}

const elementsIn = ({ child = [] }: SceneEntry) => child.filter((inner) => !isScript(inner));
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
      else if (name !== undefined && !byName.has(name)) byName.set(name, entry);
    }
    layer = layer.flatMap((entry) => elementsIn(entry).slice(isList(entry) ? 1 : 0));
  }
  return (name: string) => byKey.get(name) ?? byName.get(name);
}

/** Names what a scene, or a part of one, lacks of all that is pressed, read or filled. */
export function missingIn(scene: SceneEntry, { controls, needs = {} }: Contract): string[] {
  const find = finderIn(scene);
  return Object.entries(controls).flatMap(([name, made]) => {
    const inner = needs[name];
    if (!inner && !isVital(name, made)) return [];
    const found = find(name);
    if (!found || !fits(made, kindOf(found))) return [name];
    const part = isList(found) ? elementsIn(found)[0] : found;
    if (!inner || (part && kindOf(part).prototype instanceof SceneNode)) return [];
    return (part ? missingIn(part, { controls: inner }) : Object.keys(inner)).map((lost) => `${name}/${lost}`);
  });
}

/** The same for the widgets that a scene has written out. */
function missingInWidgets(scene: SceneEntry) {
  const written = [...entriesOf(scene)].filter(({ child }) => child?.some(isScript) && !child.every(isScript));
  return written.flatMap((entry) => {
    const kind = kindOf(entry);
    return 'controls' in kind ? missingIn(entry, kind as unknown as Contract) : [];
  });
}

function missingAt(path: string, scene: SceneEntry) {
  const agreed = contracts.get(keyOf(path));
  if (!agreed) return [];
  return [...new Set([...agreed.flatMap((contract) => missingIn(scene, contract)), ...missingInWidgets(scene)])];
}

loader.decode('json', (bytes, path) => {
  const read = JSON.parse(new TextDecoder().decode(bytes));
  const missing = missingAt(path, read);
  if (!missing.length) return read;
  console.warn(`${path} lacks ${missing.join(', ')}: the client's own scene takes its place.`);
  return loader.request(spareOf(path), { kind: 'json', priority: 0 }).then((spare) => spare ?? read);
});
