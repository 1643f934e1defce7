import { frame } from '../engine/frame';
import { presses } from '../engine/presses';
import { timers } from '../engine/timers';
import { outside } from './install';
import { canBeAnswered, type Kind, type Question } from './questions';

// What has been said to the server, and what of it is open.
//
// 1. A question may go out again at any time. A deed that is open isn't done again, whichever button asks for it.
// 2. A request is open until its answer comes. `answers.ts` tells which message that is.
// 3. Where nobody knows what has become of a deed, the pages are told anew: they show it, and the deed is free then. So it
//    is after a lost connection, with whatever has got nothing for four seconds, and where the server has said something
//    that may have been about something else.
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
  /** When its answer came. That may be several messages, one right after the other. */
  answeredAt?: number;
  /** The first of them. */
  answer?: string;
  /** When the server said a word about it, mostly why not. Its answer may still come. */
  toldAt?: number;
  /** What was asked to find out what has become of it. */
  proof?: readonly Request[];
  /** Something was said that may have been about it: it is looked into as soon as the pages can be asked. */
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

/** In ms. What should have been heard by now: somebody wants to know whether the server is still there. */
export const DOUBT = 1000;
/** In ms. The pages are told anew if a deed has got nothing by then. */
const DOUBTFUL = 4000;
/** In ms. What has got nothing by then is given up, once the server is heard again. */
export const LONGEST_WAIT = 10_000;
/** In ms. What has got no answer by then opens nothing any more. */
const LONGEST_MEMORY = 30_000;

/** The oldest first. */
export let requests: readonly Request[] = [];
let count = 0;
/** When the last request was made. */
let madeAt = -1;
/** When the server was last heard. While it is silent nothing is given up: a line may be dead for long before anybody knows. */
let heardAt = Number.NEGATIVE_INFINITY;
/** Questions without an answer that the present connection hasn't seen yet. */
const lost: Request[] = [];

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

export const isQuestion = ({ kind, question }: Request) => kind === 'asks' && question !== 'CG_HEART_BEAT';

/** What may be said freely is one, too, where a button waits for what comes of it. */
export const isDeed = ({ kind, isHeld }: Request) => kind === 'does' || (kind === 'freely' && isHeld === true);

/** Whether a message is known that answers it. */
export const hasAnswer = ({ question, awaited }: Request) => awaited !== undefined || canBeAnswered(question);

/** A deed that nobody answers and no button waits for is open to nobody. */
export const isWaitedFor = (request: Request) => hasAnswer(request) || request.isHeld === true;

/** Whether its answer may still come. */
export function isOpen(request: Request): boolean {
  if (isAnswered(request) || request.toldAt !== undefined) return false;
  if (request.proof?.length) return !isProven(request.proof);
  return request.isLost || heardAt - request.sentAt < LONGEST_WAIT;
}

/** What the server has left out among its answers it won't tell. */
const isProven = (proof: readonly Request[]) =>
  !proof.some(isOpen) || proof.some((one) => isAnswered(one) && !isFresh(one));

export function noteHeard() {
  heardAt = frame.now;
}

export const unansweredOf = (questions: readonly Question[]) =>
  requests.filter((one) => questions.includes(one.question) && isOpen(one));

function isSame(one: ArrayBuffer, other: ArrayBuffer) {
  const [bytes, others] = [new Uint8Array(one), new Uint8Array(other)];
  return bytes.length === others.length && bytes.every((byte, at) => byte === others[at]);
}

/** Whether the same has been said. */
export const isLike = (one: Request, other: Request) =>
  one.question === other.question && isSame(one.frame, other.frame);

/** Something is to be said to the server. False if it is a deed that is open already: then it must not go out. */
export function noteRequest(question: Question, kind: Kind, frameData: ArrayBuffer, isSent: boolean, lasts = false) {
  const sentAt = isSent ? frame.now : Number.POSITIVE_INFINITY;
  const now = { number: ++count, press: presses.current || presses.count, isDirect: presses.isDirect };
  const made: Request = { ...now, question, kind, lasts, frame: frameData, sentAt };
  madeAt = frame.now;
  lookAfterAnswers();
  const open = kind === 'does' && requests.find((one) => isLike(one, made) && isOpen(one) && isWaitedFor(one));
  // Who asks for it once more still wants to see what comes of it.
  if (open) Object.assign(open, now);
  else requests = [...requests.filter(isRemembered), made];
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
    requests.filter(({ number }) => number > before),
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

/**
 * Has the pages told anew, which shows what has become of these deeds. What is on its way isn't asked for again: it tells
 * of a deed only if it was asked after that. Where it was asked before, the deed stays open, to be looked into later.
 */
export function lookInto(deeds: readonly Request[]) {
  const asked = [...lost, ...requestsOf(outside.renew)];
  const onTheWay = asked.length ? [] : requests.filter((one) => isQuestion(one) && isOut(one) && isOpen(one));
  for (const deed of deeds) {
    const later = onTheWay.filter(({ number }) => number > deed.number);
    if (later.length || !onTheWay.length) deed.proof = [...asked, ...later];
  }
}

/** No page shows what has become of it. */
export const isBeyondProof = ({ proof }: Request) => proof?.length === 0;

/** While somebody waits, heartbeats tell whether the server is still there; they prove nothing about other answers. */
function lookAfterAnswers() {
  if (!timers.has(lost, lookNow)) timers.once(DOUBT, lost, lookNow);
}

function lookNow() {
  const open = requests.filter((one) => one.question !== 'CG_HEART_BEAT' && isOpen(one) && isWaitedFor(one));
  if (!open.length) return;
  outside.connection.beat?.();
  const isDue = (one: Request) => one.isDoubtful || ageOf(one) > DOUBTFUL;
  const doubtful = open.filter((one) => isDeed(one) && !one.proof && isOut(one) && isDue(one));
  if (doubtful.length) lookInto(doubtful);
  lookAfterAnswers();
}

/** A new login: nobody answers for the former one. */
export function forgetRequests() {
  for (const request of requests) request.answeredAt = Number.NEGATIVE_INFINITY;
  requests = [];
  lost.length = 0;
}

/**
 * A new connection: what went out over the former one gets no answer. Returns the frames of what `lasts`, to go out again;
 * the questions wait in `lostQuestions`.
 */
export function noteLost() {
  // Nobody waits for the heartbeats of a former connection.
  requests = requests.filter(({ question }) => question !== 'CG_HEART_BEAT');
  const unanswered = requests.filter((request) => isOut(request) && isOpen(request));
  const reports = unanswered.filter(({ lasts }) => lasts);
  const questions = unanswered.filter((one) => !one.lasts && isQuestion(one));
  for (const request of requests) request.isLost ||= isOut(request);
  for (const request of [...reports, ...questions])
    Object.assign(request, { isLost: false, sentAt: Number.POSITIVE_INFINITY, proof: undefined, isDoubtful: false });
  lost.push(...questions);
  return reports.map(({ frame }) => frame);
}

/** The server has taken the player back, and tells him what has become of his last deeds. */
export function resume() {
  const deeds = requests.filter((one) => one.isLost && isOpen(one));
  lookInto(deeds);
  for (const deed of deeds) if (isBeyondProof(deed)) deed.toldAt = frame.now;
}

/** The questions that the former connection has left without an answer, each told once. */
export const lostQuestions = () => lost.splice(0);
