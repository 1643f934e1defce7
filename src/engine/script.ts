import { guarded } from './guard';
import type { Node } from './node';

/**
 * Behaviour that a scene attaches to a node. It wakes once, after its properties are set, and is enabled each time
 * its owner joins the stage.
 */
export abstract class Script {
  owner!: Node;
  private isEnabled = false;

  onAwake?(): void;
  onEnable?(): void;
  onDisable?(): void;
  onMouseDown?(): void;
  onMouseOut?(): void;

  /** Called by the owner when it has joined the stage. */
  enable() {
    if (this.isEnabled) return;
    this.isEnabled = true;
    guarded(() => this.onEnable?.());
  }

  /** Called by the owner when it leaves; only what was enabled is disabled. */
  disable() {
    if (!this.isEnabled) return;
    this.isEnabled = false;
    guarded(() => this.onDisable?.());
  }
}
