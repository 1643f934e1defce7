import { loader, OWN, spareOf } from '../../engine/loader';
import { Node } from '../../engine/node';
import { kindOf } from '../../engine/scene/build';
import { classes, type RuntimeClass } from '../../engine/scene/classes';
import { controls as plain } from '../../engine/scene/controls';
import { entriesOf, isScript, type SceneEntry } from '../../engine/scene/format';
import { SceneNode } from '../../engine/scene/SceneNode';
import { type Control, type Controls, fits, isVital, needOf } from './controls';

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

/** As scenes call it. */
function nameOf(control: Control) {
  const { kind } = needOf(control);
  return Object.keys(plain).find((type) => plain[type] === kind) ?? classes.keyOf(kind as RuntimeClass) ?? kind.name;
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
      if (name !== undefined && !byName.has(name)) byName.set(name, entry);
    }
    layer = layer.flatMap((entry) => elementsIn(entry).slice(isList(entry) ? 1 : 0));
  }
  return (name: string) => byKey.get(name) ?? byName.get(name);
}

/** Writes into a scene what the code knows: it needn't name the classes of its widgets and rows. */
function complete(found: SceneEntry, control: Control) {
  if (kindOf(found) !== Node) return;
  const { kind } = needOf(control);
  const key = classes.keyOf(kind as RuntimeClass);
  if (!key) return;
  if (kind.prototype instanceof Node) found.props = { ...found.props, runtime: key };
  else if (!found.child?.some(isScript))
    found.child = [...(found.child ?? []), { type: 'Script', props: { runtime: key } }];
}

/** What an element lacks to be what the code needs: nothing if it fits. The same holds for rows, and all that lies in it. */
function lacks(found: SceneEntry | undefined, made: Control, isRow = false): string[] {
  if (!found || !fits(made, kindOf(found), !elementsIn(found).length)) return [nameOf(made)];
  if (isRow || needOf(made).kind.prototype instanceof SceneNode) complete(found, made);
  const { parts, row, least = 1 } = needOf(made);
  const inside = elementsIn(found);
  if (row && isList(found)) {
    // A widget with a scene of its own needs no row.
    if (!inside.length && needOf(row).kind.prototype instanceof SceneNode)
      found.child = [{ type: 'Box' }, ...(found.child ?? [])];
    return lacks(elementsIn(found)[0], row, true).map((lost) => `row/${lost}`);
  }
  if (row && inside.filter((one) => !lacks(one, row, true).length).length < least) return [`${least} x ${nameOf(row)}`];
  if (!row && inside.length < least && least > 1) return [`${least} elements`];
  // A widget may have a scene of its own.
  return parts && !(kindOf(found).prototype instanceof SceneNode) ? missingIn(found, parts) : [];
}

/** Names what a scene, or a part of one, lacks of all that is pressed, read or filled. */
export function missingIn(scene: SceneEntry, controls: Controls): string[] {
  const find = finderIn(scene);
  return Object.entries(controls).flatMap(([name, made]) => {
    return isVital(name, made) ? lacks(find(name), made).map((lost) => `${name}: ${lost}`) : [];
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
