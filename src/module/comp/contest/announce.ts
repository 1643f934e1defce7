import { PopupQueue } from '../../../core/ui/PopupQueue';
import { onFreshLogin } from '../../../data/freshLogin';
import { timers } from '../../../engine/timers';
import { CombatManager } from '../../combat/CombatManager';

const LOOK_MS = 300;

const waiting = new Map<object, () => void>();

/**
 * Shows what a contest tells without being asked: after the fight that the player watches or prepares, and one after the
 * other. The dialog says `queued: true`, and `show` gives it its data and opens it. What is `news`, such as the call of a
 * dialog, is old as soon as there is a newer one: only that waits. Results all come.
 */
export function announce(show: () => void, news: object = show) {
  waiting.delete(news);
  waiting.set(news, show);
  timers.loop(LOOK_MS, announce, tellWhenFree, { now: true });
}

function tellWhenFree() {
  if (CombatManager.isBusy) return;
  timers.clear(announce, tellWhenFree);
  const ready = [...waiting];
  waiting.clear();
  for (const [news, show] of ready) PopupQueue.ins.push(show, news);
}

onFreshLogin(() => waiting.clear());
