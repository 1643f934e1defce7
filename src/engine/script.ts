import { guarded } from './guard';
import type { Node } from './node';

/**
 * Behaviour that a scene attaches to a node. It wakes once, after its properties are set, and is enabled each time
 * its owner joins the stage.
 */
export abstract class Script {
  /** The kind of node that it works on. */
  static works?: new () => Node;

  owner!: Node;

  onAwake?(): void;
  onEnable?(): void;
  onDisable?(): void;
  onMouseDown?(): void;
  onMouseOut?(): void;
}

const enabled = new WeakSet<Script>();

/** To be called when the owner has joined the stage. */
export function enable(script: Script) {
  if (enabled.has(script)) return;
  enabled.add(script);
  guarded(() => script.onEnable?.());
}

/** To be called when the owner leaves the stage; only what was enabled is disabled. */
export function disable(script: Script) {
  if (enabled.delete(script)) guarded(() => script.onDisable?.());
}
