import type { Node } from '../node';
import type { Script } from '../script';

/** A node class may be built on a scene file of its own, whose root it then is. */
export interface NodeClass {
  new (): Node;
  scene?: string;
}

export type RuntimeClass = NodeClass | (new () => Script);

/** The classes that scene files name, by their whole key. */
class Classes {
  private readonly byKey = new Map<string, RuntimeClass>();
  private readonly reported = new Set<string>();

  register(key: string, made: RuntimeClass) {
    this.byKey.set(key, made);
  }

  /** Nothing for a key that nobody registered, which the console hears once. */
  get(key: string): RuntimeClass | undefined {
    const found = this.byKey.get(key);
    if (!found && !this.reported.has(key)) {
      this.reported.add(key);
      console.warn(`No class is registered for "${key}"; the plain control takes its place.`);
    }
    return found;
  }

  has(key: string) {
    return this.byKey.has(key);
  }

  /** The scene that the class of a key is built on. */
  sceneOf(key: string): string | undefined {
    const found = this.byKey.get(key);
    return found && 'scene' in found ? found.scene : undefined;
  }
}

export const classes = new Classes();
