import { type BasePanel, SubPanel } from '../../../core/ui/BasePanel';
import { MsgSender } from '../../../net/MsgSender';
import type { YunyingTabInfo } from '../../../net/wire/records';

/**
 * A page that the server lists as a tab of a hub. The hub calls `comeTo`, which only asks for it; it opens when its
 * answer has come, whose method ends with `this.answered()`. What comes after the player has turned to another tab, or
 * left the hub, opens nothing.
 *
 *     this.tabs = new TabHost(tab, { rows, look, room, openPage: (page: HubPage, row) => page.comeTo(this, row.tab) });
 */
export abstract class HubPage extends SubPanel {
  /** The hub that shows it, as long as its tab is selected. */
  parentPanel: BasePanel | undefined;
  /** One page may serve several tabs. */
  protected tab: YunyingTabInfo | undefined;

  /** The tab has been selected: what the page showed for another one goes at once. */
  comeTo(hub: BasePanel, tab: YunyingTabInfo) {
    this.close();
    Object.assign(this, { parentPanel: hub, tab });
    this.askAgain();
  }

  override askAgain() {
    if (this.tab) MsgSender.CG_PANEL_OPEN(this.tab.panelID, String(this.tab.id));
  }

  override answered() {
    if (this.parentPanel || this.isOpen) super.answered();
  }

  override close() {
    Object.assign(this, { parentPanel: undefined, tab: undefined });
    super.close();
  }

  /** For buttons that lead elsewhere. The hub goes first: what is asked for may be the hub itself. */
  protected leaveFor(panelID: number, param: string) {
    this.parentPanel?.close();
    MsgSender.CG_PANEL_OPEN(panelID, param);
  }
}
