import { hold, isWaiting, panels } from '../../../core/screen';
import type { Node } from '../../../engine/ui';

/**
 * Challenges one of the opponents who stand in `place`. The one who was tapped last is prepared for; but a fight that is
 * skipped has cost its attempt as soon as it is asked for, and so nobody else there is challenged before it is over.
 */
export function challenge(place: Node, combatType: number, params: string, isSkipped: boolean) {
  if (isSkipped && isWaiting(place)) return;
  panels.CombatReady.show(combatType, params);
  if (isSkipped) hold(place);
}
