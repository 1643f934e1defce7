import { frame } from '../engine/frame';
import { ageOf, DOUBT, HEART_BEAT, isAnswered, isBefore, isDeed, isOpen, type Request, requests } from './requests';

// How soon the server answers at present.

/** So many answers tell. */
const LATELY = 8;

/** In ms. Such differences tell nothing. */
const SOON = 20;

/** In ms. Whoever waits longer does something else meanwhile. */
const SLOW = 500;

/** So often it may seem by mistake that a deed was answered ahead of its turn. */
const MISTAKES = 2;

/** In ms, how long the last heartbeat was under way. */
let trip = 0;
/** Whether the server answers each heartbeat, and in its turn: some don't, and nobody knows before the first answer. */
let isInTurn: boolean | undefined;
/** How often a deed was answered before the heartbeat ahead of it. */
let overtaken = 0;
/** In ms, how long the last answers took, the latest first. */
let times: readonly number[] = [];

/** The heartbeat that isn't back yet. */
const beatOut = () => requests.find((one) => one.question === HEART_BEAT && !isAnswered(one));

/** A heartbeat is back. That tells nothing of what was said before it: some servers answer these at the door. */
export function hearBeat() {
  const beat = beatOut();
  // If it comes in time, what seemed to come out of turn was news.
  if (overtaken <= MISTAKES && (isInTurn === undefined || (beat && isOpen(beat)))) isInTurn = true;
  if (!beat) return undefined;
  trip = ageOf(beat);
  beat.answeredAt = frame.now;
  return beat;
}

export function noteTime(request: Request) {
  times = [ageOf(request), ...times].slice(0, LATELY);
}

/** How long the slowest of the last three answers took. */
const slowest = () => Math.max(0, ...times.slice(0, 3));

/**
 * What can have an answer by now, of all these: not what was said after a heartbeat that isn't back yet. Where a message is
 * surely for something later, heartbeats tell nothing.
 */
export function heardOf(fitting: readonly Request[], isSure = (_: Request) => false) {
  const beat = beatOut();
  if (!beat) return fitting;
  const heard = fitting.filter((one) => isBefore(one, beat));
  const sure = heard.length || isEarly(beat) ? undefined : fitting.find(isSure);
  if (sure || !isOpen(beat)) isInTurn = false;
  // Pages may come as news, what answers a deed never does.
  if (sure && isDeed(sure)) overtaken++;
  return isInTurn ? heard : fitting;
}

/** Answers may mix up with news and with each other: a heartbeat ahead of a deed keeps them apart. */
export const isSlow = () => Math.max(trip, slowest()) > SLOW;

/**
 * Lately nothing has been answered as soon as that. Where heartbeats tell nothing, news may have passed for an answer: not
 * the soonest one counts then, but the middle one.
 */
export function isEarly(request: Request) {
  const sorted = [...times].sort((one, other) => one - other);
  const [soonest = 0] = sorted;
  const middle = sorted[sorted.length >> 1] ?? 0;
  const isTelling = isInTurn && 2 * trip > soonest;
  return ageOf(request) + SOON < 0.75 * (isTelling ? Math.max(trip, soonest) : middle);
}

/** It should long have an answer. */
export const isOverdue = (request: Request) => ageOf(request) > Math.max(DOUBT, 2 * slowest());

/** Another server may take another time. */
export function forgetPace() {
  trip = 0;
  isInTurn = undefined;
  overtaken = 0;
  times = [];
}
