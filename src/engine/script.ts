import type { Node } from './node';

/**
 * Behaviour that a scene attaches to a node. It wakes once, after its properties are set, and is enabled each time
 * its owner joins the stage.
 */
export abstract class Script {
  owner!: Node;

  onAwake?(): void;
  onEnable?(): void;
  onDisable?(): void;
  onMouseDown?(): void;
  onMouseOut?(): void;
}
