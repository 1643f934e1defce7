import { frame } from '../engine/frame';

/** An answer that takes longer is lost. */
const LONGEST_WAIT = 3000;

/**
 * For answers that don't tell what they are about, such as the entries of whichever tab was asked for: only the one to
 * the last question counts.
 *
 *     this.lists.ask(() => MsgSender.CG_UP_STAR_PLAN_SUBTAB_QUERY(this.tabID));
 *
 *     GC_UP_STAR_PLAN_SUBTAB_LIST(tasks: readonly UpStarPlanSubtabInfo[]) {
 *       if (!this.lists.isLast()) return;
 */
export class LastAnswer {
  private awaited = 0;
  private askedAt = 0;

  ask(send: () => void) {
    if (frame.now - this.askedAt > LONGEST_WAIT) this.awaited = 0;
    this.askedAt = frame.now;
    this.awaited++;
    send();
  }

  /** To be asked once for each answer. */
  isLast() {
    this.awaited = Math.max(0, this.awaited - 1);
    return this.awaited === 0;
  }
}
