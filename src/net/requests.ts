import { frame } from '../engine/frame';
import { asPartOf, presses } from '../engine/presses';
import { timers } from '../engine/timers';
import { outside } from './install';
import { hasKnownAnswer, isPart, type Question, questionsOf } from './questions';

/** Something that has been asked of the server. */
export interface Request {
  readonly question: Question;
  readonly frame: ArrayBuffer;
  /** Its place among all requests. */
  readonly number: number;
  /** The press that has led to it, and whether it did so at once or by an answer. */
  press: number;
  readonly isDirect: boolean;
  readonly askedAt: number;
  /** When it went out, in the order in which the server gets them; until then it waits for a connection. */
  turn: number;
  isAnswered: boolean;
  /** Whatever comes of it has come: something that was asked later has been answered. */
  isSettled: boolean;
  /** What a button waits for, where that is another message than the answer. */
  awaited?: readonly string[];
  /** The button that has made it may make another one. */
  isOver: boolean;
  /** It goes out again if the connection breaks before its answer. */
  isReport?: boolean;
}

/** What an answer does to a page, until it is known that it is the last one. */
interface Held {
  readonly request: Request;
  readonly questions: readonly Question[];
  readonly work: () => void;
}

const HEART_BEAT = 'CG_HEART_BEAT';
/** In ms. Who has been refused may try again after that; a slow server isn't asked more often. */
const PATIENCE = 1000;
/** In ms. What has got no answer by then opens nothing any more. */
const LONGEST_MEMORY = 30_000;

let requests: Request[] = [];
let asked = 0;
let turns = 0;
let lastPressed: Request | undefined;
/** The request whose answer is being handled. */
let present: Request | undefined;
/** By the step that does it. */
const held = new Map<object, Held>();

/** Something is asked of the server, now or as soon as there is a connection. */
export function noteRequest(question: Question, frameData: ArrayBuffer, isOut: boolean) {
  const request: Request = {
    question,
    frame: frameData,
    number: ++asked,
    press: presses.current || presses.count,
    isDirect: presses.isDirect,
    askedAt: frame.now,
    turn: isOut ? ++turns : Number.POSITIVE_INFINITY,
    isAnswered: false,
    isSettled: false,
    isOver: false,
  };
  requests = requests.filter((old) => !isForgotten(old));
  requests.push(request);
  if (request.isDirect) lastPressed = request;
}

const isForgotten = (request: Request) =>
  request.isAnswered ? request.isOver : request.isSettled && frame.now - request.askedAt > LONGEST_MEMORY;

/** A frame that has waited for the connection goes out. */
export function noteSent(frameData: ArrayBuffer) {
  const request = requests.find((waiting) => waiting.frame === frameData);
  if (request) request.turn = ++turns;
}

/** A new login: nobody answers for the former one. */
export function forgetRequests() {
  for (const request of requests) request.isOver = true;
  requests = [];
  lastPressed = undefined;
  held.clear();
}

/** A new connection: the heartbeats of the former one stay without an answer, and the next answer is not theirs. */
export function forgetBeats() {
  requests = requests.filter(({ question }) => question !== HEART_BEAT);
}

/** Runs the handler of a message as the answer to the oldest request that it fits. */
export function answerWith(message: string, isProof: boolean, work: () => void) {
  const request = requestFor(questionsOf(message));
  const waiting = requests.find(({ isOver, awaited }) => !isOver && awaited?.includes(message));
  // The answer to an earlier question says nothing of what has been asked since.
  const isEarlier = request && waiting && !request.isOver && request.turn < waiting.turn;
  if (waiting && !isEarlier) waiting.isOver = true;
  if (request) {
    request.isAnswered = true;
    request.isOver ||= !request.awaited;
  }
  if (request && isPart(message)) {
    request.isAnswered = false;
    request.isSettled = true;
  }
  if (request && (request.question !== HEART_BEAT || isProof)) settleBefore(request.turn);
  const former = present;
  present = request;
  try {
    asPartOf(request?.press ?? 0, work);
  } finally {
    present = former;
  }
}

/** The message tells by itself which of its questions it answers, whatever the order. */
export function answersOnly(questions: readonly Question[]) {
  if (!present || questions.includes(present.question)) return;
  const meant = requests.find(({ question, isAnswered }) => !isAnswered && questions.includes(question));
  if (!meant) return;
  present.isAnswered = false;
  meant.isAnswered = true;
  present = meant;
}

function requestFor(questions: readonly Question[]) {
  const fitting = requests.filter((request) => !request.isAnswered && questions.includes(request.question));
  return fitting.find(({ isSettled }) => !isSettled) ?? fitting.at(-1);
}

/** The server answers in order: what was asked before has been answered, or refused. */
function settleBefore(turn: number) {
  for (const request of requests) {
    if (request.turn >= turn) continue;
    request.isSettled = true;
    request.isOver = true;
  }
  for (const [step, { request, questions, work }] of held) {
    if (isFollowed(request, questions)) continue;
    held.delete(step);
    // The later question may have been answered by another message.
    if (!hasLater(request, questions, ({ isAnswered }) => isAnswered)) asPartOf(request.press, work);
  }
}

/** Whether something else of the same kind has been asked since, and its answer is still to come. */
const isFollowed = (request: Request, questions: readonly Question[]) =>
  hasLater(request, questions, ({ isAnswered, isSettled }) => !isAnswered && !isSettled);

function hasLater(request: Request, questions: readonly Question[], holds: (later: Request) => boolean) {
  return requests.some(
    (later) =>
      later.number > request.number &&
      holds(later) &&
      questions.includes(later.question) &&
      !isSame(later.frame, request.frame),
  );
}

/** Who asks the very same again gets what comes first. */
function newestLike(request: Request) {
  const later = requests.filter(({ number, isAnswered }) => number > request.number && !isAnswered);
  const isLike = ({ question, frame }: Request) => question === request.question && isSame(frame, request.frame);
  return later.filter(isLike).at(-1) ?? request;
}

function isSame(one: ArrayBuffer, other: ArrayBuffer) {
  const [bytes, others] = [new Uint8Array(one), new Uint8Array(other)];
  return bytes.length === others.length && bytes.every((byte, at) => byte === others[at]);
}

/**
 * Lets an answer count unless the player has asked for something else of the kind since: then it waits for the later one,
 * and counts only if that is refused. `work` gets the request that it answers, if any; `step` is what does it.
 */
export function whenLast(message: string, step: object, work: (request: Request | undefined) => void) {
  const questions = questionsOf(message);
  const request = present && newestLike(present);
  held.delete(step);
  if (!request || !isFollowed(request, questions)) return work(request);
  held.set(step, { request, questions, work: () => work(request) });
  timers.once(PATIENCE, requestsOf, askForProof);
}

/** What has come was only a part of the answer, or about something else. */
export function stillAwaited(request: Request | undefined) {
  if (request) request.isAnswered = false;
}

/**
 * The request that explains why a message has come that answers none of its own: the server may open any page after a
 * press whose answer nobody knows.
 */
export function explainNews(): Request | undefined {
  const isRecent = lastPressed && (!lastPressed.isSettled || frame.now - lastPressed.askedAt < PATIENCE);
  return isRecent && !hasKnownAnswer(lastPressed!.question) ? lastPressed : undefined;
}

/** Shows what the player has asked about, as his press would at once, unless he has gone elsewhere since. */
export function showAsked(request: Request | undefined, unasked: boolean, show: () => void) {
  const asked = request ?? (unasked ? undefined : explainNews());
  if (asked && presses.moved <= asked.press) asPartOf(asked.press, show, true);
  else if (!asked && unasked) show();
}

/** Whoever has asked doesn't want to know any more: what comes opens nothing. */
export function withdraw(made: readonly Request[]) {
  for (const request of made) request.press = Number.NEGATIVE_INFINITY;
}

/** Whether he has gone elsewhere since he last asked for what comes now. */
export function hasLeft() {
  if (!present) return false;
  const others = unansweredOf([present.question]);
  return [present, ...others].every(({ press }) => presses.moved > press);
}

/** What `work` asks of the server. `awaited` are the messages that end the wait for it. */
export function requestsOf(work: () => unknown, awaited?: readonly string[]): readonly Request[] {
  const before = asked;
  work();
  const made = requests.filter((request) => request.number > before);
  if (awaited) for (const request of made) request.awaited = awaited;
  if (made.length) timers.once(PATIENCE, requestsOf, askForProof);
  return made;
}

/**
 * Tells the server what the player has done and can't do again, such as how a game has ended: if the connection breaks
 * before the answer, it goes out again over the next one.
 */
export function report(work: () => unknown, awaited?: readonly string[]) {
  for (const request of requestsOf(work, awaited)) request.isReport = true;
}

/** What went out over the former connection, and may never have arrived. */
export const lostReports = () =>
  requests.filter(({ isReport, isOver, turn }) => isReport && !isOver && turn < Infinity).map(({ frame }) => frame);

/** What went out over the former connection and has no answer yet. */
export const lostRequests = () =>
  requests.filter(({ isAnswered, isSettled, turn }) => !isAnswered && !isSettled && turn < Infinity);

/** The request that has just been made, in this very step. `awaited` are the messages that end the wait for it. */
export function lastRequestNow(awaited?: readonly string[]): Request | undefined {
  const request = requests.at(-1);
  if (!request || request.number !== asked || request.askedAt !== frame.now) return undefined;
  request.awaited = awaited;
  timers.once(PATIENCE, requestsOf, askForProof);
  return request;
}

export const unansweredOf = (questions: readonly Question[]) =>
  requests.filter((one) => questions.includes(one.question) && !one.isAnswered && !one.isSettled);

/** How many requests there have been. */
export const countRequests = () => asked;

/** An answered heartbeat proves that whatever was asked before it is over. */
function askForProof() {
  if (!held.size && requests.every(({ isOver }) => isOver)) return;
  outside.connection.beat?.();
  timers.once(PATIENCE, requestsOf, askForProof);
}
