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

/** A plain `List` is none: `rows` says what lies in it. */
export type Control = (new () => Node | Script) & { readonly rowsAreUnsaid?: never };

/**
 * The named elements that a panel or widget needs of its scene, each a kind of node or a script on one. A scene that
 * lacks one which is pressed, read or filled is never shown: mere boxes and pictures are `Node` and `Image`, others an
 * `Area` and a `Picture`.
 */
export type Controls = Record<string, Control>;

type Unused<Use extends string> = { readonly [Name in Use]: never };
type Press = 'on' | 'once' | 'onClick';

/** Code may hide, move and tint what a scene needn't have; what it fills, presses or looks into is an `Area`. */
export type Decor = Node & Unused<Press | 'addChild' | 'addChildAt' | 'children' | 'childAt'>;

export type Ui<C extends Controls> = {
  readonly [Name in keyof C]: typeof Node extends C[Name]
    ? Decor
    : typeof Image extends C[Name]
      ? Image & Unused<Press>
      : InstanceType<C[Name]>;
};

/** A class that was made from data: what it finds in its scene has the types that its `controls` name. */
export type WithControls<Base extends abstract new () => unknown, C extends Controls> = Omit<Base, 'prototype'> &
  (new () => InstanceType<Base> & { readonly ui: Ui<C> });

/** Several controls of one kind: `...all(Label, 'txtName1', 'txtName2')`. */
export function all<Kind, Name extends string>(kind: Kind, ...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, kind])) as Record<Name, Kind>;
}

/** What a control needs of its element besides the name. */
interface Need {
  kind: Control;
  /** What must lie in it, or in each of its rows. */
  parts?: Controls;
  /** What its rows are. */
  row?: Control;
  /** How many things must lie in it. */
  least?: number;
}

const needs = new WeakMap<object, Need>();

/** By a control that counts in any case. Scripts say themselves what their owner needs. */
export const needOf = (made: Control & Partial<Omit<Need, 'kind'>>): Need =>
  needs.get(made) ?? { kind: made, parts: made.parts, row: made.row };

type Needed<Kind extends new () => object> = (new () => InstanceType<Kind>) & { readonly isNeeded: true };

function needing<Kind extends new () => object>(kind: Kind, need: Partial<Need>) {
  const made = class extends (kind as unknown as new () => Node) {};
  needs.set(made, { ...needOf(kind as unknown as Control), ...need });
  return made as unknown as Needed<Kind>;
}

/** A control with what must lie in it, or in each row of a list: `controlsIn` finds that. */
export const withParts = <Kind extends new () => object>(kind: Kind, parts: Controls): Needed<Kind> =>
  needing(kind, (kind as unknown) === List ? { row: withParts(Area, parts) } : { parts });

/** A list, a script on one, or a box, with the class of its rows. */
export const rows = <Kind extends new () => object = typeof List>(row: Exclude<Control, typeof Node>, kind?: Kind) =>
  needing((kind ?? List) as Kind, { row });

/** A control in which so many things must lie, such as a bar with its tabs. */
export const several = <Kind extends new () => object>(least: number, kind: Kind) => needing(kind, { least });

/** A box that is pressed, that code puts something into, or that would mislead if nobody could hide it. */
export const Area = needing(Node, {});

/** A picture that says what a page or a row is about. */
export const Picture = needing(Image, {});

type ScriptClass = (new () => Script) & { works?: new () => Node };

const isScript = (made: Control): made is ScriptClass => made.prototype instanceof Script;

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
function canBecome(made: Control, kind: new () => object, isEmpty: boolean) {
  if (plain.has(made)) return likes.get(made)?.includes(kind as Control) ?? false;
  if (kind === Node) return isEmpty || !(made.prototype instanceof SceneNode);
  return kind === (List as object) || kind.prototype instanceof List;
}

/** Whether an element of this kind, which lies in a scene, does for a control. */
export function fits(control: Control, kind: new () => object, isEmpty: boolean) {
  const { kind: said } = needOf(control);
  const made = isScript(said) ? (said.works ?? Node) : said;
  return kind === made || kind.prototype instanceof made || canBecome(made as Control, kind, isEmpty);
}

const spared = new Set(['btnHome', 'btnRule', 'btnHelp']);

/** Whether nobody can use a page without it: it is pressed, read or filled. Mere boxes and pictures are not. */
export const isVital = (name: string, made: Control) => made !== Node && made !== Image && !spared.has(name);

const blank = (made: Control) => (isScript(made) ? new Node().addScript(new made()) : new made());

/** What kind of control it is the code knows: the scene needn't say it. */
function take(control: Control, found: Node | undefined) {
  if (!found) return undefined;
  const made = needOf(control).kind;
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
