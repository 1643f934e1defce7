import type { Node } from '../node';
import type { Script } from '../script';
import { SceneNode } from './SceneNode';

/** A node class may be built on a scene file of its own, whose root it then is. */
export interface NodeClass {
  new (): Node;
  scene?: string;
  /** The picture that scenes give such a node is there for their editor alone. */
  hasPlaceholder?: boolean;
}

export type RuntimeClass = NodeClass | (new () => Script);

/** "ui.ui.panel.assistan.totem.TotemGridUI" */
const sceneKey = /^ui\.(ui\..+)UI$/;

/** The key of a scene as a class: what has no behaviour is named by its scene alone. */
export function keyOfScene(path: string) {
  return `ui.${path.replace(/\.\w+$/, '').replaceAll('/', '.')}UI`;
}

function plainScene(key: string): NodeClass | undefined {
  const path = sceneKey.exec(key)?.[1].replaceAll('.', '/');
  if (!path) return undefined;
  class PlainScene extends SceneNode {
    static override scene: string = path as string;
    override onBuilt() {}
  }
  return PlainScene;
}

/** The classes that scene files name, by their whole key. */
class Classes {
  private readonly byKey = new Map<string, RuntimeClass>();
  private readonly reported = new Set<string>();

  register(key: string, made: RuntimeClass) {
    this.byKey.set(key, made);
  }

  /** Nothing for a key that nobody registered, which the console hears once. */
  get(key: string): RuntimeClass | undefined {
    const found = this.find(key);
    if (!found) this.report(`No class is registered for "${key}": what it does is missing.`);
    return found;
  }

  keyOf(made: RuntimeClass) {
    for (const [key, known] of this.byKey) if (known === made) return key;
    return undefined;
  }

  has(key: string) {
    return this.byKey.has(key);
  }

  /** The scene that the class of a key is built on. */
  sceneOf(key: string): string | undefined {
    const found = this.find(key);
    return found && 'scene' in found ? found.scene : undefined;
  }

  hasPlaceholder(key: string) {
    const found = this.byKey.get(key);
    return found !== undefined && 'hasPlaceholder' in found && found.hasPlaceholder === true;
  }

  /** Tells the makers of scenes something once, however often it is met. */
  report(text: string) {
    if (this.reported.has(text)) return;
    this.reported.add(text);
    console.warn(text);
  }

  private find(key: string) {
    const found = this.byKey.get(key) ?? plainScene(key);
    if (found) this.byKey.set(key, found);
    return found;
  }
}

export const classes = new Classes();
