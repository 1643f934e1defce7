import { frame } from '../../engine/frame';
import { presses } from '../../engine/presses';
import { countRequests, DOUBT, isAfter, type Moment, type Request } from '../../net/requests';

const NEVER: Moment = { press: -1, number: -1 };
const present = (): Moment => ({ press: presses.current || presses.count, number: countRequests() });

/** In the page that the player last went to or left. */
let latest: Interest | undefined;
/** When a fight began that he watches. */
let fight = NEVER;

/** A fight begins: no answer to an earlier question covers it. */
export function noteFight() {
  fight = { press: presses.count, number: countRequests() };
}

/** Whether the player still wants to see a page when the answer comes that it shows. */
export class Interest {
  private left = NEVER;
  private leftAt = Number.NEGATIVE_INFINITY;
  /** When he asked for the page that has come to lie above it. */
  private covered = NEVER;

  /** He goes to the page, or away from it, and sees another one. */
  noteMove() {
    if (!presses.current) return;
    presses.moved = presses.current;
    latest = this;
  }

  /** Whoever closes it doesn't want what is still on its way to open it. */
  noteLeft() {
    this.left = present();
    this.leftAt = frame.now;
  }

  /** What comes now may have been on its way when he closed it. */
  get isJustLeft() {
    return frame.now - this.leftAt < DOUBT;
  }

  noteCovered() {
    this.covered = present();
  }

  /** He has asked for the page, and has neither closed it since nor gone elsewhere. */
  lasts(request: Request) {
    return isAfter(request, this.left) && this.isNear(request);
  }

  /** The same for a dialog that serves many: the press that closes it may ask for what it shows next. */
  returns(request: Request | undefined) {
    return request !== undefined && request.press >= this.left.press && this.isNear(request);
  }

  /** It was said before the page closed last: it is about what the page showed then. */
  isPast(request: Request) {
    return !isAfter(request, this.left);
  }

  private isNear(request: Request) {
    return isAfter(request, fight) && (presses.moved <= request.press || latest === this);
  }

  /** He has asked for what the page shows after he has asked for what covers it. */
  isNew(request: Request) {
    return isAfter(request, this.covered);
  }
}
