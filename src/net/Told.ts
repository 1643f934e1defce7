import { frame } from '../engine/frame';
import { presses } from '../engine/presses';
import { answerNow, isToldAgain } from './answers';
import { readAgain } from './dispatch';

// What somebody has been told. A second tap, or a lost connection, brings the same answers once more:
//
// 1. An answer repeats what the last one of its name has said, byte for byte, unless something else has come since that
//    answers no question, or was told again and says something new.
// 2. A page may show at once what the player has done, before it is true: after a deed the same answer is news to it.
// 3. Whatever `acts` on an answer, such as by closing a dialog, does so once, whatever he has done. It knows the time: a
//    number that has gone down by just the seconds since then is no news; one that has gone up, or is small, is.

/** In seconds. What is fewer counts things. */
const FEW = 60;
/** In seconds. Answers don't all take the same time. */
const LAG = 3;

interface Words {
  bytes: Uint8Array;
  at: number;
  /** The last press before it by which the player has done something. */
  press: number;
}

export class Told {
  /** The number of the youngest question that an answer was about. */
  latest = 0;
  private readonly answers = new Map<string, Words>();

  constructor(private readonly acts = false) {}

  /** Whether the message that is being handled only repeats what it has said before. */
  repeats() {
    const { message, bytes, request } = answerNow();
    if (!bytes) return false;
    const [former, words] = [this.answers.get(message), { bytes, at: frame.now, press: presses.said }];
    if (request?.kind === 'asks') this.latest = Math.max(this.latest, request.number);
    const isKnown = isToldAgain() && former !== undefined && this.areSame(former, words);
    if (!isKnown && (isToldAgain() || request?.kind !== 'asks')) this.forget();
    this.answers.set(message, words);
    return isKnown;
  }

  forget() {
    this.answers.clear();
  }

  private areSame(one: Words, other: Words) {
    if (!this.acts && one.press !== other.press) return false;
    const [bytes, others] = [one.bytes, other.bytes];
    const isSame = bytes.length === others.length && bytes.every((byte, place) => byte === others[place]);
    return isSame || (this.acts && differByTime(one, other));
  }
}

function differByTime(one: Words, other: Words) {
  const [parts, others] = [one, other].map(({ bytes }) => JSON.stringify(readAgain(bytes)).split(/(\d+)/));
  const passed = (other.at - one.at) / 1000;
  const isClock = (from: number, to: number) => to >= FEW && Math.abs(from - to - passed) <= LAG;
  const isSame = (part: string, place: number) =>
    part === others[place] || isClock(Number(part), Number(others[place]));
  return parts.length === others.length && parts.every(isSame);
}
