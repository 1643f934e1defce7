import { Script } from '../../../engine/script';
import type { Node } from '../../../engine/ui';

type ScriptClass<T extends Script> = abstract new (...args: never[]) => T;

/** A script that works on what lies within its owner. Paths are names with slashes between them. */
export abstract class BaseComp extends Script {
  /** The element at a path or, with a class, its script of that class. */
  getObject(path: string): Node | null;
  getObject<T extends Script>(path: string, type: ScriptClass<T>): T | null;
  getObject(path: string, type?: ScriptClass<Script>) {
    return this.getObj(this.owner, path.split('/').filter(Boolean), type);
  }

  /** All children of the element at a path, "/" being the owner, or their scripts of a class. */
  getList(path: string): Node[];
  getList<T extends Script>(path: string, type: ScriptClass<T>): (T | null)[];
  getList(path: string, type?: ScriptClass<Script>) {
    const children = this.owner.find(path)?.children ?? [];
    return children.map((child) => pick(child, type));
  }

  /** The children with these names, in the order of the names. */
  getListByName(path: string, names: readonly string[]): (Node | null)[];
  getListByName<T extends Script>(path: string, names: readonly string[], type: ScriptClass<T>): (T | null)[];
  getListByName(path: string, names: readonly string[], type?: ScriptClass<Script>) {
    const parent = this.owner.find(path);
    return names.map((name) => pick(parent?.childByName(name), type));
  }

  /** The walk from a node down a list of names. */
  getObj(start: Node | null, names: readonly string[], type?: ScriptClass<Script>) {
    return names.length ? pick(start?.find(names.join('/')), type) : null;
  }
}

function pick(node: Node | null | undefined, type: ScriptClass<Script> | undefined) {
  return (type ? node?.getComponent(type) : node) ?? null;
}
