import { frame } from '../engine/frame';
import { asPartOf } from '../engine/presses';
import { answeredBy, isKin, isNamesake, isWord, opensAny, type Question, questionsOf } from './questions';
import {
  ageOf,
  DOUBT,
  hasAnswer,
  isAnswered,
  isBeyondProof,
  isDeed,
  isFresh,
  isLike,
  isOpen,
  isOut,
  isQuestion,
  isWaitedFor,
  LONGEST_WAIT,
  lookInto,
  type Request,
  requests,
} from './requests';

// Whom a message answers. The server doesn't say, so it is found out:
//
// 1. The oldest open request that asks for it, or whose button waits for it. A question that should long have had an
//    answer gives way to later questions.
// 2. A word, such as why not, is for the deed that has just been answered, or else for whatever has waited longest and had
//    none yet. It ends a question, whose answer may still come. A deed is free then, too, if the word can only be a
//    refusal, and only of this one; else the pages tell (`lookInto`).
// 3. Where nothing open fits, it is a further part of the last answer, or comes too late: after a word, it is still about
//    what that was about.
// 4. A deed without an answer of its own is done when its feature tells something new.
// 5. What isn't named like a deed doesn't free it while it may belong to something earlier, such as the other half of a
//    page's answer: the pages tell then, too.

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
/** In ms, how long the last answer has taken that could be for one request only. */
let usual = 0;

/** What the message answers that is being handled. */
export const answering = () => present.request;

export const answerNow = () => present;

/** Runs the handler of a message as the answer to whatever it is about. */
export function answerWith(message: string, fields: unknown[], bytes: Uint8Array, work: () => void) {
  const request = isWord(message) ? hearWord(message) : takeAnswer(message, answeredBy(message, fields));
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
  const asks = ({ question }: Request) => questions.includes(question);
  const awaits = ({ awaited }: Request) => awaited?.includes(message) ?? false;
  const fitting = requests.filter((one) => isOut(one) && (asks(one) || awaits(one)));
  const open = fitting.filter((one) => isOpen(one) || (!isAnswered(one) && isJust(one.toldAt)));
  const due = fitting.filter((one) => !isAnswered(one));
  if (due.length === 1) usual = ageOf(due[0]);
  const [oldest, ...later] = open.filter(asks);
  // A deed that is free too early is paid twice: an overdue question gives way to none.
  const next = oldest && !isExpected(oldest) && later.find((one) => one.kind === 'asks' && isExpected(one));
  const first = next || oldest;
  // What looks into a deed may have the same answer as that, which mostly gets none after a word; but first comes what is
  // due to an earlier question, though a word may have ended it that wasn't about it.
  const inPlace = first?.isDoubtful ? first.proof?.find((one) => open.includes(one)) : undefined;
  const proof = first && isProof(first) ? first : inPlace;
  const earlier = proof && due.find((one) => isQuestion(one) && asks(one) && mayCome(one));
  const asked = earlier ?? proof ?? first;
  const awaiting = open.find(awaits);
  // What the client asks again by itself has its own answer also where the server has told the same unasked before that.
  const isFurther = (one: Request) => isFresh(one) && (one.answer !== message || one.isRepeated);
  const further = fitting.filter((one) => !isAnswered(one) || isFurther(one));
  const request = asked ?? awaiting ?? further.at(-1);
  // The answer to an earlier question says nothing of what has been asked since.
  if (awaiting && !(asked && fitting.indexOf(asked) < fitting.indexOf(awaiting))) noteEnd(awaiting, message);
  if (!asked && !awaiting) noteOutcome(message);
  if (request) noteEnd(request, message);
  return request;
}

const isJust = (time = Number.NEGATIVE_INFINITY) => frame.now - time < AT_ONCE;

/** A question that has got something else for an answer, or should long have one, gives way to later ones. */
export const isExpected = (request: Request) =>
  request.kind !== 'asks' || (!request.answer && ageOf(request) < Math.max(DOUBT, 2 * usual));

/** Its answer may still be on its way, however slow the line has become: a heartbeat that waits tells. */
function mayCome(request: Request) {
  const beats = requests.filter((one) => one.question === 'CG_HEART_BEAT' && isOpen(one));
  return !request.answer && ageOf(request) < DOUBT + 2 * Math.max(usual, ...beats.map(ageOf));
}

function noteAnswer(request: Request, message: string) {
  // A deed may be answered before the new state is told, which its button names and waits for.
  const isHalfDone = request.kind === 'does' && request.awaited && !request.awaited.includes(message);
  if (isAnswered(request) || isHalfDone) return;
  request.answeredAt = frame.now;
  request.answer = message;
  // What was said before it has been heard; only heartbeats may be answered out of turn.
  const wasHeard = (one: Request) => one.number < request.number && !hasAnswer(one);
  if (request.question !== 'CG_HEART_BEAT') for (const one of requests.filter(wasHeard)) one.lasts = false;
  if (request.kind !== 'asks') return;
  for (const twin of requests) if (!isAnswered(twin) && isLike(twin, request)) twin.isRepeated = true;
}

/** The very same, asked again since, and not answered yet. */
export const laterLike = (request: Request) =>
  requests.filter((one) => one.number > request.number && !isAnswered(one) && isLike(one, request));

/** A deed without an answer of its own is done when its feature tells something new. */
function noteOutcome(message: string) {
  const isDone = (one: Request) => isDeed(one) && !hasAnswer(one) && isKin(message, one.question);
  const done = requests.find((one) => isDone(one) && isOpen(one) && isOut(one));
  if (done) noteEnd(done, message);
}

function doubt(deed: Request) {
  deed.isDoubtful = true;
  if (!deed.proof) lookInto([deed]);
}

/** A deed isn't done by what may be about something else: the pages tell. */
function noteEnd(request: Request, message: string) {
  const isDoubtful = isDeed(request) && !isAnswered(request) && mayBeOlder(message, request);
  if (isDoubtful) doubt(request);
  if (!isDoubtful || isBeyondProof(request)) noteAnswer(request, message);
}

/** Whether what seems to answer a deed may belong to something earlier, such as the other half of a page's answer. */
function mayBeOlder(message: string, deed: Request) {
  if (isNamesake(message, deed.question)) return false;
  const questions = questionsOf(message);
  const fits = ({ question }: Request) =>
    questions.includes(question) || opensAny(question) || isKin(message, question);
  const isDue = (one: Request) => {
    if (!isAnswered(one)) return isQuestion(one) && ageOf(one) < LONGEST_WAIT;
    return isJust(one.answeredAt) && one.answeredAt! > deed.sentAt && one.answer !== message;
  };
  return requests.some((one) => one.number < deed.number && isOut(one) && fits(one) && isDue(one));
}

function hearWord(message: string) {
  const isDone = (one: Request) => isDeed(one) && isJust(one.answeredAt) && !one.proof?.some(isAnswered);
  const told = requests.find(isDone) ?? requests.find(isNext);
  if (!told) return undefined;
  // All but the want of money may be about what others do; after that, the next may still be about the former deed.
  const isUnclear = message !== 'GC_BAG_NORMB' || requests.some((one) => one.isDoubtful && isOpen(one));
  const isDoubtful = isDeed(told) && isUnclear && !isAnswered(told);
  if (isDoubtful) doubt(told);
  if (!isDoubtful || isBeyondProof(told)) told.toldAt = frame.now;
  return told;
}

/** The server should be about to say what comes of it. */
const isNext = (one: Request) =>
  isOpen(one) &&
  !one.isDoubtful &&
  !isProof(one) &&
  isOut(one) &&
  isExpected(one) &&
  (isDeed(one) ? isWaitedFor(one) : isQuestion(one));

/** It is to tell what has become of a deed: only its own answer does. */
const isProof = (one: Request) => requests.some(({ proof }) => proof?.includes(one));

/** What has come was only a part of the answer, or about something else. A deed is done all the same. */
export function stillAwaited(request: Request | undefined, message: string) {
  if (request?.kind === 'asks' && request.answer === message) request.answeredAt = undefined;
}

/** It answers a question that was answered before: it tells how things are, and takes back nothing that the player does. */
export const isToldAgain = () => answering()?.isRepeated === true;
