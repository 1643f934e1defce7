import { frame } from '../../engine/frame';
import type { Node } from '../../engine/node';
import { Script } from '../../engine/script';
import { timers } from '../../engine/timers';

interface Sway {
  /** Round which height. */
  y: number;
  by: number;
  /** In radians a second. */
  speed?: number;
}

class Floating extends Script {
  private since = 0;
  private sway: Sway | undefined;

  change(sway: Sway | undefined) {
    this.rest();
    this.sway = sway;
    if (this.owner.onStage) this.onEnable();
  }

  override onEnable() {
    if (!this.sway) return;
    this.since = frame.now;
    timers.everyFrames(1, this, this.move, { now: true });
  }

  override onDisable() {
    this.rest();
  }

  private move() {
    const { y, by, speed = 1 } = this.sway!;
    this.owner.y = y + by * Math.sin((speed * (frame.now - this.since)) / 1000);
  }

  private rest() {
    timers.clearAll(this);
    if (this.sway) this.owner.y = this.sway.y;
  }
}

/** Lets a node float up and down for as long as it is seen. Without a sway it comes to rest where it belongs. */
export function float(node: Node, sway?: Sway) {
  (node.getComponent(Floating) ?? node.addScript(new Floating())).change(sway);
}
