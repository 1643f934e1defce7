import { inFrames } from '../inFrames';
import { Node } from '../node';
import { Script } from '../script';
import { classes, type NodeClass, type RuntimeClass } from './classes';
import { controls } from './controls';
import { isScript, type PropValue, type SceneEntry } from './format';
import { SceneNode } from './SceneNode';
import { scenes } from './store';

/** Elements of a scene by the name that code knows them by. */
export type Vars = Map<string, Node>;

const notAssigned = new Set(['var', 'runtime', '__proto__']);
const texts = new Set(['text', 'label', 'html', 'name', 'skin', 'sheet', 'value', 'labels', 'prompt', 'sizeGrid']);
const numeric = /^-?\d+(\.\d+)?$/;
const origins = new WeakMap<Node, SceneEntry>();

/** Scene files may write numbers and switches as texts. */
function readValue(name: string, value: PropValue): PropValue {
  if (typeof value !== 'string' || texts.has(name)) return value;
  if (numeric.test(value)) return Number(value);
  return value === 'true' || value === 'false' ? value === 'true' : value;
}

function assign(target: object, props: Record<string, PropValue> = {}, without: readonly string[] = []) {
  const assignAll = () => {
    for (const [name, value] of Object.entries(props)) {
      if (!notAssigned.has(name) && !without.includes(name)) Reflect.set(target, name, readValue(name, value));
    }
  };
  if (target instanceof Node) target.atOnce(assignAll);
  else assignAll();
}

const isNodeClass = (made: RuntimeClass | undefined): made is NodeClass => made?.prototype instanceof Node;

/** The class that the key of an entry names. Texts name just the engine's own class, which says no more than their type. */
function classOf({ type, props }: SceneEntry) {
  if (props?.runtime === undefined) return undefined;
  const key = String(props.runtime);
  return key.endsWith(`.${type}`) ? undefined : classes.get(key);
}

function controlOf(type: string) {
  if (!controls[type]) classes.report(`No control is called "${type}": a plain node takes its place.`);
  return controls[type] ?? Node;
}

const elementsIn = ({ child = [] }: SceneEntry) => child.filter((inner) => !isScript(inner));
const scriptsIn = ({ child = [] }: SceneEntry) => child.filter(isScript);

/**
 * Scene files give an element behaviour by its own key or by a script entry in it, and needn't know which of the two a
 * class is: a node class named by a script entry makes the element that holds it, a script class named by an element is
 * attached to that.
 */
export function kindOf(entry: SceneEntry): NodeClass {
  if (entry.made) return entry.made;
  const made = classOf(entry) ?? scriptsIn(entry).map(classOf).find(isNodeClass);
  return isNodeClass(made) ? made : controlOf(entry.type);
}

function attach(node: Node, made: RuntimeClass | undefined, props?: SceneEntry['props']) {
  if (!made) return;
  // A script has no place, whatever its editor has written of one.
  if (node instanceof made) assign(node, props, ['x', 'y']);
  else if (made.prototype instanceof Script) {
    const script = new made() as Script;
    assign(script, props);
    node.addScript(script);
  } else classes.report(`"${node.name}" can't be "${classes.keyOf(made)}", too.`);
}

/** Work that may pause after each element. */
type Steps<T = void> = Generator<undefined, T>;

function finishAll<T>(steps: Steps<T>): T {
  let step = steps.next();
  while (!step.done) step = steps.next();
  return step.value;
}

/** Gives a node that stands the properties, children and scripts of an entry. */
function* fill(node: Node, entry: SceneEntry, vars: Vars): Steps {
  assign(node, entry.props, (node.constructor as NodeClass).hasPlaceholder ? ['skin'] : []);
  const children = elementsIn(entry);
  const [template] = children;
  if (template && node.takeTemplate(() => buildScene(template))) children.shift();
  for (const child of children) {
    node.cellHolder.addChild(yield* build(child, vars));
    yield;
  }
  for (const child of scriptsIn(entry)) attach(node, classOf(child), child.props);
}

/** Parts may have a mere name; of several the nearest counts. */
function addNames(root: Node, vars: Vars) {
  let layer = root.children;
  while (layer.length) {
    for (const part of layer) if (part.name && !vars.has(part.name)) vars.set(part.name, part);
    layer = layer.flatMap((part) => (part instanceof SceneNode ? [] : part.children));
  }
}

/** Hands a node its scene. */
function finish(node: SceneNode, vars: Vars) {
  addNames(node, vars);
  node.onBuilt(vars);
}

/** Builds the scene that a node's class names into the node. False while its file is not there. */
export function buildInner(node: SceneNode): boolean {
  const scene = scenes.get((node.constructor as typeof SceneNode).scene);
  if (!scene) return false;
  const vars: Vars = new Map();
  finishAll(fill(node, node.beginWith(scene), vars));
  finish(node, vars);
  return true;
}

/** The element stands for its scene if a script entry makes it, or if it is the root of that very scene. */
function isWrittenOut(node: SceneNode, entry: SceneEntry) {
  const { scene } = node.constructor as typeof SceneNode;
  return elementsIn(entry).length > 0 && (!isNodeClass(classOf(entry)) || scenes.get(scene) === entry);
}

function* fillInPlace(node: SceneNode, entry: SceneEntry, vars: Vars): Steps {
  const own: Vars = new Map();
  node.isInPlace = true;
  yield* fill(node, entry, own);
  for (const [name, part] of own) if (!vars.has(name)) vars.set(name, part);
  finish(node, own);
}

function* build(entry: SceneEntry, vars: Vars): Steps<Node> {
  const node = new (kindOf(entry))();
  origins.set(node, entry);
  if (entry.props?.var !== undefined) {
    node.name = String(entry.props.var);
    vars.set(node.name, node);
  }
  if (node instanceof SceneNode && isWrittenOut(node, entry)) yield* fillInPlace(node, entry, vars);
  else {
    if (node instanceof SceneNode) buildInner(node);
    yield* fill(node, entry, vars);
  }
  const made = classOf(entry);
  if (made && !isNodeClass(made)) attach(node, made);
  return node;
}

function* buildWhole(entry: SceneEntry, vars: Vars): Steps<Node> {
  const root = yield* build(entry, vars);
  addNames(root, vars);
  return root;
}

/** The element and all in it. Its named parts are put into `vars`. */
export const buildScene = (entry: SceneEntry, vars?: Vars): Node =>
  finishAll(vars ? buildWhole(entry, vars) : build(entry, new Map()));

/** The same over as many frames as a slow phone needs for a large scene. `done` gets nothing if it can't be built. */
export function buildInFrames(entry: SceneEntry, vars: Vars, done: (node?: Node) => void) {
  inFrames(buildWhole(entry, vars), done, (fault) => {
    console.error(fault);
    done();
  });
}

/** The element of a scene that a node came out of. */
export const originOf = (node: Node) => origins.get(node);

/** Another node like one that came out of a scene, as the scene has it, scripts included. */
export function cloneNode(node: Node): Node {
  const origin = origins.get(node);
  if (!origin) throw new Error(`"${node.name}" did not come out of a scene.`);
  return buildScene(origin);
}
