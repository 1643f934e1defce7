import { Global } from '../../../core/Global';
import { type BasePanel, SubPanel } from '../../../core/ui/BasePanel';
import { asPartOf, presses } from '../../../engine/presses';
import { MsgSender } from '../../../net/MsgSender';
import type { Request } from '../../../net/requests';
import type { HubTab } from './HubStrip';
import { rooms } from './rooms';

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

  /** The tab has been selected: what the page showed for another one goes at once. */
  comeTo(hub: BasePanel, tab: HubTab, param?: string) {
    this.close();
    this.standIn(hub, tab, param);
    this.askAgain();
    // Its scene comes while the server answers.
    this.prepare();
  }

  /** It belongs to a tab from now on. */
  standIn(hub: BasePanel, tab: HubTab, param = String(tab.id)) {
    this.parentPanel = hub;
    this.tab = tab;
    this.param = param;
    this.onResize();
  }

  /** Asks the server for what the page shows. */
  override askAgain() {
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
    this.managed = false;
    this.isFull = false;
  }

  /** Whether it also opens without a hub. */
  protected get standsAlone() {
    return false;
  }

  /** The hub, and the tab in it, that whoever is led to the page from elsewhere gets; most pages have only their hubs. */
  protected get home(): readonly [hubID: number, panelID: number] | undefined {
    return undefined;
  }

  /** As long as its tab is selected, whatever else the player has opened since; or where a tab waits for any page. */
  protected override isWanted(request: Request | undefined) {
    if (this.tab || [...rooms].some((room) => room.takes(this, request))) return true;
    return (this.standsAlone || this.home !== undefined) && super.isWanted(request);
  }

  /** Where something else has led to it, its hub is asked for, which then asks for the page again. */
  protected override comeUp() {
    const { home } = this;
    // The player has asked for the hub by the same press: it also rises where it is covered.
    const askForHome = () => home && MsgSender.CG_PANEL_OPEN(home[0], String(home[1]));
    if (!this.tab && home) return asPartOf(presses.current, askForHome, true);
    if (!this.tab) this.standAlone();
    super.comeUp();
  }

  /** Without a hub it is a screen like any other. */
  private standAlone() {
    this.setParent(Global.uiLayer);
    this.managed = true;
    this.isFull = true;
  }

  /** For buttons that lead elsewhere for good. The hub goes first: what is asked for may be the hub itself. */
  protected leaveFor(panelID: number, param: string) {
    this.parentPanel?.close();
    MsgSender.CG_PANEL_OPEN(panelID, param);
  }
}
