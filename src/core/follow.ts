import { frame } from '../engine/frame';
import type { Node } from '../engine/node';
import { Script } from '../engine/script';

/** Those whose nodes are on the stage. */
const awake = new Set<Follower>();

const NOTHING = Symbol('nothing');

/** Lets its node show a value, and every later one. */
class Follower extends Script {
  private shown: unknown = NOTHING;
  private hasFailed = false;

  constructor(
    private read: () => unknown,
    private show: (value: never) => void,
  ) {
    super();
  }

  change(read: () => unknown, show: (value: never) => void) {
    this.read = read;
    this.show = show;
    if (this.owner.onStage) this.onEnable();
  }

  override onEnable() {
    awake.add(this);
    this.shown = NOTHING;
    this.check();
  }

  override onDisable() {
    awake.delete(this);
  }

  /** What it reads may still be on its way: a fault is told once, and the next frame tries again. */
  check() {
    try {
      const value = this.read();
      if (value === this.shown) return;
      this.shown = value;
      this.show(value as never);
    } catch (fault) {
      if (!this.hasFailed) console.error(fault);
      this.hasFailed = true;
    }
  }
}

frame.on('update', () => {
  for (const follower of awake) follower.check();
});

/**
 * Keeps what a node shows in step with a value: `show` gets the value now and again whenever it has changed, until the
 * node leaves the stage, and from its next showing on. `read` runs before every frame, so it looks something up and
 * searches nothing. A node follows one value; a second call replaces the first.
 *
 *     follow(this.ui.txtCount, () => BagModel.getCountByID(102), (count) => (this.ui.txtCount.text = txtNum(count)));
 */
export function follow<Value>(node: Node, read: () => Value, show: (value: Value) => void) {
  const follower = node.getComponent(Follower);
  if (follower) follower.change(read, show);
  else node.addScript(new Follower(read, show));
}
