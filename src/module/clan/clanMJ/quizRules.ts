import { getLang } from '../../../core/screen';
import type { UnionWuxingjingBox } from '../../../net/wire/records';
import { claimableFirst, OPEN } from '../../comp/feature/claims';
import type { Goal } from '../../comp/feature/goals';

/** The two whom the player can side with. */
export const LEFT = 1;
export const RIGHT = 2;

export const supporters: Record<number, string> = { [LEFT]: '黄眉', [RIGHT]: '金蝉子' };

/** The goals as the list shows them: what can be claimed first, and how far the player is only while he is on his way. */
export function goalsOf(boxes: readonly UnionWuxingjingBox[]): Goal[] {
  return [...boxes].sort(claimableFirst).map(({ id, items, need, nowCnt, state }) => {
    const count = state === OPEN ? { now: nowCnt, need } : {};
    return { key: id, text: getLang('第{1}题', [id]), items, state, ...count };
  });
}
