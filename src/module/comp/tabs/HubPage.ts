import { PanelId } from '../../../core/tables/PanelId';
import { type BasePanel, SubPanel } from '../../../core/ui/BasePanel';
import { MsgSender } from '../../../net/MsgSender';
import type { Request } from '../../../net/requests';
import type { HubTab } from './HubStrip';

/** The pages of the recharge hub. */
const paidPages = [2001, 1062, 2004, 2015, 2016, 2017, 2021, 2029, 2109];

/**
 * A page that the server lists as a tab of a hub. The hub calls `comeTo`, which only asks for it; it opens when its
 * answer has come, by the route of that. What comes after the player has turned to another tab, or left the hub, opens
 * nothing.
 */
export abstract class HubPage extends SubPanel {
  /** The hub that shows it, as long as its tab is selected. */
  parentPanel: BasePanel | undefined;
  /** One page may serve several tabs. */
  protected tab: HubTab | undefined;
  private param = '';
  /** The id with which it was asked for outside of a hub. */
  private stray = 0;

  /** The tab has been selected: what the page showed for another one goes at once. */
  comeTo(hub: BasePanel, tab: HubTab, param = String(tab.id)) {
    this.close();
    this.parentPanel = hub;
    this.tab = tab;
    this.param = param;
    this.onResize();
    this.askAgain();
    // Its scene comes while the server answers.
    this.prepare();
  }

  /** Asks the server for what the page shows. */
  askAgain() {
    if (this.tab) MsgSender.CG_PANEL_OPEN(this.tab.panelID, this.param);
  }

  /** It fills the room that its hub has for it. */
  override onResize() {
    super.onResize();
    const { width, height } = this.getParent();
    if (!this.tab || !this.body || !width || !height) return;
    this.setSize(width, height);
    this.body.setSize(width, height);
  }

  override close() {
    this.parentPanel = undefined;
    this.tab = undefined;
    super.close();
  }

  /** Whether it also opens without a hub. */
  protected get standsAlone() {
    return false;
  }

  /** As long as its tab is selected, whatever else the player has opened since. */
  protected override isWanted(request: Request | undefined) {
    if (this.tab) return true;
    this.stray = Number(request?.question) || 0;
    return (this.standsAlone || paidPages.includes(this.stray)) && super.isWanted(request);
  }

  /** Where something else has led to a page of the recharge hub, that is asked for, and then asks for the page again. */
  protected override comeUp() {
    if (this.tab || !paidPages.includes(this.stray)) super.comeUp();
    else MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2000, String(this.stray));
  }

  /** For buttons that lead elsewhere. The hub goes first: what is asked for may be the hub itself. */
  protected leaveFor(panelID: number, param: string) {
    this.parentPanel?.close();
    MsgSender.CG_PANEL_OPEN(panelID, param);
  }
}
