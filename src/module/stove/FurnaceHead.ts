import { addEff } from '../../core/actor/effects';
import { timers } from '../../engine/timers';
import type { HeroSimple } from '../../net/wire/records';
import type { HeroHead } from '../comp/head/HeroHead';

const CHANGED = 601031;
const LINGER_MS = 800;

/** Shows who lies in the furnace. One who has changed is still seen for a while. */
export class FurnaceHead {
  constructor(private readonly head: HeroHead) {}

  show(hero: HeroSimple | undefined, showsLevel: boolean) {
    if (hero) timers.clearAll(this);
    else if (timers.has(this, this.empty)) return;
    this.head.data = hero ?? null;
    if (!showsLevel) this.head.marks = { text: '' };
  }

  change() {
    const { head } = this;
    addEff(head, CHANGED, head.width / 2, head.height / 2);
    timers.once(LINGER_MS, this, this.empty);
  }

  empty() {
    timers.clearAll(this);
    this.head.data = null;
  }
}
