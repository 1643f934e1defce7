import { frame } from '../engine/frame';
import { presses } from '../engine/presses';
import { timers } from '../engine/timers';
import { outside } from './install';
import { canBeAnswered, type Kind, type Question } from './questions';

// What has been said to the server, and what of it is open.
//
// 1. A question may go out again at any time. A deed that is open isn't done again, whichever button asks for it.
// 2. A request is open until its answer comes. `answers.ts` tells which message that is.
// 3. Where nobody knows what has become of a deed, the pages are told anew: they show it, and the deed is free as soon as
//    anything is answered that was asked after it. So it is after a lost connection, with whatever has got nothing for four
//    seconds, and where the server has said something that may have been about something else.
// 4. What nobody can look into is given up after ten seconds, if the server has been heard since.
// 5. What `lasts` goes out again after a lost connection; so do questions, with what the open pages ask (`askAgain`).

export interface Request {
  readonly question: Question;
  readonly kind: Kind;
  readonly frame: ArrayBuffer;
  /** It goes out again if the connection breaks before its answer, such as how a game has ended. */
  lasts: boolean;
  /** Its place among all requests; who repeats a deed that is open moves it to the end. */
  number: number;
  /** The press that has led to it, and whether it did so at once or by an answer. */
  press: number;
  isDirect: boolean;
  /** When it went out; infinite as long as it waits for a connection, or for its turn. */
  sentAt: number;
  /** It went out over a connection that is lost: no answer comes any more. */
  isLost?: boolean;
  /** When its answer came. */
  answeredAt?: number;
  /** That may be several messages, one right after the other. */
  parts?: readonly string[];
  partAt?: number;
  /** When the server said a word about it, mostly why not. Its answer may still come. */
  toldAt?: number;
  /** Nobody knows what has become of it: whatever is asked after it tells. */
  isDoubtful?: boolean;
  /** The messages that answer it, where its button names them. */
  awaited?: readonly string[];
  /** Its button waits for what comes of it. */
  isHeld?: boolean;
  /** It has led to a page, and explains no other. */
  hasPage?: boolean;
  /** The same has just been answered: the player has asked twice, or the client again, after a lost connection. */
  isRepeated?: boolean;
}

export const HEART_BEAT = 'CG_HEART_BEAT';

/** In ms. What should have been heard by now: somebody wants to know whether the server is still there. */
export const DOUBT = 1000;
/** In ms. The pages are told anew if a deed has got nothing by then. */
const DOUBTFUL = 4000;
/** In ms. What a deed has changed is told right behind its answer, if at all. */
const BEHIND = 500;
/** In ms. What has got nothing by then is given up, once the server is heard again. */
export const LONGEST_WAIT = 10_000;
/** In ms. What has got no answer by then opens nothing any more. */
const LONGEST_MEMORY = 30_000;
/** In ms. So long a player may take to pay. */
const LONGEST_PAYMENT = 600_000;

/** The oldest first. */
export let requests: readonly Request[] = [];
let count = 0;
/** When the last request was made. */
let madeAt = -1;
/** When the server was last heard. While it is silent nothing is given up: a line may be dead for long before anybody knows. */
let heardAt = Number.NEGATIVE_INFINITY;
/** By question the last one, answered or not: `requests` forgets what is done. */
const latest = new Map<Question, Request>();
/** Questions without an answer that the present connection hasn't seen yet. */
const lost: Request[] = [];

/** Something may still come of these. */
export const saidLately = () => [...latest.values()].filter((one) => ageOf(one) < LONGEST_WAIT || isPayment(one));

/** Money comes from outside the game, and then the page that has sold the pack is told anew. */
export const isPayment = (one: Request) => one.question === 'CG_BUY_CHECK' && ageOf(one) < LONGEST_PAYMENT;

/** How many requests there have been. */
export const countRequests = () => count;
export const ageOf = ({ sentAt }: Request) => frame.now - sentAt;

/** The server knows of it, and may answer. */
export const isOut = ({ sentAt, isLost }: Request) => sentAt < Number.POSITIVE_INFINITY && !isLost;

/** A place among all presses and requests. What an answer leads to belongs to the press that began it. */
export type Moment = Pick<Request, 'press' | 'number'>;

export const isAfter = (one: Moment, other: Moment) =>
  one.press > other.press || (one.press === other.press && one.number > other.number);

export const isAnswered = ({ answeredAt }: Request) => answeredAt !== undefined;

/** It has just been answered: more may belong to that. */
export const isFresh = ({ answeredAt = Number.NEGATIVE_INFINITY }: Request) => frame.now - answeredAt < DOUBT;

export const isQuestion = ({ kind, question }: Request) => kind === 'asks' && question !== HEART_BEAT;

/** What may be said freely is one, too, where a button waits for what comes of it. */
export const isDeed = ({ kind, isHeld }: Request) => kind === 'does' || (kind === 'freely' && isHeld === true);

/** Whether a message is known that answers it. */
export const hasAnswer = ({ question, awaited }: Request) => awaited !== undefined || canBeAnswered(question);

/** A deed that nobody answers and no button waits for is open to nobody. */
export const isWaitedFor = (request: Request) => hasAnswer(request) || request.isHeld === true;

/** Whether its answer may still come. */
export const isOpen = (request: Request) =>
  !isAnswered(request) && request.toldAt === undefined && (request.isLost || heardAt - request.sentAt < LONGEST_WAIT);

/** Whether nothing has been heard since something was said, at least so many ms ago, that has an answer. */
export const isUnheard = (ms: number) =>
  requests.some((one) => one.question !== HEART_BEAT && hasAnswer(one) && one.sentAt >= heardAt && ageOf(one) >= ms);

/** Whether one went out before the other. */
export const isBefore = (one: Request, other: Request) =>
  one.sentAt < other.sentAt || (one.sentAt === other.sentAt && one.number < other.number);

export function noteHeard() {
  heardAt = frame.now;
}

export const unansweredOf = (questions: readonly Question[]) =>
  requests.filter((one) => questions.includes(one.question) && isOpen(one));

function isSame(one: ArrayBuffer, other: ArrayBuffer) {
  const [bytes, others] = [new Uint8Array(one), new Uint8Array(other)];
  return bytes.length === others.length && bytes.every((byte, at) => byte === others[at]);
}

type Said = Pick<Request, 'question' | 'frame'>;

/** Whether the same has been said. */
export const isLike = (one: Said, other: Said) => one.question === other.question && isSame(one.frame, other.frame);

/** Something is to be said to the server. False if it is a deed that is open already: then it must not go out. */
export function noteRequest(question: Question, kind: Kind, frameData: ArrayBuffer, isSent: boolean, lasts = false) {
  const said = { question, frame: frameData };
  const open = kind === 'does' && requests.find((one) => isLike(one, said) && isOpen(one) && isWaitedFor(one));
  const now = { number: ++count, press: presses.current || presses.count, isDirect: presses.isDirect };
  madeAt = frame.now;
  lookAfterAnswers();
  // Who asks for it once more still wants to see what comes of it.
  const request = open
    ? Object.assign(open, now)
    : { ...now, ...said, kind, lasts, sentAt: isSent ? frame.now : Number.POSITIVE_INFINITY };
  if (!open) requests = [...requests.filter(isRemembered), request];
  latest.set(question, request);
  return !open;
}

const isRemembered = (one: Request) => isFresh(one) || isOpen(one) || (!isAnswered(one) && ageOf(one) < LONGEST_MEMORY);

/** A frame that has waited for the connection goes out. */
export function noteSent(frameData: ArrayBuffer) {
  const request = requests.find((waiting) => waiting.frame === frameData);
  if (request) request.sentAt = frame.now;
}

/** What `work` asks of the server. `awaited` are the messages that answer it, where others do than its own. */
export function requestsOf(work: () => unknown, awaited?: readonly string[]): readonly Request[] {
  const before = count;
  work();
  return expect(
    requests.filter(({ number, question }) => number > before && question !== HEART_BEAT),
    awaited,
  );
}

/** The same for what has just been asked, in this very step. */
export const lastRequestNow = (awaited?: readonly string[]) =>
  expect(madeAt === frame.now ? requests.filter(({ number }) => number === count) : [], awaited);

function expect(made: readonly Request[], awaited: readonly string[] = []) {
  if (awaited.length) for (const request of made) request.awaited = [...(request.awaited ?? []), ...awaited];
  return made;
}

/** Whoever has asked doesn't want to know any more: what comes opens nothing. */
export function withdraw(made: readonly Request[]) {
  for (const request of made) request.press = Number.NEGATIVE_INFINITY;
}

/** The client asks by itself for what it has been told before: that opens nothing. */
export function noteRepeated(made: readonly Request[]) {
  withdraw(made);
  for (const request of made) request.isRepeated = true;
}

/** Has the pages told anew: that shows what has become of these deeds, if there are any pages. */
export function lookInto(...deeds: readonly Request[]) {
  outside.renew();
  const canTell = requests.some((one) => isQuestion(one) && isOut(one) && isOpen(one));
  for (const deed of deeds) {
    deed.isDoubtful = canTell;
    if ((deed.isLost || deed.parts) && !canTell) deed.toldAt = frame.now;
  }
}

/** The server has got to it: what was said before that it has heard. */
export function notePassed(request: Request) {
  for (const one of requests.filter((earlier) => isBefore(earlier, request))) {
    if (!hasAnswer(one)) one.lasts = false;
    if (one.isDoubtful && isOpen(one)) one.toldAt = frame.now;
  }
}

/** While somebody waits, heartbeats tell whether the server is still there; they prove nothing about other answers. */
function lookAfterAnswers() {
  if (!timers.has(lost, lookNow)) timers.once(DOUBT, lost, lookNow);
}

function lookNow() {
  const open = requests.filter((one) => one.question !== HEART_BEAT && isOpen(one) && isWaitedFor(one));
  if (!open.length) return;
  outside.connection.beat?.();
  const isHalfDone = ({ partAt = frame.now }: Request) => frame.now - partAt > BEHIND;
  const isLate = (one: Request) => one.isDoubtful || isHalfDone(one) || ageOf(one) > DOUBTFUL;
  const isDue = (one: Request) => isDeed(one) && isOut(one) && isLate(one);
  const isSeen = (deed: Request) => open.some((one) => isQuestion(one) && isBefore(deed, one));
  const doubtful = open.filter((one) => isDue(one) && !isSeen(one));
  if (doubtful.length) lookInto(...doubtful);
  lookAfterAnswers();
}

/** A new login: nobody answers for the former one. */
export function forgetRequests() {
  for (const request of requests) request.answeredAt = Number.NEGATIVE_INFINITY;
  requests = [];
  latest.clear();
  lost.length = 0;
}

/**
 * A new connection: what went out over the former one gets no answer. Returns the frames of what `lasts`, to go out again;
 * the questions wait in `lostQuestions`.
 */
export function noteLost() {
  requests = requests.filter((one) => one.question !== HEART_BEAT && isOpen(one));
  const unanswered = requests.filter(isOut);
  for (const request of unanswered) {
    request.isLost = true;
    if (!request.lasts && !isQuestion(request)) continue;
    Object.assign(request, { isLost: false, sentAt: Number.POSITIVE_INFINITY, isDoubtful: false });
    if (!request.lasts) lost.push(request);
  }
  return unanswered.filter(({ lasts }) => lasts).map(({ frame }) => frame);
}

/** The server has taken the player back, and tells him what has become of his last deeds. */
export function resume() {
  const deeds = requests.filter((one) => one.isLost && isOpen(one));
  lookInto(...deeds);
}

/** The questions that the former connection has left without an answer, each told once. */
export const lostQuestions = () => lost.splice(0);
