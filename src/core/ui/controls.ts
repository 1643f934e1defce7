import { Button } from '../../engine/controls/Button';
import { List } from '../../engine/controls/List';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { originOf, replaceNode, type Vars } from '../../engine/scene/build';
import { classes } from '../../engine/scene/classes';
import { controls as plainControls } from '../../engine/scene/controls';
import { buildContents } from '../../engine/scene/later';
import { SceneNode } from '../../engine/scene/SceneNode';
import { Script } from '../../engine/script';
import { HtmlText } from '../../engine/text/HtmlText';
import { Label } from '../../engine/text/Label';

export type Control = new () => Node | Script;

/**
 * The named elements that a panel or widget needs of its scene, each a kind of node or a script on one. A scene that
 * lacks one which is pressed, read or filled is never shown: mere boxes and pictures are `Node` and `Image`, others an
 * `Area` and a `Picture`.
 */
export type Controls = Record<string, Control>;

export type Ui<C extends Controls> = { readonly [Name in keyof C]: InstanceType<C[Name]> };

/** A class that was made from data: what it finds in its scene has the types that its `controls` name. */
export type WithControls<Base extends abstract new () => unknown, C extends Controls> = Omit<Base, 'prototype'> &
  (new () => InstanceType<Base> & { readonly ui: Ui<C> });

/** Several controls of one kind: `...all(Label, 'txtName1', 'txtName2')`. */
export function all<Kind, Name extends string>(kind: Kind, ...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, kind])) as Record<Name, Kind>;
}

/** By a control that counts in any case: what it is, and what must lie in it. */
const inner = new WeakMap<Control, { kind: Control; parts: Controls }>();

/** A control with what must lie in it, or in each row of a list: `controlsIn` finds that. */
export function withParts<Kind extends Control>(kind: Kind, parts: Controls): Kind {
  const made = class extends (kind as new () => Node) {};
  inner.set(made, { kind: inner.get(kind)?.kind ?? kind, parts });
  return made as Kind;
}

/** A box that is pressed, that code puts something into, or that would mislead if nobody could hide it. */
export const Area = withParts(Node, {});

/** A picture that says what a page or a row is about. */
export const Picture = withParts(Image, {});

/** Scripts say themselves what must lie in their owner. */
export const partsIn = (made: Control & { parts?: Controls }) => inner.get(made)?.parts ?? made.parts;

const isScript = (made: Control): made is new () => Script => made.prototype instanceof Script;

const plain = new Set<Control>(Object.values(plainControls));

/** What scenes have in place of these plain controls does as well: pictures and boxes are pressed, too. */
const likes = new Map<Control, readonly Control[]>([
  [Button, [Image, Node]],
  [Image, [Node]],
  [Label, [HtmlText]],
  [HtmlText, [Label]],
]);

/**
 * Whether a control can be made from an element of this kind. A box or a list is room for any widget; but if that has a
 * scene of its own, what lies in the box would show through.
 */
function canBecome(made: Control, kind: Control, isEmpty: boolean) {
  if (plain.has(made)) return likes.get(made)?.includes(kind) ?? false;
  if (kind === Node) return isEmpty || !(made.prototype instanceof SceneNode);
  return kind === List || kind.prototype instanceof List;
}

/** Whether an element of this kind, which lies in a scene, does for a control. */
export function fits(control: Control, kind: Control, isEmpty: boolean) {
  const made = inner.get(control)?.kind ?? control;
  return isScript(made) || kind === made || kind.prototype instanceof made || canBecome(made, kind, isEmpty);
}

const spared = new Set(['btnHome', 'btnRule', 'btnHelp']);

/** Whether nobody can use a page without it: it is pressed, read or filled. Mere boxes and pictures are not. */
export const isVital = (name: string, made: Control) => made !== Node && made !== Image && !spared.has(name);

const blank = (made: Control) => (isScript(made) ? new Node().addScript(new made()) : new made());

/** What kind of control it is the code knows: the scene needn't say it. */
function take(control: Control, found: Node | undefined) {
  if (!found) return undefined;
  const made = inner.get(control)?.kind ?? control;
  if (isScript(made)) return found.getComponent(made) ?? found.addScript(new made());
  const isIt = found instanceof made;
  if (!isIt && !(found.parent && canBecome(made, found.constructor as Control, !found.children.length)))
    return undefined;
  const node = isIt ? found : replaceNode(found, made as new () => Node);
  if (made === Button) adoptText(node as Button);
  return node;
}

/** Code that changes a button's text means the one that lies on its picture, unless it knows that by name. */
function adoptText(button: Button) {
  for (const child of button.children) {
    const origin = originOf(child);
    if (origin && !origin.props?.var && child instanceof Label) return button.adopt(child);
  }
}

/**
 * Finds the controls among a scene's elements. Behaviour that the scene doesn't attach is attached here, and a widget
 * stands where the scene has a mere box of its name. A control that the scene lacks, or has as something else, is named
 * on the console, and a blank one is there for the code: the rest of the screen goes on working. None that matters should
 * be among them, see `contract.ts`.
 */
export function bindControls<C extends Controls>(controls: C, vars: Vars, owner: string): Ui<C> {
  const bound = Object.entries(controls).map(([name, made]) => {
    const found = take(made, vars.get(name));
    const complaint = `${owner}: the scene has no fitting "${name}".`;
    if (!found && isVital(name, made)) console.error(complaint);
    else if (!found) classes.report(complaint);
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
