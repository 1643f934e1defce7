import { Button } from '../../engine/controls/Button';
import { List } from '../../engine/controls/List';
import type { Listener } from '../../engine/emitter';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { originOf, type Vars } from '../../engine/scene/build';
import { classes } from '../../engine/scene/classes';
import { buildContents } from '../../engine/scene/later';
import { Script } from '../../engine/script';
import { Label } from '../../engine/text/Label';

type Kind = new () => Node | Script;
type ScriptClass = (new () => Script) & Pick<typeof Script, 'works'>;

/** What code needs of an element besides its name: `rows` and `several` say it. */
export interface Need<Made extends Kind = Kind> {
  readonly kind: Made;
  /** What must lie in it. */
  readonly parts?: Controls;
  /** What each element in it is. */
  readonly row?: Control;
  /** How many elements must lie in it. */
  readonly least?: number;
}

/** A class, or a box in which such elements lie: `controlsIn` finds them. */
export type Control = (Kind & { readonly writeInstead?: never }) | Need | Controls;

/**
 * The named elements that a panel or widget needs of its scene, each a kind of node or a script on one. A scene that
 * lacks one which is pressed, read or filled is never shown: mere boxes and pictures are `Node` and `Image`, others an
 * `Area` and a `Picture`.
 */
export interface Controls {
  readonly [name: string]: Control;
}

/**
 * What a scene needn't have: code may hide, move and tint it. To fill it, to press it or to look into it, say `Area` or
 * `Picture` in the `controls`.
 */
export interface Decor extends Node {
  readonly isDecor: true;
  readonly children: never;
  onClick: Area & Listener;
  on(this: Area, ...how: unknown[]): never;
  once(this: Area, ...how: unknown[]): never;
  addChild(this: Area, ...what: unknown[]): never;
  addChildAt(this: Area, ...what: unknown[]): never;
  childAt(this: Area, index: number): never;
}

/** The same of a picture. */
export interface DecorImage extends Image {
  readonly isDecor: true;
  readonly children: never;
  onClick: Decor['onClick'];
  on: Decor['on'];
  once: Decor['once'];
  addChild: Decor['addChild'];
  addChildAt: Decor['addChildAt'];
  childAt: Decor['childAt'];
}

/** What lies side by side in something is known, too. */
type Holding<Said> = Said extends { readonly row: new () => infer Row }
  ? { readonly children: readonly Row[] }
  : unknown;

type Found<Said extends Control> =
  Said extends Need<infer Made>
    ? Holding<Said> & InstanceType<Made>
    : typeof Node extends Said
      ? Decor
      : typeof Image extends Said
        ? DecorImage
        : Said extends Kind
          ? InstanceType<Said>
          : Node;

export type Ui<C extends Controls> = { readonly [Name in keyof C]: Found<C[Name]> };

/** A class that was made from data: what it finds in its scene has the types that its `controls` name. */
export type WithControls<Base extends abstract new () => unknown, C extends Controls> = Omit<Base, 'prototype'> &
  (new () => InstanceType<Base> & { readonly ui: Ui<C> });

/** Several controls of one kind: `...all(Label, 'txtName1', 'txtName2')`. */
export function all<Kind, Name extends string>(kind: Kind, ...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, kind])) as Record<Name, Kind>;
}

/** Scripts say themselves what their owner needs. */
export function needOf(said: Control & Partial<Omit<Need, 'kind'>>): Need {
  if (typeof said === 'function') return { kind: said, parts: said.parts, row: said.row };
  return 'kind' in said ? (said as Need) : { kind: Node, parts: said as Controls };
}

type Said = Kind | Need;
type Needing<Of extends Said> = Need<Of extends Need<infer Made> ? Made : Extract<Of, Kind>>;

const needing = <Of extends Said>(said: Of, more: Partial<Need>) =>
  ({ ...needOf(said as Control), ...more }) as unknown as Needing<Of>;

/** A list, or a script on one, and what its rows are. */
export function rows(row: Control): Need<typeof List>;
export function rows<Of extends Said>(row: Control, said: Of): Needing<Of>;
export function rows(row: Control, said: Said = List) {
  return needing(said, { row });
}

/** A control in which so many elements must lie, such as a bar with its tabs, and what each of them is. */
export function several<Of extends Said, Row extends Control | undefined = undefined>(
  least: number,
  said: Of,
  row?: Row,
) {
  return needing(said, { least, row }) as Needing<Of> & { readonly row: Row };
}

/** The scenes that the widgets among them are built on. */
export function scenesIn(controls: Controls, found = new Set<string>()) {
  for (const control of Object.values(controls)) {
    const { kind, parts, row } = needOf(control);
    const { scene, controls: own } = kind as { scene?: string; controls?: Controls };
    const isNew = scene && !found.has(scene);
    if (isNew) found.add(scene);
    scenesIn({ ...parts, ...(row && { row }), ...(isNew && own) }, found);
  }
  return found;
}

/** What functions ask for that fill, press or look into something. */
export interface Area extends Node {
  readonly isDecor?: never;
}

/** A box that is pressed, that code puts something into, or that would mislead if nobody could hide it. */
export const Area: Need<typeof Node> = { kind: Node };

export type Picture = Image & Area;

/** A picture that says what a page or a row is about. */
export const Picture: Need<typeof Image> = { kind: Image };

const spared = new Set(['btnHome', 'btnRule', 'btnHelp']);

/** Whether nobody can use a page without it: it is pressed, read or filled. Mere boxes and pictures are not. */
export const isVital = (name: string, control: Control) => control !== Node && control !== Image && !spared.has(name);

export const isScriptClass = (kind: Kind): kind is ScriptClass => kind.prototype instanceof Script;

const blank = ({ kind }: Need) => (isScriptClass(kind) ? new Node().addScript(new kind()) : new kind());

function take({ kind }: Need, found: Node | undefined) {
  if (found && isScriptClass(kind)) return found.getComponent(kind) ?? found.addScript(new kind());
  if (!(found instanceof kind)) return undefined;
  if (kind === Button) adoptText(found as Button);
  return found;
}

/** Code that changes a button's text means the one that lies on its picture, unless it knows that by name. */
function adoptText(button: Button) {
  for (const child of button.children) {
    const origin = originOf(child);
    if (origin && !origin.props?.var && child instanceof Label) return button.adopt(child);
  }
}

/**
 * Finds the controls among a scene's elements, which are of their kinds since the scene was read, see `contract.ts`.
 * Behaviour that the scene doesn't attach is attached here. Where a control is missing all the same, the console names it,
 * and a blank one is there for the code: the rest of the screen goes on working.
 */
export function bindControls<C extends Controls>(controls: C, vars: Vars, owner: string): Ui<C> {
  const bound = Object.entries(controls).map(([name, control]) => {
    const need = needOf(control);
    const found = take(need, vars.get(name));
    const complaint = `${owner}: the scene has no fitting "${name}".`;
    if (!found && isVital(name, control)) console.error(complaint);
    else if (!found) classes.report(complaint);
    return [name, found ?? blank(need)];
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
