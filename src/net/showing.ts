import { frame } from '../engine/frame';
import { asPartOf, presses } from '../engine/presses';
import { timers } from '../engine/timers';
import { answering, answerNow, asAnswer, isExpected, laterLike } from './answers';
import { outside } from './install';
import { isKin, opensAny, type Question, questionsOf } from './questions';
import {
  ageOf,
  DOUBT,
  isAfter,
  isAnswered,
  isDeed,
  isFresh,
  isLike,
  isOpen,
  isPayment,
  isWaitedFor,
  LONGEST_WAIT,
  type Request,
  requests,
  saidLately,
  unansweredOf,
} from './requests';

// What may show of an answer.
//
// 1. Of several questions of a kind only the last one counts; an earlier answer waits until it is known that none comes
//    to that. What answers a deed changes one thing, and counts at once unless it opens a page.
// 2. Nothing shows to a player who has gone elsewhere since his press, but for what was won or done.
// 3. What opens behind an icon or an item, only the server knows, and a deed may lead to any page of its feature. Each
//    press explains one page.
// 4. What comes though nothing was said lately that could have led to it, the server shows by itself: that opens, too,
//    unless the player is busy or has just closed it.

/** What an answer does to a page, until it is known that it is the last one: by the step that does it. */
const held = new Map<object, { request: Request; answer: ReturnType<typeof answerNow>; work: () => void }>();

/**
 * Lets what a page is asked for count unless the player has asked for something else of the kind since. `work` gets the
 * request that the message answers, if any; `step` is what does it.
 */
export function whenLast(message: string, step: object, opens: boolean, work: (request?: Request) => void) {
  const answered = answering();
  // Who asks the very same again gets what comes first, whatever pages have asked by themselves before or since.
  const request = answered && laterLike(answered).reduce((last, one) => (isAfter(one, last) ? one : last), answered);
  const mayWait = request && (opens || request.kind === 'asks');
  if (mayWait) held.delete(step);
  if (!mayWait) return work(request);
  // It belongs to his last press.
  if (!isFollowed(request, message)) return asPartOf(request.press, () => work(request));
  held.set(step, { request, answer: { ...answerNow(), request }, work: () => work(request) });
  timers.once(DOUBT, held, releaseHeld);
}

/** Runs what has waited for a later answer that doesn't come. */
export function releaseHeld() {
  for (const [step, { request, answer, work }] of held) {
    if (isFollowed(request, answer.message)) continue;
    held.delete(step);
    // The later question may have been answered by another message.
    if (!hasLater(request, answer.message, isAnswered)) asAnswer(answer, work);
  }
  if (held.size) timers.once(DOUBT, held, releaseHeld);
}

/** Whether something else of the kind has been asked since, and its answer is still to come. */
const isFollowed = (request: Request, message: string) =>
  hasLater(request, message, (later) => isOpen(later) && isExpected(later));

function hasLater(request: Request, message: string, holds: (later: Request) => boolean) {
  const isOfKind = ({ question }: Request) => questionsOf(message).includes(question);
  // What pages ask by themselves belongs to no press.
  const isLater = (one: Request) => (request.isRepeated ? one.number > request.number : isAfter(one, request));
  return requests.some((one) => isLater(one) && isOfKind(one) && holds(one) && !isLike(one, request));
}

/** The request that explains why a page comes that answers none of its own. */
export function explainNews() {
  const isDeedOfFeature = ({ kind, question }: Request) => kind === 'does' && isKin(answerNow().message, question);
  const ofFeature = lastDone((one) => one.isDirect && isDeedOfFeature(one));
  return unexplained(ofFeature ?? lastDone((one) => one.isDirect && opensAny(one.question)));
}

/** What nobody has asked for isn't news of what is being done either. Whoever is busy is left alone. */
export function comesByItself() {
  const { message } = answerNow();
  if (outside.isBusy()) return false;
  const isAbout = ({ kind, question }: Request) =>
    questionsOf(message).includes(question) || (kind !== 'asks' && isKin(message, question));
  const isGoingOn = (one: Request) =>
    (opensAny(one.question) || (isDeed(one) && isWaitedFor(one))) && (isOpen(one) || isFresh(one));
  return !saidLately().some((one) => isAbout(one) || isGoingOn(one) || isPayment(one));
}

/** It has led to no page yet. */
const unexplained = (request: Request | undefined) => (request?.hasPage ? undefined : request);

/** The last one of these requests, as long as something may still come of it. */
function lastDone(isMeant: (request: Request) => boolean): Request | undefined {
  const last = requests.filter((one) => !one.isLost && isMeant(one)).at(-1);
  const isLive = last && (isAnswered(last) ? isFresh(last) : ageOf(last) < LONGEST_WAIT);
  return isLive ? last : undefined;
}

/** What has come of a request isn't its own answer, but leaves nothing to wait for. */
export function settle(request: Request) {
  request.hasPage = true;
  request.toldAt ??= frame.now;
}

/** What is being shown of an answer: whatever that opens asks whether the player still wants it. */
export const shown: { now?: { readonly request?: Request; readonly unasked: boolean } } = {};

/**
 * Shows what the player has asked about, as his press would at once, unless he has gone elsewhere since. Any deed may be
 * answered with a question, such as whether to pay. What comes `unasked` shows in any case.
 */
export function showAsked(request: Request | undefined, unasked: boolean, show: () => void) {
  const isMeant = ({ kind, question }: Request) => kind === 'does' || opensAny(question);
  const asked = request ?? (unasked ? undefined : unexplained(lastDone(isMeant)));
  const isPushed = unasked || (!asked && comesByItself());
  const hasStayed = asked !== undefined && presses.moved <= asked.press;
  if (!hasStayed && !isPushed) return;
  if (asked && !unasked) asked.hasPage = true;
  const former = shown.now;
  shown.now = { request: asked, unasked: isPushed };
  try {
    asPartOf(asked?.press ?? 0, show, hasStayed);
  } finally {
    shown.now = former;
  }
}

/** Whether he has gone elsewhere since he last asked for what comes now, if that was one of these questions. */
export function hasLeft(questions?: readonly Question[]) {
  const request = answering();
  if (!request || (questions && !questions.includes(request.question))) return false;
  return [request, ...unansweredOf([request.question])].every(({ press }) => presses.moved > press);
}
