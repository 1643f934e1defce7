import { FloatTip } from '../../core/ui/FloatTip';
import { timers } from '../../engine/timers';

/** What a host's filter says of a text: it may be sent, it may not, or nobody knows. */
export type Verdict = 'clean' | 'refused' | 'unknown';

/** A filter that has said nothing for so long, in ms, will not. */
const LONGEST_WAIT = 10_000;

/** What becomes of each text that the host is looking at, by where it is to go. */
const waiting = new Map<string, (text: string) => void>();

/**
 * Sends a text on once the host has passed it; otherwise the player hears why it doesn't go. `place` tells apart where the
 * same text is to go.
 */
export function filterText(
  text: string,
  pass: (text: string) => void,
  ask: (answer: (verdict: Verdict) => void) => void,
  place = '',
) {
  const key = `${place}\n${text}`;
  const isAsked = waiting.has(key);
  waiting.set(key, pass);
  // The player has tapped again, and still has one text to send.
  if (isAsked) return;
  const request = {};
  let isOpen = true;
  const answer = (verdict: Verdict) => {
    if (!isOpen) return;
    isOpen = false;
    timers.clearAll(request);
    const send = waiting.get(key);
    waiting.delete(key);
    if (verdict === 'clean') send?.(text);
    else FloatTip.add(verdict === 'refused' ? '包含敏感词' : '文字检查失败，请稍后再试');
  };
  timers.once(LONGEST_WAIT, request, () => answer('unknown'));
  ask(answer);
}

/** The answer of the publisher's filters. */
export const verdictOf = (answer: unknown): Verdict =>
  (answer as { data?: { pass?: unknown } } | undefined)?.data?.pass === true ? 'clean' : 'refused';
