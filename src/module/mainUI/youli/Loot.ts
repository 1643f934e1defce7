import { timers } from '../../../engine/timers';
import { tweenChain } from '../../../engine/tweens';
import type { Node } from '../../../engine/ui';
import { CombatDropItem } from '../../combat/CombatDropItem';

const icons = [101, 201, 202];
/** It lies so long on the ground. */
const REST_MS = 1000;
const FLIGHT_MS = 400;
/** The gourd opens before it arrives. */
const TAKEN_MS = 360;

/** What falls from the monsters, until it is in the gourd. */
export class Loot {
  private drops: CombatDropItem[] = [];

  constructor(
    private readonly ground: Node,
    private readonly bottom: Node,
    private readonly button: Node,
    private readonly onTaken: () => void,
  ) {}

  fall(now: number, x: number, y: number, height: number) {
    const count = 1 + Math.floor(Math.random() * icons.length);
    const items = shuffled(icons).slice(0, count);
    const dropped = CombatDropItem.show(
      items.map((icon) => ({ icon })),
      now,
      x,
      y + 20,
      -height / 2,
      this.ground,
    );
    this.drops.push(...dropped);
  }

  run(now: number) {
    for (const drop of this.drops) {
      if (drop.flying) continue;
      drop.refresh(now);
      if (now - drop.bornTime > REST_MS) this.collect(drop);
    }
  }

  clear() {
    for (const drop of this.drops.splice(0)) drop.destroy();
  }

  private collect(drop: CombatDropItem) {
    const { x, y } = this.button;
    drop.flying = true;
    drop.reparent(this.bottom);
    timers.once(TAKEN_MS, drop, this.onTaken);
    tweenChain(drop, [
      { to: { x: x + 320, y: y - 160 }, ms: FLIGHT_MS, ease: 'quadOut' },
      { to: { x: x + 138, y: y - 15 }, ms: FLIGHT_MS, ease: 'backIn', done: () => this.remove(drop) },
    ]);
  }

  private remove(drop: CombatDropItem) {
    this.drops = this.drops.filter((other) => other !== drop);
    drop.destroy();
  }
}

function shuffled<Entry>(entries: readonly Entry[]) {
  const left = [...entries];
  return entries.map(() => left.splice(Math.floor(Math.random() * left.length), 1)[0]);
}
