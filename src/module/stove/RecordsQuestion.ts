import { PanelId } from '../../core/tables/PanelId';
import { presses } from '../../engine/presses';
import { MsgSender } from '../../net/MsgSender';

/**
 * Asks for new star-up records. The server answers with them and opens the furnace once more, which must neither open it
 * for a player who has left nor take one who is still there to another tab.
 */
export class RecordsQuestion {
  /** The presses that have led to it. */
  private readonly origins = new Set<number>();

  ask() {
    this.origins.add(presses.current || presses.count);
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1103, '');
  }

  /** Whether the server opens the furnace only because of a question. */
  isAnswered() {
    return presses.current > 0 && this.origins.has(presses.current);
  }
}
