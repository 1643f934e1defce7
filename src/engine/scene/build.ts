import { Node } from '../node';
import { Script } from '../script';
import { classes } from './classes';
import { controls } from './controls';
import type { PropValue, SceneEntry } from './format';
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

function assign(target: object, props: Record<string, PropValue> = {}) {
  for (const [name, value] of Object.entries(props)) {
    if (!notAssigned.has(name)) Reflect.set(target, name, readValue(name, value));
  }
}

function create(entry: SceneEntry): Node {
  const key = entry.props?.runtime;
  const made = key === undefined ? undefined : classes.get(String(key));
  if (made?.prototype instanceof Node) {
    const node = new made() as Node;
    if (node instanceof SceneNode) buildInner(node);
    return node;
  }
  return new (controls[entry.type] ?? Node)();
}

function attach(node: Node, entry: SceneEntry) {
  const made = classes.get(String(entry.props?.runtime));
  if (!(made?.prototype instanceof Script)) return;
  const script = new made() as Script;
  assign(script, entry.props);
  node.addScript(script);
}

/** Gives a node that stands the properties, children and scripts of an entry. */
function fill(node: Node, entry: SceneEntry, vars: Vars) {
  if (entry.props?.var !== undefined) {
    node.name = String(entry.props.var);
    vars.set(node.name, node);
  }
  assign(node, entry.props);
  const inner = entry.child ?? [];
  const children = inner.filter((child) => child.type !== 'Script');
  const [template] = children;
  if (template && node.takeTemplate(() => buildScene(template))) children.shift();
  for (const child of children) node.cellHolder.addChild(buildScene(child, vars));
  for (const child of inner) if (child.type === 'Script') attach(node, child);
}

/** Builds the scene that a node's class names into the node. False while its file is not there. */
export function buildInner(node: SceneNode): boolean {
  const scene = scenes.get((node.constructor as typeof SceneNode).scene);
  if (!scene) return false;
  const vars: Vars = new Map();
  fill(node, scene, vars);
  node.onBuilt(vars);
  return true;
}

/** The element and all in it. Elements with a `var` are put into `vars`. */
export function buildScene(entry: SceneEntry, vars: Vars = new Map()): Node {
  const node = create(entry);
  origins.set(node, entry);
  fill(node, entry, vars);
  return node;
}

/** The element of a scene that a node came out of. */
export const originOf = (node: Node) => origins.get(node);

/** Another node like one that came out of a scene, as the scene has it, scripts included. */
export function cloneNode(node: Node): Node {
  const origin = origins.get(node);
  if (!origin) throw new Error(`"${node.name}" did not come out of a scene.`);
  return buildScene(origin);
}
