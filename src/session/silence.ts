import { isUnheard } from '../net/requests';
import * as socket from '../net/socket';

/** In seconds. A server that says nothing for so long after a heartbeat is gone, even if the socket doesn't know. */
const LONGEST = 15;
/** Some leave out a heartbeat now and then: halfway they get another one. */
const DOUBTFUL = 7;

/** What had been heard of servers when the connection opened, and when the seconds began. */
let heardBefore = 0;
let heard = 0;
let seconds = 0;
/** Something has come since the last heartbeat, but no answer to it. */
let isHalfHeard = false;
/** Heartbeats of this connection without an answer, and how many answers have come since there were none such. */
let unanswered = 0;
let sinceAll = Number.POSITIVE_INFINITY;

/** A connection has opened. */
export function forgetSilence() {
  heardBefore = socket.received;
  unanswered = 0;
  sinceAll = Number.POSITIVE_INFINITY;
}

/** A heartbeat goes out. */
export function noteBeat() {
  unanswered++;
}

/** One was answered. */
export function noteBeatAnswer() {
  unanswered--;
  sinceAll = unanswered ? sinceAll + 1 : 0;
}

/** The seconds begin anew. */
export function beginSilence() {
  heard = socket.received;
  seconds = 0;
  isHalfHeard = false;
}

/** To be asked each second. A phone that sleeps asks nothing, and hears first what has come meanwhile. */
export function judgeSilence(): 'over' | 'lasts' | 'doubtful' | 'dead' {
  // One answer may leave another heartbeat open: on slow lines the next one is on its way by then.
  const answersAll = sinceAll < 2;
  if (socket.received !== heard) {
    if (!unanswered || !answersAll) return 'over';
    // The line may have died since, or the answer is late: until the next heartbeat only questions tell.
    beginSilence();
    isHalfHeard = true;
  }
  if (++seconds === DOUBTFUL && !isHalfHeard) return 'doubtful';
  if (seconds < LONGEST) return 'lasts';
  // Open are the last heartbeat and the one sent in doubt, and perhaps one before them that has died with the line. Where
  // there are more, the server doesn't answer each: only the login and questions tell.
  const owesAnswer = unanswered <= (answersAll ? 3 : 2) || socket.received === heardBefore;
  return (owesAnswer && !isHalfHeard) || isUnheard(1000 * LONGEST) ? 'dead' : 'lasts';
}
