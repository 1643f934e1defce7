import { Button } from '../../engine/controls/Button';
import { List } from '../../engine/controls/List';
import { Image } from '../../engine/Image';
import { loader, OWN, spareOf } from '../../engine/loader';
import { Node } from '../../engine/node';
import { kindOf } from '../../engine/scene/build';
import { classes, type NodeClass } from '../../engine/scene/classes';
import { controls as plain } from '../../engine/scene/controls';
import { entriesOf, isScript, type SceneEntry } from '../../engine/scene/format';
import { SceneNode } from '../../engine/scene/SceneNode';
import { HtmlText } from '../../engine/text/HtmlText';
import { Label } from '../../engine/text/Label';
import { type Control, type Controls, isScriptClass, isVital, needOf } from './controls';

/** What the classes that are built on a scene need of it, by its path without its ending. */
const contracts = new Map<string, Controls[]>();

/** The spare scenes keep the same contracts. */
const keyOf = (path: string) => path.replace(/\.\w+$/, '').replace(/^client\/(?=ui\/)/, '');

/** A scene that lacks what counts of this is never shown: the client's own takes its place. */
export function noteContract(scene: string, controls: Controls) {
  const key = keyOf(scene);
  contracts.set(key, [...(contracts.get(key) ?? []), controls]);
}

const plainKinds = new Set(Object.values(plain));

/** As scenes call it. */
const nameOf = (kind: NodeClass) =>
  Object.keys(plain).find((type) => plain[type] === kind) ?? classes.keyOf(kind) ?? kind.name;

const elementsIn = ({ child = [] }: SceneEntry) => child.filter((inner) => !isScript(inner));

/** Finds an element as a builder does. What lies in the rows of a list is found in each of them alone. */
function finderIn(root: SceneEntry) {
  const byKey = new Map<unknown, SceneEntry>();
  const byName = new Map<unknown, SceneEntry>();
  // It grows while it is read.
  const found = [root];
  for (const entry of found) {
    const { var: key, name } = entry.props ?? {};
    if (key !== undefined) byKey.set(key, entry);
    if (name !== undefined && !byName.has(name)) byName.set(name, entry);
    if (entry.child?.length) found.push(...elementsIn(entry).slice(entry.type === 'List' ? 1 : 0));
  }
  return (name: string) => byKey.get(name) ?? byName.get(name);
}

const isA = (kind: NodeClass, made: unknown) => kind === made || kind.prototype instanceof (made as NodeClass);

/** What scenes may have in place of these plain controls: pictures and boxes are pressed, too. */
const likes = new Map<NodeClass, readonly NodeClass[]>([
  [Button, [Image, Node]],
  [Image, [Node]],
  [Label, [HtmlText]],
  [HtmlText, [Label]],
]);

/**
 * Whether a control can stand where a scene has only a plain one: a box is room for any widget, a list for one that is a
 * list. But if a widget has a scene of its own, what lies in the box would show through.
 */
function mayBecome(entry: SceneEntry, kind: NodeClass, made: NodeClass) {
  if (plainKinds.has(made)) return likes.get(made)?.includes(kind);
  return plainKinds.has(kind) && isA(made, kind) && !(isA(made, SceneNode) && elementsIn(entry).length);
}

/**
 * What an element lacks to be what the code needs; the same holds for its rows, and for all that lies in it. Which class
 * stands there is written into the scene, whose makers needn't know it: the builder makes the right one.
 */
function lacks(entry: SceneEntry | undefined, control: Control): string[] {
  const { kind, parts, row, least = row ? 1 : 0 } = needOf(control);
  const made: NodeClass = isScriptClass(kind) ? (kind.works ?? Node) : (kind as NodeClass);
  const stands = entry && kindOf(entry);
  if (!stands || !(isA(stands, made) || mayBecome(entry, stands, made)))
    return [nameOf(made) + (least > 1 ? ` with ${least} elements` : '')];
  if (!isA(stands, made)) entry.made = made;
  // A widget has a scene of its own, which is looked through by itself.
  if (!(row || parts || least) || isA(entry.made ?? stands, SceneNode)) return [];
  const isList = isA(made, List);
  // A list has one row for all, which may be left out; it is none of the things that lie in it.
  if (isList && !elementsIn(entry).length) entry.child = [{ type: 'Box' }, ...(entry.child ?? [])];
  const inside = isList ? elementsIn(entry).slice(0, 1) : elementsIn(entry).slice(isA(stands, List) ? 1 : 0);
  const faults = row ? inside.flatMap((inner) => lacks(inner, row).map((lost) => `row/${lost}`)) : [];
  if (!isList && inside.length < least) faults.push(`${least} elements`);
  return faults.length || !parts ? [...new Set(faults)] : missingIn(entry, parts);
}

/** Names what a scene, or a part of one, lacks of all that is pressed, read or filled. */
export function missingIn(scene: SceneEntry, controls: Controls): string[] {
  const find = finderIn(scene);
  return Object.entries(controls).flatMap(([name, control]) => {
    const lost = control === Node ? [] : lacks(find(name), control);
    return isVital(name, control) ? lost.map((what) => `${name}: ${what}`) : [];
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
  if (!missing.length || path.startsWith(OWN)) return read;
  console.warn(`${path} lacks ${missing.join(', ')}: the client's own scene takes its place.`);
  return loader.request(spareOf(path), { kind: 'json', priority: 0 }).then((spare) => spare ?? read);
});
