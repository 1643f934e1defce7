import type { MerryGameInfo } from '../../../net/wire/records';

export type TryState = 'free' | 'paid' | 'none';

type Tries = Pick<MerryGameInfo, 'curCnt' | 'maxFreeCnt' | 'curBuyCnt' | 'maxBuyCnt'>;

/** What another run would cost. */
export function nextTry({ curCnt, maxFreeCnt, curBuyCnt, maxBuyCnt }: Tries): TryState {
  if (curCnt < maxFreeCnt) return 'free';
  return curBuyCnt < maxBuyCnt ? 'paid' : 'none';
}
