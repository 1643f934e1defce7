import { frame } from '../engine/frame';

/** An answer that takes longer is lost; the next one belongs to another question. */
const LONGEST_WAIT = 3000;

/**
 * Tells what an open panel has asked for itself from what opens it: an answer that comes after the player has closed the
 * panel must not bring it back.
 *
 *     private readonly question = new OwnQuestion(this);
 *
 *     onRefresh() {
 *       this.question.ask(() => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1004, ''));
 *     }
 *     GC_DRAWCARD_QUERY(info: DrawCardInfo) {
 *       if (this.question.isTooLate()) return;
 *       this.info = info;
 *       this.open();
 *     }
 */
export class OwnQuestion {
  private askedAt = Number.NEGATIVE_INFINITY;

  constructor(private readonly panel: { readonly isOpen: boolean }) {}

  ask(send: () => void) {
    this.askedAt = frame.now;
    send();
  }

  /** Whether the next answer belongs to it. */
  get isPending() {
    return frame.now - this.askedAt < LONGEST_WAIT;
  }

  /** To be asked once for each answer. */
  isTooLate() {
    const isOwn = this.isPending;
    this.askedAt = Number.NEGATIVE_INFINITY;
    return isOwn && !this.panel.isOpen;
  }
}
