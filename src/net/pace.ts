import { ageOf, DOUBT, HEART_BEAT, isBefore, isOpen, type Request, requests } from './requests';

// How soon the server answers at present.

/** So many answers tell. */
const LATELY = 8;

/** In ms. Such differences tell nothing. */
const SOON = 20;

/** In ms, how long the last heartbeat was under way. */
let trip = 0;
/** In ms, how long the last answers took, the latest first. */
let times: readonly number[] = [];

export function noteBeat(beat: Request) {
  trip = ageOf(beat);
}

export function noteTime(request: Request) {
  times = [ageOf(request), ...times].slice(0, LATELY);
}

/** What can have an answer by now: not what was said after a heartbeat that isn't back yet. */
export function whatIsHeard() {
  const beat = requests.find((one) => one.question === HEART_BEAT && isOpen(one));
  return (request: Request) => !beat || isBefore(request, beat);
}

/** Lately nothing has been answered as soon as that. */
export const isEarly = (request: Request) =>
  ageOf(request) + SOON < 0.75 * Math.max(trip, times.length && Math.min(...times));

/** It should long have an answer. */
export const isOverdue = (request: Request) => ageOf(request) > Math.max(DOUBT, 2 * Math.max(...times.slice(0, 3)));

/** Another server may take another time. */
export function forgetPace() {
  trip = 0;
  times = [];
}
