import { onceAtATime } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import type { Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import type { EntryMarks } from '../entryMarks';
import type { Grid } from '../grid/Grid';
import { claimMarks, OPEN, READY } from './claims';

export interface SlotClaim {
  /** Asks the server for the reward. */
  claim: () => void;
  /** Until this has come it asks no more. */
  answer?: keyof Messages | readonly (keyof Messages)[];
  /** One request claims all that this shows: none of it is claimed again before the answer. Unset, only the slot waits. */
  together?: Node;
  /** It can't be claimed yet: what a tap does then, or `true` if it tells what the item is. */
  lock?: (() => void) | boolean;
  /** What else is told of the item. */
  marks?: EntryMarks;
}

/**
 * A reward that is claimed by a tap on its item: it glows when it is earned, is ticked when it has been claimed, and
 * tells what it is until then. The tap goes no further: the day or row around it may claim as well.
 *
 *     claimSlot(ui.slot, day.item, day.state, { claim: () => MsgSender.CG_LOGINSIGN_GET(day.day), answer: 'GC_LOGINSIGN_QUERY' });
 */
export function claimSlot(slot: Grid, item: ItemData | null | undefined, state: number, how: SlotClaim) {
  const { claim, answer, together = slot, lock = false, marks } = how;
  const isReady = state === READY && !lock;
  const act = isReady ? onceAtATime(together, claim, answer) : typeof lock === 'function' ? lock : undefined;
  slot.visible = Boolean(item);
  slot.data = item ?? null;
  slot.marks = { ...claimMarks(lock && state === READY ? OPEN : state), lock: lock !== false, ...marks };
  slot.showTip = !act;
  slot.onClick =
    act &&
    ((press: Press) => {
      press.stop();
      act();
    });
}
