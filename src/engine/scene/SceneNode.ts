import { Node } from '../node';
import type { Vars } from './build';
import type { SceneEntry } from './format';

/** A node that is the root of a scene of its own, named by its class. */
export abstract class SceneNode extends Node {
  static scene = '';

  /** Its scene is written out where it is placed: there is none to load. */
  isInPlace = false;

  /** What of its scene it is built with. */
  beginWith(scene: SceneEntry) {
    return scene;
  }

  /** The scene stands in this node; `vars` are its named elements. */
  abstract onBuilt(vars: Vars): void;
}
