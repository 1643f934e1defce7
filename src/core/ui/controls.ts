import { List } from '../../engine/controls/List';
import { Node } from '../../engine/node';
import { replaceNode, type Vars } from '../../engine/scene/build';
import { controls as plainControls } from '../../engine/scene/controls';
import { buildContents } from '../../engine/scene/later';
import { Script } from '../../engine/script';

/** The named elements that a panel or widget needs of its scene, each a kind of node or a script on one. */
export type Controls = Record<string, new () => Node | Script>;

export type Ui<C extends Controls> = { readonly [Name in keyof C]: InstanceType<C[Name]> };

/** A class that was made from data: what it finds in its scene has the types that its `controls` name. */
export type WithControls<Base extends abstract new () => unknown, C extends Controls> = Omit<Base, 'prototype'> &
  (new () => InstanceType<Base> & { readonly ui: Ui<C> });

/** Several controls of one kind: `...all(Label, 'txtName1', 'txtName2')`. */
export function all<Kind, Name extends string>(kind: Kind, ...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, kind])) as Record<Name, Kind>;
}

const isScript = (made: new () => Node | Script): made is new () => Script => made.prototype instanceof Script;

const isPlain = (made: new () => Node | Script) => Object.values(plainControls).includes(made as new () => Node);

/** Whether the scene has left room for a widget that it has no key for: a box, or a list of rows that the widget draws. */
const isRoom = (found: Node) => found.parent !== null && (found.constructor === Node || found instanceof List);

const blank = (made: new () => Node | Script) => (isScript(made) ? new Node().addScript(new made()) : new made());

/** What kind of control it is the code knows: the scene needn't say it. */
function take(made: new () => Node | Script, found: Node | undefined) {
  if (!found) return undefined;
  if (isScript(made)) return found.getComponent(made) ?? found.addScript(new made());
  if (found instanceof made) return found;
  return isRoom(found) && !isPlain(made) ? replaceNode(found, made as new () => Node) : undefined;
}

/**
 * Finds the controls among a scene's elements. Behaviour that the scene doesn't attach is attached here, and a widget
 * stands where the scene has a mere box of its name. A control that the scene lacks, or has as something else, is named
 * on the console, and a blank one is there for the code: the rest of the screen goes on working.
 */
export function bindControls<C extends Controls>(controls: C, vars: Vars, owner: string): Ui<C> {
  const bound = Object.entries(controls).map(([name, made]) => {
    const found = take(made, vars.get(name));
    if (!found) console.error(`${owner}: the scene has no fitting "${name}".`);
    return [name, found ?? blank(made)];
  });
  return Object.fromEntries(bound);
}

/**
 * The same for a part that a scene holds several times over: its elements have the same names in each. What its widget
 * has left for later is built now.
 */
export function controlsIn<C extends Controls>(part: Node, controls: C): Ui<C> {
  buildContents(part);
  const vars = new Map<string, Node>();
  for (let layer = [part]; layer.length; layer = layer.flatMap((node) => [...node.children])) {
    for (const node of layer) if (node.name && !vars.has(node.name)) vars.set(node.name, node);
  }
  return bindControls(controls, vars, part.name);
}
