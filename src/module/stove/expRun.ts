import { txtNum } from '../../core/text';
import type { JulingGetInfo } from '../../net/wire/records';

/** So many steps a gain takes, within a level and across the end of one. */
const STEPS = 100;
const STEPS_WITH_RISE = 80;

/** What the bar of the leader's experience shows at a moment. */
export interface ExpStep {
  level: number;
  exp: number;
  /** What the next level takes, as it is written; "" at the top level. */
  max: string;
  /** How full the bar is, 0 to 1. */
  share: number;
  /** The new level has begun. */
  hasRisen: boolean;
  /** There the run ends. */
  isLast: boolean;
}

type Gain = Pick<JulingGetInfo, 'oldLv' | 'newLv' | 'oldExp' | 'newExp' | 'oldExpMax' | 'newExpMax'>;

function stepAt(level: number, exp: number, max: number, write: (max: number) => string, hasRisen = false): ExpStep {
  const share = max > 0 ? Math.min(1, exp / max) : 1;
  return { level, exp: Math.round(exp), max: max > 0 ? write(max) : '', share, hasRisen, isLast: false };
}

/** Where the bar begins. */
export const startOfRun = ({ oldLv, oldExp, oldExpMax }: Gain) => stepAt(oldLv, oldExp, oldExpMax, txtNum);

/** All that the bar shows on its way from the old experience to the new one. It always ends there. */
export function* runOfExp(gain: Gain): Generator<ExpStep, void> {
  const { oldLv, newLv, oldExp, newExp, newExpMax } = gain;
  if (oldLv < newLv) {
    yield* riseInLevel(gain);
    yield { ...stepAt(newLv, newExp, newExpMax, String, true), isLast: true };
    return;
  }
  const step = (newExp - oldExp) / STEPS;
  for (let exp = oldExp + step; step > 0 && exp < newExp; exp += step) yield stepAt(newLv, exp, newExpMax, txtNum);
  yield { ...stepAt(newLv, newExp, newExpMax, txtNum), isLast: true };
}

/** Fills the bar of the old level and then begins that of the new one, both at one pace. */
function* riseInLevel({ oldLv, newLv, oldExp, newExp, oldExpMax, newExpMax }: Gain) {
  const step = (newExp + Math.max(0, oldExpMax - oldExp)) / STEPS_WITH_RISE;
  if (step <= 0) return;
  for (let exp = oldExp + step; exp < oldExpMax; exp += step) yield stepAt(oldLv, exp, oldExpMax, String);
  for (let exp = step; exp < newExp; exp += step) yield stepAt(newLv, exp, newExpMax, String, true);
}
