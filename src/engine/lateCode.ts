import { guarded } from './guard';
import { asPartOf, presses } from './presses';

/** What waits, in its order; nothing once all code is there. */
let waiting: (() => void)[] | undefined;

/** What the player can only reach from his first screen comes after that. Who needs it before waits here. */
export const lateCode = {
  /** The player is about to see that screen: no message overtakes another one any more. */
  isOrdered: false,

  get isComing() {
    return waiting !== undefined;
  },
  announce() {
    waiting = [];
  },
  /** Runs `work` as soon as the code is there, as a part of what goes on now. */
  await(work: () => void) {
    const { current, isDirect } = presses;
    if (waiting) waiting.push(() => asPartOf(current, work, isDirect));
    else work();
  },
  /** A new login: what waits is about the former one. */
  forget() {
    lateCode.isOrdered = false;
    if (waiting) waiting = [];
  },
  /** The code is there. */
  arrive() {
    const works = waiting ?? [];
    waiting = undefined;
    lateCode.isOrdered = false;
    for (const work of works) guarded(work);
  },
};
