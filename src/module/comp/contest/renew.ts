import type { Question } from '../../../net/questions';
import { unansweredOf } from '../../../net/requests';

/**
 * Asks for a page anew as its phase ends. Not if the player is on his way to another tab: that would take him back.
 * `tabs` is what the tabs of its host ask.
 */
export function renew(tabs: readonly Question[], ask: () => void) {
  if (!unansweredOf(tabs).length) ask();
}
