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
/** Heartbeats of this connection without an answer, and how many answers in a row have left none so. */
let unanswered = 0;
let inARow = 0;

/** A connection has opened. */
export function forgetSilence() {
  heardBefore = socket.received;
  unanswered = 0;
  inARow = 0;
}

/** A heartbeat goes out. */
export function noteBeat() {
  unanswered++;
}

/** One was answered. */
export function noteBeatAnswer() {
  unanswered--;
  inARow = unanswered ? 0 : inARow + 1;
}

/** The seconds begin anew. */
export function beginSilence() {
  heard = socket.received;
  seconds = 0;
}

/** To be asked each second. A phone that sleeps asks nothing, and hears first what has come meanwhile. */
export function judgeSilence(): 'over' | 'lasts' | 'doubtful' | 'dead' {
  if (socket.received !== heard) {
    // The line may have died since, with the heartbeat on its way: a server that answers each still owes its answer.
    if (inARow < 2 || !unanswered) return 'over';
    beginSilence();
  }
  if (++seconds === DOUBTFUL) return 'doubtful';
  if (seconds < LONGEST) return 'lasts';
  // Where not each heartbeat was answered before these two, only the login and questions tell.
  const owesAnswer = unanswered <= 2 || socket.received === heardBefore;
  return owesAnswer || isUnheard(1000 * LONGEST) ? 'dead' : 'lasts';
}
