import { frame } from '../engine/frame';
import { asPartOf, presses } from '../engine/presses';
import { timers } from '../engine/timers';
import { outside } from './install';
import { answeredBy, canBeAnswered, isKin, isWord, type Kind, opensAny, type Question, questionsOf } from './questions';

/**
 * Something that the client has said to the server. It is open until its answer comes, or for so long that none will.
 * A question may go out again at any time; a deed that is open isn't done again, whichever button asks for it.
 */
export interface Request {
  readonly question: Question;
  readonly kind: Kind;
  readonly frame: ArrayBuffer;
  /** Its place among all requests; who repeats a deed that is open moves it to the end. */
  number: number;
  /** The press that has led to it, and whether it did so at once or by an answer. */
  press: number;
  isDirect: boolean;
  /** When it went out; until then it waits for a connection. */
  sentAt: number;
  /** When its answer came. That may be several messages, one right after the other. */
  answeredAt?: number;
  /** When the server said a word about it, mostly why not. Its answer may still come. */
  toldAt?: number;
  /** What was asked to find out what has become of it. */
  proof?: readonly Request[];
  /** The first of them. */
  answer?: string;
  /** The same has just been answered: the player has asked twice, or the client again, after a lost connection. */
  isRepeated?: boolean;
  /** The messages that answer it, where its button names them. */
  awaited?: readonly string[];
  /** Its button waits for what comes of it. */
  isHeld?: boolean;
  /** It goes out again if the connection breaks before its answer. */
  isReport?: boolean;
  /** It has led to a page, and explains no other. */
  hasPage?: boolean;
}

/** What an answer does to a page, until it is known that it is the last one. */
interface Held {
  readonly request: Request;
  readonly questions: readonly Question[];
  readonly work: () => void;
}

/** In ms. The pages are told anew if a deed has got nothing by then. */
const DOUBTFUL = 4000;
/** In ms. What has got nothing by then is given up. */
const LONGEST_WAIT = 10_000;
/** In ms. What the server says of one thing comes in one go. */
const AT_ONCE = 100;
/** In ms. What has got no answer by then opens nothing any more. */
const LONGEST_MEMORY = 30_000;
/** In ms. Who waits for so long wants to know whether the server is still there. */
const DOUBT = 1000;

let requests: Request[] = [];
let asked = 0;
/** When the last request was made. */
let askedAt = -1;
/** In ms, how long the last answer has taken at least: it was for the youngest request that it fits, or an older one. */
let usual = 0;
/** The request whose answer is being handled. */
let present: Request | undefined;
/** The message that is being handled. */
let heard = '';
/** Questions without an answer that the present connection hasn't seen yet. */
const lost: Request[] = [];
/** By the step that does it. */
const held = new Map<object, Held>();

const ageOf = ({ sentAt }: Request) => frame.now - sentAt;

const isAnswered = ({ answeredAt }: Request) => answeredAt !== undefined;

/** Whether more may belong to its answer. */
const isFresh = ({ answeredAt = Number.NEGATIVE_INFINITY }: Request) => frame.now - answeredAt < DOUBT;

/** Nothing else is awaited that fits: a further part of an answer, or one that comes too late. */
const mayFit = (request: Request, message: string) =>
  isAnswered(request) ? isFresh(request) && request.answer !== message : true;

/** Whether its answer may still come. */
export const isOpen = (request: Request): boolean => {
  if (isAnswered(request) || request.toldAt !== undefined) return false;
  return request.proof?.length ? request.proof.some(isOpen) : ageOf(request) < LONGEST_WAIT;
};

/** Something is to be said to the server. False if it is a deed that is open already: then it must not go out. */
export function noteRequest(question: Question, kind: Kind, frameData: ArrayBuffer, isOut: boolean) {
  const now = { number: ++asked, press: presses.current || presses.count, isDirect: presses.isDirect };
  askedAt = frame.now;
  const isSameDeed = (old: Request) =>
    old.question === question && isOpen(old) && isWaitedFor(old) && isSame(old.frame, frameData);
  const open = kind === 'does' ? requests.find(isSameDeed) : undefined;
  if (open) {
    // Who asks for it once more still wants to see what comes of it.
    Object.assign(open, now);
    awaitAnswers();
    return false;
  }
  requests = requests.filter((old) => isFresh(old) || (!isAnswered(old) && ageOf(old) < LONGEST_MEMORY));
  const sentAt = isOut ? frame.now : Number.POSITIVE_INFINITY;
  requests.push({ ...now, question, kind, frame: frameData, sentAt });
  return true;
}

/** A deed that nobody answers and no button waits for is open to nobody. */
const isWaitedFor = (one: Request) => hasAnswer(one) || one.isHeld === true;

const hasAnswer = ({ question, awaited }: Request) => awaited !== undefined || canBeAnswered(question);

/** A frame that has waited for the connection goes out. */
export function noteSent(frameData: ArrayBuffer) {
  const request = requests.find((waiting) => waiting.frame === frameData);
  if (request) request.sentAt = frame.now;
}

/** A new login: nobody answers for the former one. */
export function forgetRequests() {
  forget(requests);
  held.clear();
  lost.length = 0;
  usual = 0;
}

/**
 * A new connection: what went out over the former one gets no answer. Reports go out again, as the frames that are
 * returned; pages see to their questions; nobody waits for anything else.
 */
export function forgetLost() {
  const unanswered = requests.filter((request) => !isAnswered(request) && request.sentAt < Infinity);
  const reports = unanswered.filter((one) => one.isReport && isOpen(one));
  const questions = unanswered.filter((one) => isOpen(one) && isQuestion(one));
  forget(unanswered.filter((request) => !reports.includes(request) && !questions.includes(request)));
  for (const request of [...reports, ...questions]) request.sentAt = Number.POSITIVE_INFINITY;
  lost.push(...questions);
  return reports.map(({ frame }) => frame);
}

/** The questions that the former connection has left without an answer, each told once. */
export const lostQuestions = () => lost.splice(0);

function forget(gone: readonly Request[]) {
  for (const request of gone) request.answeredAt = Number.NEGATIVE_INFINITY;
  requests = requests.filter((request) => !gone.includes(request));
}

const isQuestion = ({ kind, question }: Request) => kind === 'asks' && question !== 'CG_HEART_BEAT';

const isJust = (time = Number.NEGATIVE_INFINITY) => frame.now - time < AT_ONCE;

/** The server should be about to say what comes of it. */
const isAwaited = (one: Request) =>
  isOpen(one) &&
  !one.proof &&
  one.sentAt < Infinity &&
  isExpected(one) &&
  (one.kind === 'does' ? isWaitedFor(one) : isQuestion(one));

/** Whom a word is for: the deed that has just been answered, or else what is awaited for the longest time. */
const spokenOf = () =>
  requests.find((one) => one.kind === 'does' && isJust(one.answeredAt)) ?? requests.find(isAwaited);

/** Runs the handler of a message as the answer to the oldest request that it fits. */
export function answerWith(message: string, fields: unknown[], work: () => void) {
  const questions = answeredBy(message, fields);
  const isAsked = ({ question }: Request) => questions.includes(question);
  const isAwaited = ({ awaited }: Request) => awaited?.includes(message) ?? false;
  const fitting = requests.filter((one) => (isAsked(one) || isAwaited(one)) && one.sentAt < Infinity);
  const open = fitting.filter((one) => isOpen(one) || (!isAnswered(one) && isJust(one.toldAt)));
  const asked = open.find((one) => isAsked(one) && isExpected(one)) ?? open.find(isAsked);
  const awaiting = open.find(isAwaited);
  // The answer to an earlier question says nothing of what has been asked since.
  const isEarlier = asked && awaiting && open.indexOf(asked) < open.indexOf(awaiting);
  const told = isWord(message) ? spokenOf() : undefined;
  const answered = asked ?? awaiting ?? told ?? fitting.filter((one) => mayFit(one, message)).at(-1);
  if (open.length) usual = ageOf(open.at(-1)!);
  if (told?.kind === 'does' && message === 'GC_BROADCAST' && !isAnswered(told)) findOut([told]);
  if (told && !told.proof?.length) told.toldAt = frame.now;
  if (!told)
    for (const request of isEarlier ? [asked] : [answered, awaiting]) if (request) noteAnswer(request, message);
  if (!asked && !awaiting && !told) noteOutcome(message);
  releaseHeld();
  const former = { present, heard };
  present = answered;
  heard = message;
  try {
    asPartOf(present?.press ?? 0, work);
  } finally {
    ({ present, heard } = former);
  }
}

/** A deed without an answer of its own is done when its feature tells something new. */
function noteOutcome(message: string) {
  const isDone = (one: Request) => one.kind === 'does' && !hasAnswer(one) && isKin(message, one.question);
  const done = requests.find((one) => isDone(one) && isOpen(one) && one.sentAt < Infinity);
  if (done) noteAnswer(done, message);
}

/** A deed may be answered before the new state is told, which its button names and waits for. */
const isHalfDone = ({ kind, awaited }: Request, message: string) =>
  kind === 'does' && awaited !== undefined && !awaited.includes(message);

/** A question that has got something else for an answer, or should long have one, gives way to later ones. */
const isExpected = (request: Request) =>
  request.kind !== 'asks' || (!request.answer && ageOf(request) < Math.max(DOUBT, 2 * usual));

function noteAnswer(request: Request, message: string) {
  if (isAnswered(request) || isHalfDone(request, message)) return;
  request.answeredAt = frame.now;
  request.answer = message;
  if (request.kind === 'asks') for (const twin of laterLike(request)) twin.isRepeated = true;
}

/** Whether something else of the same kind has been asked since, and its answer is still to come. */
const isFollowed = (request: Request, questions: readonly Question[]) =>
  hasLater(request, questions, (later) => isOpen(later) && isExpected(later));

function hasLater(request: Request, questions: readonly Question[], holds: (later: Request) => boolean) {
  return requests.some(
    (later) =>
      later.number > request.number &&
      questions.includes(later.question) &&
      holds(later) &&
      !isSame(later.frame, request.frame),
  );
}

/** The very same, asked again since, and not answered yet. */
const laterLike = ({ number, frame }: Request) =>
  requests.filter((one) => one.number > number && !isAnswered(one) && isSame(one.frame, frame));

function isSame(one: ArrayBuffer, other: ArrayBuffer) {
  const [bytes, others] = [new Uint8Array(one), new Uint8Array(other)];
  return bytes.length === others.length && bytes.every((byte, at) => byte === others[at]);
}

/**
 * Lets what a page is asked for count unless the player has asked for something else of the kind since: then it waits for
 * the later answer, and counts only if none comes. What answers a deed changes one thing, and counts at once unless it
 * `opens` a page. `work` gets the request that it answers, if any; `step` is what does it.
 */
export function whenLast(message: string, step: object, opens: boolean, work: (request?: Request) => void) {
  const questions = questionsOf(message);
  // Who asks the very same again gets what comes first.
  const request = present && (laterLike(present).at(-1) ?? present);
  const mayWait = request && (opens || request.kind === 'asks');
  if (mayWait) held.delete(step);
  if (!mayWait || !isFollowed(request, questions)) return work(request);
  held.set(step, { request, questions, work: () => work(request) });
  awaitAnswers();
}

function releaseHeld() {
  for (const [step, { request, questions, work }] of held) {
    if (isFollowed(request, questions)) continue;
    held.delete(step);
    // The later question may have been answered by another message.
    if (!hasLater(request, questions, isAnswered)) asPartOf(request.press, work);
  }
}

/** What has come was only a part of the answer, or about something else. A deed is done all the same. */
export function stillAwaited(request: Request | undefined, message: string) {
  if (request?.kind === 'asks' && request.answer === message) request.answeredAt = undefined;
}

/**
 * The request that explains why a page comes that answers none of its own: what opens behind an icon or an item, only
 * the server knows, and a deed may lead to any page of its feature.
 */
export function explainNews() {
  const ofItsFeature = lastDone((one) => one.isDirect && one.kind === 'does' && isKin(heard, one.question));
  return unexplained(ofItsFeature ?? lastDone((one) => one.isDirect && opensAny(one.question)));
}

/** It has led to no page yet. */
const unexplained = (request: Request | undefined) => (request?.hasPage ? undefined : request);

/** What has come of a request isn't its own answer, but leaves nothing to wait for. */
export function settle(request: Request) {
  request.hasPage = true;
  request.toldAt ??= frame.now;
}

/** The last one of these requests, as long as something may still come of it. */
function lastDone(isMeant: (request: Request) => boolean): Request | undefined {
  const last = requests.filter(isMeant).at(-1);
  const isAwaited = last && (isAnswered(last) ? isFresh(last) : ageOf(last) < LONGEST_WAIT);
  return isAwaited ? last : undefined;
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
  const hasStayed = asked !== undefined && presses.moved <= asked.press;
  if (!hasStayed && !unasked) return;
  if (asked && !unasked) asked.hasPage = true;
  const former = shown.now;
  shown.now = { request: asked, unasked };
  try {
    asPartOf(asked?.press ?? 0, show, hasStayed);
  } finally {
    shown.now = former;
  }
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

/** Whether he has gone elsewhere since he last asked for what comes now, if that was one of these questions. */
export function hasLeft(questions?: readonly Question[]) {
  if (!present || (questions && !questions.includes(present.question))) return false;
  const others = unansweredOf([present.question]);
  return [present, ...others].every(({ press }) => presses.moved > press);
}

/** What `work` asks of the server. `awaited` are the messages that answer it, where others do than its own. */
export function requestsOf(work: () => unknown, awaited?: readonly string[]): readonly Request[] {
  const before = asked;
  work();
  return expect(
    requests.filter(({ number }) => number > before),
    awaited,
  );
}

/** The same for what has just been asked, in this very step. */
export function lastRequestNow(awaited?: readonly string[]): readonly Request[] {
  return expect(askedAt === frame.now ? requests.filter(({ number }) => number === asked) : [], awaited);
}

function expect(made: readonly Request[], awaited?: readonly string[]) {
  if (awaited) for (const request of made) request.awaited = [...(request.awaited ?? []), ...awaited];
  if (made.length) awaitAnswers();
  return made;
}

/**
 * Tells the server what the player has done and can't do again, such as how a game has ended: if the connection breaks
 * before the answer, it goes out again over the next one.
 */
export function report(work: () => unknown, awaited?: readonly string[]) {
  for (const request of requestsOf(work, awaited)) request.isReport = true;
}

export const unansweredOf = (questions: readonly Question[]) =>
  requests.filter((one) => questions.includes(one.question) && isOpen(one));

/** What the message answers that is being handled. */
export const answering = () => present;

/** It answers a question that was answered before: it tells how things are, and takes back nothing that the player does. */
export const isToldAgain = () => present?.isRepeated === true;

/** Whether it also says the very same as before. `told` keeps what was said last, by what it is about. */
export function isKnown(told: Map<string, string>, about: string, fields: unknown[]) {
  const words = JSON.stringify(fields);
  const isSame = isToldAgain() && told.get(about) === words;
  told.set(about, words);
  return isSame;
}

/** How many requests there have been. */
export const countRequests = () => asked;

/** While somebody waits, heartbeats tell whether the server is still there; they prove nothing about other answers. */
function awaitAnswers() {
  timers.once(DOUBT, requestsOf, lookAfterAnswers);
}

function lookAfterAnswers() {
  releaseHeld();
  const open = requests.filter((one) => isOpen(one) && isWaitedFor(one));
  if (!held.size && !open.length) return;
  outside.connection.beat?.();
  findOut(open.filter((one) => one.kind === 'does' && !one.proof && ageOf(one) > DOUBTFUL));
  awaitAnswers();
}

/** Deeds that should long have an answer: the pages are told anew, and that tells what has become of them. */
function findOut(deeds: readonly Request[]) {
  if (!deeds.length) return;
  const proof = requestsOf(outside.renew);
  for (const deed of deeds) deed.proof = proof;
}
