import { PanelId } from '../../core/tables/PanelId';
import { frame } from '../../engine/frame';
import { MsgSender } from '../../net/MsgSender';

/** An answer comes within this time. */
const ANSWER_MS = 2000;

/**
 * Asks for new star-up records. The server answers with them and opens the furnace once more, which must neither open it
 * for a player who has left nor take one who is still there to another tab.
 */
export class RecordsQuestion {
  /** When it was asked, one for each answer that is still to come. */
  private times: readonly number[] = [];

  ask() {
    this.times = [...this.times, frame.now];
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1103, '');
  }

  /** Whether the server opens the furnace only because of a question. To be asked once for each time that it does. */
  isAnswered() {
    const awaited = this.times.filter((time) => frame.now - time < ANSWER_MS);
    this.times = awaited.slice(1);
    return awaited.length > 0;
  }
}
