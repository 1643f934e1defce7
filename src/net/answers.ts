import { frame } from '../engine/frame';
import { asPartOf } from '../engine/presses';
import { hearBeat, heardOf, isEarly, isOverdue, noteTime } from './pace';
import { answeredBy, isKin, isNamesake, isWord, opensAny, type Question, questionsOf } from './questions';
import {
  hasAnswer,
  isAnswered,
  isBefore,
  isDeed,
  isFresh,
  isLike,
  isOpen,
  isOut,
  isQuestion,
  isWaitedFor,
  lookInto,
  notePassed,
  type Request,
  requests,
} from './requests';

// Whom a message answers. The server doesn't say, but it takes what it hears in turn, and at much the same pace:
//
// 1. A message is for the oldest request that it fits and that is due: not for what has only just been said, nor for what
//    should long have had an answer while something later waits (`pace.ts`), nor for a deed that nobody waits for, if it
//    also fits something else.
// 2. Whatever else comes right behind an answer is a part of it. Only what is named like a deed is always about that.
// 3. A word, such as why not, is for the deed that has just been answered, or else for what is due. It ends a question,
//    whose answer may still come.
// 4. A deed isn't free before that is sure. What may be about something else makes it doubtful: the pages tell (`lookInto`).

/** In ms. What the server says of one thing comes in one go. */
const AT_ONCE = 100;

interface Answer {
  readonly request?: Request;
  readonly message: string;
  /** As it has come. */
  readonly bytes?: Uint8Array;
}

/** The message that is being handled, and the request that it answers. */
let present: Answer = { message: '' };

/** What the message answers that is being handled. */
export const answering = () => present.request;

export const answerNow = () => present;

/** Runs the handler of a message as the answer to whatever it is about. */
export function answerWith(message: string, fields: unknown[], bytes: Uint8Array, work: () => void) {
  const hear = message === 'GC_HEART_BEAT' ? hearBeat : isWord(message) ? hearWord : takeAnswer;
  const request = hear(message, answeredBy(message, fields));
  asAnswer({ request, message, bytes }, work);
}

export function asAnswer(answer: Answer, work: () => void) {
  const former = present;
  present = answer;
  try {
    asPartOf(answer.request?.press ?? 0, work);
  } finally {
    present = former;
  }
}

function takeAnswer(message: string, questions: readonly Question[]) {
  const isNamed = requests.some((one) => isDeed(one) && isOpen(one) && isNamesake(message, one.question));
  const fits = (one: Request) =>
    questions.includes(one.question) || one.awaited?.includes(message) || (!isNamed && isOutcome(message, one));
  const isSure = (one: Request) => isQuestion(one) || isNamesake(message, one.question);
  const known = requests.filter((one) => isOut(one) && fits(one));
  const fitting = heardOf(known, isSure);
  const open = fitting.filter((one) => !isAnswered(one) && (isOpen(one) || !isOverdue(one)));
  if (open.length === 1) noteTime(open[0]);
  const awaited = open.filter(isWaitedFor);
  const next = inTurn(awaited.length ? awaited : open);
  const former = isNamed ? undefined : partOf(fitting, message, next);
  const request = former ?? next ?? latePart(fitting, message);
  // The new state that a deed still waits for also answers the page, which has asked for it since its first answer.
  const isAskedSince = (one: Request) => isQuestion(one) && !isEarly(one) && one.sentAt >= request!.partAt!;
  const since = request && isDeed(request) ? open.find(isAskedSince) : undefined;
  if (since) noteAnswer(since, message);
  if (request) noteAnswer(request, message);
  if (next && !former && isAnswered(next)) notePassed(next);
  // What a deed leads to also answers a question that was asked with it.
  const isAskedWith = (one: Request) => isQuestion(one) && one.sentAt - request!.sentAt < AT_ONCE;
  const asked = next === request && next && isDeed(next) ? open.find(isAskedWith) : undefined;
  if (asked) noteAnswer(asked, message);
  // Whoever has left the page since, and asked for it again, gets it.
  if (since && since.press > request!.press) return since;
  return asked ?? laterPress(request, open) ?? request;
}

/**
 * What seems to be for a deed that the pages have told of already is shown as the answer to the player's later press, which
 * it may also be for: the pages tell.
 */
function laterPress(request: Request | undefined, open: readonly Request[]) {
  if (!request || !isDeed(request) || !request.isDoubtful || isOpen(request)) return undefined;
  const later = open.filter((one) => isDeed(one) && isOpen(one) && one.press > request.press).at(-1);
  if (later) lookInto(later);
  return later;
}

/** A deed without an answer of its own is done when its feature tells something new. */
const isOutcome = (message: string, one: Request) => isDeed(one) && !hasAnswer(one) && isKin(message, one.question);

const isJust = (time = Number.NEGATIVE_INFINITY) => frame.now - time < AT_ONCE;

/** What comes right behind an answer belongs to it, unless something else was said right behind the request. */
const partOf = (fitting: readonly Request[], message: string, next?: Request) =>
  fitting
    .filter((one) => isJust(one.partAt) && !one.parts!.includes(message))
    .filter((one) => !next || next.sentAt - one.sentAt > AT_ONCE)
    .at(-1);

/** Nothing waits for it: it comes after a word, or is more of the last answer. */
function latePart(fitting: readonly Request[], message: string) {
  const isMore = (one: Request) => isFresh(one) && (one.isRepeated || !one.parts!.includes(message));
  // Of a deed that a word, or the pages, have told of long ago only its namesake may still come.
  const isPast = (one: Request) => isDeed(one) && one.toldAt !== undefined && isOverdue(one);
  const isLate = (one: Request) => isNamesake(message, one.question) || !isPast(one);
  return fitting.filter((one) => (isAnswered(one) ? isMore(one) : isLate(one))).at(-1);
}

/** The oldest that is due. A question may have no answer at all, but a deed doesn't take what may still be for it. */
function inTurn(open: readonly Request[]) {
  const next = open.find(isDue) ?? open.find((one) => !isEarly(one)) ?? open[0];
  const isAhead = (one: Request) => isQuestion(one) && isOpen(one) && isBefore(one, next);
  return next && isDeed(next) ? (open.find(isAhead) ?? next) : next;
}

/** After a word its answer comes at once, if at all. */
const isDue = (request: Request) =>
  !isEarly(request) && isExpected(request) && (isOpen(request) || isJust(request.toldAt));

/** Its answer is still to come, as far as anybody knows. */
export const isExpected = (request: Request) =>
  request.kind === 'asks' ? !request.parts && !isOverdue(request) : !request.isDoubtful;

function noteAnswer(request: Request, message: string) {
  if (isDeed(request) && isOpen(request) && mayBeOlder(message, request)) {
    lookInto(request);
    if (request.isDoubtful) return;
  }
  request.parts = [...(request.parts ?? []), message];
  request.partAt = frame.now;
  // A deed may be answered before the new state is told, which its button names and waits for.
  const isHalfDone = request.kind === 'does' && request.awaited && !request.awaited.includes(message);
  if (isAnswered(request) || isHalfDone) return;
  request.answeredAt = frame.now;
  if (request.kind !== 'asks') return;
  for (const twin of requests) if (!isAnswered(twin) && isLike(twin, request)) twin.isRepeated = true;
}

/** The very same, asked again since, and not answered yet. */
export const laterLike = (request: Request) =>
  requests.filter((one) => one.number > request.number && !isAnswered(one) && isLike(one, request));

/** Whether what seems to answer a deed may belong to something earlier, such as the other half of a page's answer. */
function mayBeOlder(message: string, deed: Request) {
  if (isNamesake(message, deed.question) || isJust(deed.partAt)) return false;
  const questions = questionsOf(message);
  const fits = (one: Request) => questions.includes(one.question) || opensAny(one.question);
  const isRelated = ({ question }: Request) => isKin(message, question);
  const hasMore = (one: Request) => one.partAt! > deed.sentAt && !one.parts!.includes(message);
  const isOlder = (one: Request) => {
    if (isJust(one.partAt)) return (fits(one) || isRelated(one)) && hasMore(one);
    return (fits(one) || (isRelated(one) && !hasAnswer(one))) && isQuestion(one) && isOpen(one) && isExpected(one);
  };
  return isEarly(deed) || requests.some((one) => isBefore(one, deed) && isOut(one) && isOlder(one));
}

function hearWord(message: string) {
  const isDone = (one: Request) => isDeed(one) && isJust(one.answeredAt);
  const waits = (one: Request) => (isDeed(one) ? isWaitedFor(one) : isQuestion(one));
  const open = heardOf(requests.filter((one) => isOpen(one) && isOut(one) && isExpected(one) && waits(one)));
  // Why not is said sooner than all that a page shows.
  const told = requests.find(isDone) ?? open.find((one) => !isEarly(one)) ?? open[0];
  if (!told) return undefined;
  // All but the want of money may be about what others do; after that, the next may still be about the former deed.
  const isUnclear = message !== 'GC_BAG_NORMB' || requests.some((one) => one.isDoubtful && isOpen(one));
  if (isDeed(told) && isUnclear && !isAnswered(told)) lookInto(told);
  if (!told.isDoubtful) told.toldAt = frame.now;
  return told;
}

/** What has come was only a part of the answer, or about something else. A deed is done all the same. */
export function stillAwaited(request: Request | undefined, message: string) {
  if (request?.kind === 'asks' && request.parts?.[0] === message) request.answeredAt = undefined;
}

/** It answers a question that was answered before: it tells how things are, and takes back nothing that the player does. */
export const isToldAgain = () => answering()?.isRepeated === true;
