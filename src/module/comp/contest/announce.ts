import { PopupQueue } from '../../../core/ui/PopupQueue';
import { onFreshLogin } from '../../../data/freshLogin';
import { timers } from '../../../engine/timers';
import { CombatManager } from '../../combat/CombatManager';

const LOOK_MS = 300;

let waiting: (() => void)[] = [];

/**
 * Shows what a contest tells without being asked: after the fight that the player watches or prepares, and one after the
 * other. The dialog says `queued: true`, and `show` gives it its data and opens it; the same one waits only once.
 */
export function announce(show: () => void) {
  if (!waiting.includes(show)) waiting.push(show);
  timers.loop(LOOK_MS, announce, tellWhenFree, { now: true });
}

function tellWhenFree() {
  if (CombatManager.isBusy) return;
  timers.clear(announce, tellWhenFree);
  const ready = waiting;
  waiting = [];
  for (const show of ready) PopupQueue.ins.push(show);
}

onFreshLogin(() => {
  waiting = [];
});
